/*
 * Drives the goods page through a test school, from opening it to the screen that a button leads
 * to. openGoods fills the stores with goods, an offer and a group before the screen opens, since
 * the page loads them as it appears. The tests then press a button and compare notices, toasts and
 * the current route. Several depend on waiting times, because a refusal is shown first and leads
 * on later.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { globalRouter } from "../../../core/router/RouterManager";
import { openStores, signIn } from "../../../school/testStores";
import { opened, openScreen, press, shown, wait } from "../../../shell/testApp";

const id = 608;
/**
 * Places left are stock less sales_num: 5 - 2 = 3 here, the number in PLACES, and 5 - 5 = 0 in
 * FULL.
 */
const OPEN = { stock: 5, sales_num: 2 };
const FULL = { stock: 5, sales_num: 5 };

/** Opens goods with so many pieces left, and with a group-buy offer if there is any. */
async function openGoods(left: number, offer?: object, member = 6) {
  const { school } = openStores();
  await signIn(school);
  // The pieces left are turned into sales: with left = 1, 9 of 10 are sold. Group 4 gets one
  // member, by default learner 6, so the signed-in learner is outside it unless a test passes 1.
  await school.change({
    orders: null,
    goods: { [id]: { stock: 10, sales_num: 10 - left } },
    groupOffers: { 16004: offer ? { item_id: id, ...offer } : null },
    groups: { 4: { members: [{ learner_id: member, order_id: 0, join_at: 0 }] }, 9: null },
  });
  await openScreen("goodsDetail", { id });
  return school;
}

const alone = ["payConfirm", { id, type: 12, isEntityGoods: true }];
/**
 * A group_id of 0 asks for a new group; an existing one would be named by its own id.
 */
const newGroup = ["payConfirm", { id, type: 12, spell_id: 16004, group_id: 0 }];
const nowhere = ["goodsDetail", { id }];
const SOLD_OUT = "商品已售罄";
const PLACES = "拼团名额剩余3个，请尽快开团抢购哦";
const NO_PLACES = "拼团名额已售罄，可单独购买学习哦";

// Stock and places vary independently: with 0 pieces left and an open offer, buying alone stays on
// the page while opening a group still leads to payment.
test.each<[number, object | undefined, string[], string, unknown[]]>([
  [1, undefined, [], "立即购买", alone],
  [0, undefined, [SOLD_OUT], "立即购买", nowhere],
  [1, OPEN, [PLACES], "单独购买", alone],
  [1, OPEN, [PLACES], "我要开团", newGroup],
  [0, OPEN, [SOLD_OUT, PLACES], "单独购买", nowhere],
  [0, OPEN, [SOLD_OUT, PLACES], "我要开团", newGroup],
  [1, FULL, [NO_PLACES], "单独购买", alone],
])("%d left, offered %j: %j, and %s leads on", async (left, offer, notices, button, place) => {
  await openGoods(left, offer);
  // The filter keeps the order of this list, so the expected notices in the table must follow it
  // too.
  const all = [SOLD_OUT, PLACES, NO_PLACES];
  expect(all.filter((notice) => screen.queryByText(notice))).toEqual(notices);
  await press(button);
  expect(opened()).toEqual(place);
});

test("a member of a group is led to it, also when all places are taken", async () => {
  const school = await openGoods(1, FULL, 1);
  await press("查看我的团");
  expect(opened()).toEqual(["groupDetail", { group_id: 4 }]);
  // A member goes straight to the group, without the check that comes before opening a new one.
  expect(await school.requests("GET", "/api/app/checkSpell/16004/0")).toEqual([]);
});

test("an unpaid order of the group buy comes before a new group", async () => {
  const school = await openGoods(1, OPEN);
  // The msg field is itself JSON text, with the words for the toast and the order to be paid
  // inside it.
  const msg = JSON.stringify({ msg: "请先支付", data: { order_id: 3 } });
  await school.answer({ path: "api/app/checkSpell/16004/0", code: 203, msg });
  await fireEvent.press(screen.getByText("我要开团"));
  // The toast stands alone for a while: after 900 ms the goods page is still shown, and 200 ms
  // later the order has opened.
  await wait(900);
  expect([overlays.toast?.text, shown()]).toEqual(["请先支付", "goodsDetail"]);
  await wait(200);
  expect(opened()).toEqual(["orderDetail", { order_id: 3, order_type: 5 }]);
});

test.each([
  ["has checked", { delay: 3000 }, 0],
  [
    "has refused",
    { code: 203, msg: JSON.stringify({ msg: "请先支付", data: { order_id: 3 } }) },
    500,
  ],
])("a learner who goes back before the school %s isn't led on", async (_, answer, stay) => {
  const school = await openGoods(1, OPEN);
  await school.answer({ path: "api/app/checkSpell/16004/0", ...answer });
  await fireEvent.press(screen.getByText("我要开团"));
  // The first case goes back while the answer is still 3000 ms away. The second goes back after
  // 500 ms, in the pause between the refusal and the move to the order.
  await wait(stay);
  await act(async () => globalRouter.goBack());
  // Lasts longer than the delayed answer and the pause after a refusal, so a late move to another
  // screen would show up here.
  await wait(4000);
  expect(shown()).toBe("index");
});

test.each([
  ["我要开团", 0],
  ["我要参团", 4],
])("%s says so when the school doesn't answer", async (button, group) => {
  // Group 4 has a free place, so the page offers both opening a group, checked with 0, and joining
  // that one, checked with 4.
  const school = await openGoods(1, OPEN);
  await school.answer({ path: `api/app/checkSpell/16004/${group}`, status: 502 });
  await press(button);
  expect([overlays.toast?.text, shown()]).toEqual(["请检查网络设置，或稍微再试", "goodsDetail"]);
});

test("a visitor signs in first, even if all pieces are sold", async () => {
  const { school } = openStores();
  await school.change({ goods: { [id]: { stock: 0 } } });
  await openScreen("goodsDetail", { id });
  await press("立即购买");
  expect(shown()).toBe("login");
});

// The figures follow from the fields: 7 + 100 = 107 buyers, 12 - 7 = 5 pieces left, and 5 - 7 is
// shown as 0 rather than -2. A ship_price of 1250 reads 12.5.
test.each([
  [{ sales_num: 7, sales_base: 100, stock: 5 }, "107人已购买   库存：0"],
  [{ sales_num: 7, stock: 12 }, "7人已购买   库存：5"],
  [{ ship_price: 1250 }, "运费：12.5"],
  [{ ship_price: 0 }, "运费：包邮"],
  [{ price: 0 }, "免费"],
])("goods with %j read %s", async (fields, text) => {
  const { school } = openStores();
  await school.change({ goods: { [id]: fields } });
  await openScreen("goodsDetail", { id });
  expect(screen.getByText(text)).toBeTruthy();
});

test("the goods are shown although the list of their open groups doesn't come", async () => {
  const { school } = openStores();
  // This id is that of the offer for goods 609 and hides the outer 608 within the test.
  const { id } = Object.values((await school.data()).groupOffers).find(
    ({ item_id }) => item_id === 609,
  ) as { id: number };
  // The delay far outlasts the wait below, so the page has to appear while this request is still
  // open.
  await school.answer({ path: `api/app/spellGroup/${id}`, delay: 60_000 });
  await openScreen("goodsDetail", { id: 609 });
  await wait(1500);
  expect(screen.getByText("商品评价")).toBeTruthy();
});
