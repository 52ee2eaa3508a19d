/*
 * Opens the page of a group in the whole app against a test school and checks what its buttons
 * lead to. Most tests go through `openGroup`, which signs a learner in and lays chosen fields over
 * the school's own answer before the screen loads it. Whether the learner is a guest or a member
 * depends on the parameters and on those fields.
 */
import { act } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { globalRouter } from "../../../core/router/RouterManager";
import { openStores, signIn } from "../../../school/testStores";
import { has, openScreen, press, shown, wait } from "../../../shell/testApp";

/** Group 3 waits for the second of its two members; learner 4 has opened it. */
const GROUP = "api/app/spell/group/detail/3";
/**
 * With `invite_uid` the learner counts as invited, whatever the group's own fields say.
 */
const INVITATION = { group_id: "3", invite_uid: "4" };

/**
 * Asks for the real answer first, so that a test names only the fields it changes. The answer must
 * be set before `openScreen`, since opening the screen loads the group.
 */
async function openGroup(fields: object = {}, params: { invite_uid?: string } = {}) {
  const { host, school } = openStores();
  await signIn(school);
  const { data } = await school.ask("GET", GROUP);
  await school.answer({ path: GROUP, data: { ...data, ...fields } });
  await openScreen("groupDetail", { group_id: "3", ...params });
  return { host, school };
}

// After the 502 neither a text about a failed or ended group nor the card may show; the retry is
// expected to get the group itself.
test("a group that didn't load can be loaded again, and isn't said to have failed", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: GROUP, status: 502, text: "Bad gateway" });
  await openScreen("groupDetail", INVITATION);
  expect([has(/没拼成功|已结束/), has("查看全部团员")]).toEqual([false, false]);
  await press("重试");
  expect(has("仅剩1人，快加入我的团吧")).toBe(true);
});

// The payment isn't played through: the new member is written straight into the school's data.
// `invite_uid` is still among the parameters on return, so the text for invited learners who have
// joined is the one expected.
test("a learner who has joined and goes back isn't asked to join again", async () => {
  const { school } = await openGroup({}, INVITATION);
  await press("立即参团");
  expect(shown()).toBe("payConfirm");
  const { groups } = await school.data();
  const members = [...(groups[3]?.members ?? []), { learner_id: 1, order_id: 1, join_at: 1 }];
  await school.change({ groups: { 3: { members, status: 1 } } });
  await act(() => globalRouter.goBack());
  await wait(1000);
  expect([has("你已经参团了~"), has("立即参团")]).toEqual([true, false]);
});

const COURSE = { id: 108, type: 1, spell_id: 16002 };
/**
 * The zeros matter: `course_basis_id || goods_id` then gives 602, and the type falls back to that
 * of goods, 12. The empty `course` makes the page treat the item as a book.
 */
const GOODS = {
  ...{ course: "", course_basis_id: 0, course_type: 0 },
  ...{ book: "教材", book_id: 601, goods_id: 602 },
};
const FULL = { group_status: 1 };
/**
 * Without an `invite_uid`, these fields make the learner a member instead of a guest.
 */
const OWN = { is_join_group: 1, order_id: 7 };

// Each row gives the button, the fields laid over the group, the parameters, and then the route
// with its own parameters, which `...target` gathers. A `group_id` of 0 goes with a new group, "3"
// with joining the open one.
test.each([
  ["立即参团", {}, INVITATION, "payConfirm", { ...COURSE, group_id: "3" }],
  ["重新开团", FULL, INVITATION, "payConfirm", { ...COURSE, group_id: 0 }],
  ["单独购买", { sold_out: 1 }, INVITATION, "courseDetail", { id: 108 }],
  ["单独购买", { ...GOODS, sold_out: 1 }, INVITATION, "goodsDetail", { id: 601 }],
  ["查看全部团员", {}, INVITATION, "groupUser", { id: "3" }],
  ["查看订单详情", OWN, {}, "orderDetail", { order_id: 7, order_type: 5 }],
  ["前往学习", { ...OWN, ...FULL }, {}, "studyDetail", { course_id: 108 }],
  [
    "重新开团",
    { ...OWN, ...GOODS, ...FULL },
    {},
    "payConfirm",
    { id: 602, type: 12, spell_id: 16002, group_id: 0 },
  ],
])("%s of %j leads on", async (button, fields, params, ...target) => {
  // `push` is replaced only after the screen has opened, so its calls hold just what the press
  // caused. Comparing the whole list also fails on a second push.
  await openGroup(fields, params);
  const push = jest.spyOn(globalRouter, "push").mockReturnValue();
  await press(button);
  expect(push.mock.calls).toEqual([target]);
  push.mockRestore();
});

// The button is still offered, as its text doesn't depend on `pay_status`; the press ends in a
// toast.
test("a refunded course can't be studied", async () => {
  await openGroup({ ...OWN, ...FULL, pay_status: 5 });
  await press("前往学习");
  expect([shown(), overlays.toast?.text]).toEqual(["groupDetail", "您已申请退款，无法学习"]);
});

// The link carries the id of the learner who shares, 1, and not that of learner 4, who opened the
// group. The relative path of the poster is expected to come out as a full address.
test("the invitation that a member passes on leads to the group", async () => {
  const { host, school } = await openGroup(OWN);
  await school.answer({ path: "api/app/spell/group/share/3", data: { share_url: "poster.png" } });
  await press("邀请好友拼团", "微信好友");
  expect(host.callsOf("WeChatModule.share")[0]?.[0]).toMatchObject({
    title: "仅差1 人拼团成功",
    url: "http://school.test/group_detail?group_id=3&invite_uid=1&join_from=7&share_source=1",
    thumbImage: "http://school.test/poster.png",
  });
});

// No `signIn` here, so the press must stop at the login and not reach the payment.
test("a visitor signs in before joining", async () => {
  openStores();
  await openScreen("groupDetail", INVITATION);
  await press("立即参团");
  expect(shown()).toBe("login");
});
