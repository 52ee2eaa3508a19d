/*
 * Runs the checkout against a school held in memory and compares two sums: the amount the store
 * shows, and the amount the school keeps for the order once it is placed. A test opens a
 * PayConfirmStore with route parameters, makes choices on it, and may prepare answers or change
 * the school's data in between. It then places the order through a SubmitStore and reads the
 * result from the school's data, from the toast or from the calls to the router. `school` and
 * `replace` are shared and set anew before each test, and the orders are emptied there, so an
 * order found later was placed by that test.
 */
import type { SchoolInMemory } from "../../../../demo-school/inMemory.ts";
import { overlays } from "../../../core/dialogs/overlays";
import { globalRouter } from "../../../core/router/RouterManager";
import type { Received } from "../../../core/router/routes";
import { openStores, signIn } from "../../../school/testStores";
import type { ExamRoomStore } from "./examRoom/ExamRoomStore";
import { PayConfirmStore } from "./PayConfirmStore";
import { SubmitStore } from "./SubmitStore";

let school: SchoolInMemory;
let replace: jest.SpyInstance;

// The router is mocked because a placed order navigates away; the tests only read which route was
// asked for. Signing in must come before a store is opened, since prices and coupons belong to a
// learner.
beforeEach(async () => {
  ({ school } = openStores());
  replace = jest.spyOn(globalRouter, "replace").mockReturnValue();
  await signIn(school);
  await school.change({ orders: null });
});

/**
 * `load` starts the coupon list and the address without awaiting them. Hence the wait for the
 * school to settle: a test that reads `coupons` or the address straight after `load` could find
 * them still empty.
 */
async function open(params: Received<"payConfirm">): Promise<PayConfirmStore> {
  const store = new PayConfirmStore(params);
  await store.load();
  await school.settled();
  return store;
}

/** Places the order, and gives what the school will charge for it. */
async function submit(store: PayConfirmStore): Promise<number> {
  // Each call makes a SubmitStore of its own, so it remembers no earlier press. The test of two
  // presses shares one instance instead.
  await new SubmitStore(store, () => {}).submit();
  const { orders } = await school.data();
  const order = Object.values(orders).at(-1);
  // NaN means that the school has no order at all, which is how the tests recognise a refused or
  // ignored press. A free order gives 0, so the two can't be confused. After an earlier order in
  // the same test, a failed press would give that one's sum.
  return order ? order.order_price + order.ship_price + order.bet_price : Number.NaN;
}

/**
 * 102 is the id of the order and also of one of its items. Where `spendCoupon` gets 102 as its
 * second argument, it means the item.
 */
const joint = {
  id: 102,
  order_type: 7,
  discount_id: 1,
  shop_infos: JSON.stringify([
    { shop_id: 103, shop_type: 1, coupon_id: 0 },
    { shop_id: 102, shop_type: 1, coupon_id: 0 },
  ]),
};
const bundle = {
  id: 304,
  order_type: 8,
  shop_infos: JSON.stringify([
    { shop_id: 102, shop_type: 1, coupon_id: 0 },
    { shop_id: 127, shop_type: 1, coupon_id: 0 },
  ]),
};
/** The learner's coupons: 10 off goods, 15 off courses. */
const [TEN, FIFTEEN] = [2, 5];

/**
 * `due` is in hundredths, so the coupon of 15 takes off 1500. `choose` runs after the first price
 * has loaded; without it the school's own choice of coupon stands.
 */
interface Case {
  what: string;
  params: Received<"payConfirm">;
  due: number;
  choose?: (store: PayConfirmStore) => unknown;
}

// As a string, "0" is truthy, so it would count as a group if it weren't turned into a number
// first.
test("an address with spell_id=0 asks for no group", () => {
  const { order } = new PayConfirmStore({ id: "107", type: "2", spell_id: "0" });
  expect(order).toMatchObject({ order_type: 1, spell_id: 0 });
});

// The flash sale rows cover both ways through `findSale`: with an id nothing is looked up, without
// one the id is fetched first. Course 107 has no sale, so the claim in its address is dropped and
// it costs 44900, as it does without that claim.
test.each<Case>([
  { what: "a course with the best coupon", params: { id: 107, type: 2 }, due: 44900 },
  {
    what: "a course with another coupon",
    params: { id: 107, type: 2 },
    due: 48400,
    // The course costs 49900. The coupon applied at first takes off 5000, which gives 44900; this
    // one takes off 1500, which gives 48400.
    choose: (store) => store.spendCoupon(FIFTEEN),
  },
  { what: "goods", params: { id: 602, type: 12 }, due: 3590 },
  {
    what: "more goods, which a coupon fits",
    params: { id: 602, type: 12 },
    due: 5580,
    // One piece is 2990 plus a fixed 600, so 3590. Two are 5980 + 600 = 6580, and now the coupon
    // of 1000 applies: 5580. Three give 8970 + 600 - 1000 = 8570, a sum that later tests use.
    choose: (store) => store.setNum(2),
  },
  {
    what: "goods at an address that names no joint enrolment",
    params: { id: "602", type: "12", discount_id: "0" },
    due: 5580,
    choose: (store) => store.setNum(2),
  },
  {
    what: "fewer goods again",
    params: { id: 602, type: 12 },
    due: 3590,
    // A coupon that counted for two pieces mustn't stay when one is left: the sum has to return to
    // 2990 + 600 with nothing taken off.
    async choose(store) {
      await store.setNum(2);
      await store.spendCoupon(TEN);
      await store.setNum(1);
    },
  },
  {
    what: "a flash sale",
    params: { id: 106, type: 1, is_limit_time: 1, time_discount_id: 1 },
    due: 26900,
  },
  {
    what: "a flash sale whose record hasn't come to the page before",
    params: { id: 106, type: 1, is_limit_time: 1 },
    due: 26900,
  },
  {
    what: "what an address calls a flash sale",
    params: { id: "107", type: "2", is_limit_time: "1" },
    due: 44900,
  },
  {
    what: "a flash sale on a page that was loaded again",
    params: { id: "106", type: "1", is_limit_time: "1", time_discount_id: "1" },
    due: 26900,
  },
  {
    what: "a group that opens",
    params: { id: 108, type: 1, spell_id: 16002, group_id: 0 },
    due: 45900,
  },
  {
    what: "a group that is joined",
    params: { id: 108, type: 1, spell_id: 16002, group_id: 3 },
    due: 49900,
  },
  {
    what: "a group with another coupon",
    params: { id: 107, type: 2, spell_id: 16008, group_id: 0 },
    due: 38400,
    // As `spell_id` isn't 0, the coupon is asked for with `is_spell` 1. The 1500 comes off the
    // group's price of 39900, not off the 49900 of the course alone.
    choose: (store) => store.spendCoupon(FIFTEEN),
  },
  {
    what: "a membership",
    params: { id: 1, type: 20, vip_type: 3, type_open_number: 1 },
    due: 7900,
  },
  { what: "a micro-lesson at the member price", params: { id: 503, type: 23 }, due: 90 },
  { what: "a joint enrolment", params: joint, due: 41700 },
  {
    what: "a joint enrolment with a coupon",
    params: joint,
    due: 40200,
    // Only the entry of item 102 gets the coupon, and the whole order is priced again: 41700 -
    // 1500 = 40200.
    choose: (store) => store.spendCoupon(FIFTEEN, 102),
  },
  {
    what: "a course package with a coupon",
    params: bundle,
    due: 44400,
    // The item's id is needed here, not the package's 304: an id that matches no entry would leave
    // the order as it was.
    choose: (store) => store.spendCoupon(FIFTEEN, 102),
  },
  { what: "an exam", params: { id: 902, type: 24 }, due: 990 },
  {
    what: "an exam with a seat and its deposit",
    params: { id: 902, type: 24 },
    due: 3990,
    // The seat itself needs no new price from the school: `amountDue` adds the deposit of 3000 to
    // the 990 of the exam.
    choose: ({ examRoom }) => pickSeat(examRoom),
  },
])("$what costs what is shown", async ({ params, due, choose }) => {
  const store = await open(params);
  await choose?.(store);
  // Checked before the order is placed, so that a wrong sum on the page is told apart from an
  // order that was sent with the wrong contents.
  expect(store.amountDue).toBe(due);
  expect(await submit(store)).toBe(due);
});

/**
 * Takes the sixth seat of the first room in the first place. The place has to be chosen before the
 * seat, as the seat belongs to it.
 */
function pickSeat(examRoom: ExamRoomStore) {
  const [place] = examRoom.info.place_list;
  const seat = place?.room[0]?.seat[5];
  if (!place || !seat) throw new Error("The exam has no such seat");
  // A second toggle would switch the exam room off again, so this runs only if it isn't on yet.
  if (!examRoom.isJoining) examRoom.toggleJoining();
  examRoom.togglePlace(place);
  examRoom.pickSeat(seat);
}

// `loadCoupons` sends each item's price less its `discount_price`. With the full price of course
// 102, the threshold of 27500 would be reached and another coupon would be offered beside FIFTEEN.
test("each course of a joint enrolment is offered the coupons that its reduced price reaches", async () => {
  // Below the price of course 102, and above what the joint enrolment leaves of it.
  await school.change({ coupons: { 1001: { full_reduction: 27500 } } });
  // The map is replaced when the lists arrive, not filled. It can be taken out of the store here
  // only because `open` has waited for them.
  const { mixedCoupons } = await open(joint);
  const offered = [...mixedCoupons].map(([id, list]) => [id, list.map((one) => one.coupon_id)]);
  expect(offered).toEqual([
    ["102", [FIFTEEN]],
    ["103", [FIFTEEN]],
  ]);
});

test("the coupons to choose from are those for all the pieces", async () => {
  const store = await open({ id: 602, type: 12 });
  // One piece gets no coupon from the school, so `loadCoupons` doesn't even ask for a list.
  expect(store.coupons).toEqual([]);
  // `setNum` awaits the new list itself, so nothing else has to settle before the next check.
  await store.setNum(2);
  expect(store.coupons).toMatchObject([{ coupon_id: TEN }]);
});

test("a choice that the school refuses is taken back, and the price stays right", async () => {
  const store = await open({ id: 602, type: 12 });
  await school.answer({ path: "api/app/order/shopInfo", code: 203, msg: "库存不足" });
  await store.setNum(2);
  expect(overlays.toast?.text).toBe("库存不足");
  expect([store.order.num, store.amountDue]).toEqual([1, 3590]);
  // A success without contents must count as a failure too, or the order would stand at two pieces
  // without a price.
  await school.answer({ path: "api/app/order/shopInfo", data: {} });
  await store.setNum(2);
  expect([store.order.num, store.amountDue]).toEqual([1, 3590]);

  await store.setNum(3);
  // For a single item the lines and the coupon are asked for together, and one failure rejects
  // both. So the three pieces keep their former price of 8570 as a whole.
  await school.answer({ path: "api/app/order/selectCoupon", status: 500 });
  await store.spendCoupon(TEN);
  expect([store.order.num, store.amountDue]).toEqual([3, 8570]);
  expect(await submit(store)).toBe(8570);
});

// In a flash sale `spendCoupon` has the whole order priced instead of asking about the coupon
// alone. Both sums start from 26900: less 2000 it is 24900, less 1500 it is 25400.
test("another coupon in a flash sale keeps the sale's price", async () => {
  // The school's times are in seconds, while `Date.now()` gives milliseconds.
  const now = Date.now() / 1000;
  const better = { id: 9, coupon_id: 1006, learner_id: 1, used_at: 0, expires_at: now + 999 };
  await school.change({ timeDiscounts: { 1: { coupon_set: 1 } }, couponClaims: { 9: better } });
  const store = await open({ id: 106, type: 1, is_limit_time: 1, time_discount_id: 1 });
  expect(store.amountDue).toBe(24900);
  await store.spendCoupon(FIFTEEN);
  expect(store.amountDue).toBe(25400);
  expect(await submit(store)).toBe(25400);
});

const SALE = { id: 106, type: 1, is_limit_time: 1, time_discount_id: 1 };

// The columns are the offer's name, the route, the change that ends the offer while the page is
// open, and the amounts before and after it.
test.each<[string, Received<"payConfirm">, Record<string, unknown>, number, number]>([
  ["coupon", { id: 107, type: 2 }, { couponClaims: { 1: { expires_at: 0 } } }, 44900, 48400],
  ["flash sale", SALE, { timeDiscounts: { 1: { end_time: 0 } } }, 26900, 34900],
])(
  "an order whose %s has ended can be placed for the new amount",
  async (_, params, end, before, after) => {
    const store = await open(params);
    expect(store.amountDue).toBe(before);
    await school.change(end);
    expect(await submit(store)).toBeNaN();
    // `priceAnyhow` drops the coupons first and the sale next, until the school accepts. In the
    // first row the coupon of 1500 takes the place of the ended one: 49900 - 1500 = 48400. Both
    // amounts rise, so `load` also lasts through the reading time.
    await store.load();
    await school.settled();
    expect(store.amountDue).toBe(after);
    // The coupon in the price has to be among those on offer. Without any applied coupon this
    // fails as well, since the list holds no undefined.
    expect(store.coupons.map(({ coupon_id }) => coupon_id)).toContain(
      store.checkedCoupon?.coupon_id,
    );
    expect(await submit(store)).toBe(after);
  },
);

test.each([
  ["course", SALE, 34900],
  ["class", { id: 202, type: 19, is_limit_time: 1, time_discount_id: 2 }, 188000],
])(
  "a %s whose flash sale has no places left is sold at its own price",
  async (_, params, price) => {
    await school.change({ timeDiscounts: { 1: { inventory: 0 }, 2: { inventory: 0 } } });
    const store = await open(params);
    // The toast carries the school's own refusal, which `priceAnyhow` shows before it tries again
    // without the sale.
    expect([overlays.toast?.text, store.amountDue]).toEqual(["限时折扣名额已满", price]);
    expect(await submit(store)).toBe(price);
  },
);

test.each<Omit<Case, "what">>([
  { params: SALE, due: 26900 },
  { params: joint, due: 40200, choose: (store) => store.spendCoupon(FIFTEEN, 102) },
])("a busy school costs neither a flash sale nor a chosen coupon", async (one) => {
  const store = await open(one.params);
  await one.choose?.(store);
  // Code 201 doesn't speak of the order, so nothing may be stripped from it. If it were treated
  // like 203, the sale of 26900 would be lost for the price of 34900.
  for (const path of ["api/app/order/downOrder", "api/app/order/shopInfo"])
    await school.answer({ path, code: 201, msg: "系统繁忙" });
  expect(await submit(store)).toBeNaN();
  await store.load();
  expect(store.amountDue).toBe(one.due);
  expect(await submit(store)).toBe(one.due);
});

test("the second half of a double press doesn't order at a price that has just risen", async () => {
  const store = await open(SALE);
  await school.change({ timeDiscounts: { 1: { end_time: 0 } } });
  // Not awaited on purpose: the new price arrives at once, but `load` then keeps `isPlacing` set
  // for the reading time. The press below falls into that gap and must place nothing.
  const renewal = store.load();
  await school.settled();
  expect([store.amountDue, await submit(store)]).toEqual([34900, Number.NaN]);
  await renewal;
  expect(await submit(store)).toBe(34900);
});

test("the lines of an order whose price has changed add up with another coupon, too", async () => {
  const store = await open({ id: 107, type: 2 });
  await school.change({ courses: { 107: { price: 59900 } } });
  // The price has risen from 49900 to 59900 since the page opened. If only the amount came anew,
  // the lines would still say 49900 beside 58400; so `total` must be 59900, and 59900 - 1500 =
  // 58400.
  await store.spendCoupon(FIFTEEN);
  expect([store.total, store.amountDue]).toEqual([59900, 58400]);
});

test("goods go to the address that was chosen last, even if an earlier one comes after it", async () => {
  const store = await open({ id: 602, type: 12 });
  await school.answer({ path: "api/app/address/1", delay: 60 });
  // Both requests start together, and the delay makes the answer for address 1 come last. While
  // either is awaited, the order can't be placed.
  const choices = [store.delivery.choose(1), store.delivery.choose(2)];
  expect(await submit(store)).toBeNaN();
  await Promise.all(choices);
  await school.answer({ path: "api/app/address/1", status: 500 });
  await store.delivery.choose(1);
  expect(overlays.toast?.text).toContain("请检查网络");
  expect(store.delivery.address?.id).toBe(2);
  await submit(store);
  // `toMatchObject` compares the length of an array too, so this also shows that the press during
  // loading placed no order.
  expect(Object.values((await school.data()).orders)).toMatchObject([{ address: { id: 2 } }]);
});

test("of several quick choices the last one counts, and nothing is ordered before its price is known", async () => {
  const store = await open({ id: 602, type: 12 });
  await school.answer({ path: "api/app/order/shopInfo", delay: 60 });
  // The delay holds up only the first request, so the price for three pieces overtakes the one for
  // two. The late answer is no longer the newest and must be dropped, or two pieces would come
  // back.
  const [slow, quick] = [store.setNum(2), store.setNum(3)];
  await submit(store);
  expect(await school.requests("POST", "/api/app/order/downOrder")).toHaveLength(0);
  await Promise.all([slow, quick]);
  expect([store.order.num, store.amountDue]).toEqual([3, 8570]);
  expect(await submit(store)).toBe(8570);
});

test("a learner who signs in at the checkout pays their own price, which is the one shown", async () => {
  const store = await open({ id: 902, type: 24 });
  await signIn(school, 2);
  // `load` notices the new learner before its first await and sets `isLoading`. The coupon chosen
  // next is therefore ignored without a request, and 990 stays on show but can't be ordered.
  const loading = store.load();
  // A refused choice mustn't bring back the former learner's price.
  await store.spendCoupon(TEN);
  expect([store.amountDue, await submit(store)]).toEqual([990, Number.NaN]);
  await loading;
  // The amount has risen, yet no reading time follows, because there was no former price for this
  // learner to compare it with.
  expect([store.amountDue, await submit(store)]).toEqual([1990, 1990]);
});

/**
 * Longer than the minute that `giveUp` lets pass, so the app's own time limit ends the request and
 * not a late answer.
 */
const HOUR = 3_600_000;

/** Runs `act` while the school doesn't answer on this path, until the app gives up. */
async function giveUp(
  path: string,
  act: () => Promise<unknown>,
  told = "请检查网络",
): Promise<void> {
  await school.answer({ path, delay: HOUR });
  // A toast left from an earlier step could otherwise satisfy the check at the end.
  overlays.toast = null;
  jest.useFakeTimers();
  // The action has to start under the fake clock, or its time limits would run in real time. The
  // real clock is back before the result is awaited, as later steps may need it.
  const end = act();
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  await end;
  const text = expect.stringContaining(told);
  expect(overlays).toMatchObject({ toast: { text } });
}

test("after a choice that gets no answer the former one is shown again, and can be ordered", async () => {
  const store = await open({ id: 602, type: 12 });
  const before = store.delivery.address?.id;
  await giveUp("api/app/order/shopInfo", () => store.setNum(2));
  await giveUp("api/app/address/1", () => store.delivery.choose(1));
  expect([store.order.num, store.amountDue, store.delivery.address?.id]).toEqual([1, 3590, before]);
  // The text differs from the default here: without an answer nobody knows whether the order was
  // placed, so the learner is told that it may have been.
  await giveUp("api/app/order/downOrder", () => submit(store), "可能已经成功");
  expect(await submit(store)).toBe(3590);
});

test("two presses place one order, and a later press opens it", async () => {
  const store = await open({ id: 107, type: 2 });
  const submission = new SubmitStore(store, () => {});
  // Both presses go to the same SubmitStore before either has finished, and a single request may
  // come of them.
  await Promise.all([submission.submit(), submission.submit()]);
  expect(await school.requests("POST", "/api/app/order/downOrder")).toHaveLength(1);
  const placed = { order_id: 1, type: 2, shop_id: 107, isEntityPay: 0, expected: 44900 };
  expect(replace).toHaveBeenCalledWith("pay", expect.objectContaining(placed));

  jest.useFakeTimers();
  // The order is known by now, so this press opens it instead of placing another. The fake clock
  // spares the test the wait within `submit`.
  const again = submission.submit();
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
  await again;
  expect(replace).toHaveBeenLastCalledWith("orderDetail", { order_id: 1, order_type: 2 });
});

test("an order that was placed without an answer leads to its payment, too", async () => {
  const store = await open({ id: 602, type: 12 });
  // With `acts` the school does place the order, although its answer is a 502. The app has to find
  // out the order's id by other means to reach the payment.
  await school.answer({ path: "api/app/order/downOrder", acts: true, status: 502, text: "" });
  expect(await submit(store)).toBe(3590);
  expect(replace).toHaveBeenCalledWith(
    "pay",
    expect.objectContaining({ order_id: 1, expected: 3590 }),
  );
});

test("an order that the school neither names nor lists at once waits among the learner's", async () => {
  const store = await open({ id: 602, type: 12 });
  await school.answer({ path: "api/app/order/downOrder", acts: true, data: { order_price: 3590 } });
  // The answer above names no `order_id`, and here the list of orders fails as well. With no id to
  // go by, the list page is the place left to lead to.
  await school.answer({ path: "api/app/myOrder", status: 502, text: "" });
  await submit(store);
  expect(replace.mock.lastCall).toEqual(["orderList"]);
});

test("an order that didn't reach the school doesn't lead to the payment of an earlier one", async () => {
  await submit(await open({ id: 602, type: 12 }));
  // The first order has rightly led to its payment. That call must be forgotten, or the last check
  // would fail on it.
  replace.mockClear();
  await school.answer({ path: "api/app/order/downOrder", status: 502, text: "" });
  await submit(await open({ id: 107, type: 2 }));
  expect(replace).not.toHaveBeenCalled();
});

test("an order that costs nothing leads straight to what was bought", async () => {
  // A free order navigates through `follow`, which the common setup doesn't mock.
  const follow = jest.spyOn(globalRouter, "follow").mockReturnValue();
  const store = await open({ id: 3, type: 4 });
  expect([store.amountDue, await submit(store)]).toEqual([0, 0]);
  expect(follow).toHaveBeenLastCalledWith("appointmentRecordList", undefined, "redirect");
});

test("a group buy that costs nothing leads to the group that it has opened", async () => {
  await school.change({ groupOffers: { 16002: { head_price: 0, spell_price: 0 } } });
  await submit(await open({ id: 108, type: 1, spell_id: 16002, group_id: 0 }));
  const [order] = Object.values((await school.data()).orders);
  // The route asked for group 0, so a positive id shows that the school has opened one. It also
  // keeps the next check from comparing with undefined.
  expect(order?.group_id).toBeGreaterThan(0);
  expect(replace).toHaveBeenCalledWith("groupDetail", { group_id: order?.group_id });
});

test("a seat that somebody else has just taken shows as taken, and the chosen place stays", async () => {
  const store = await open({ id: 902, type: 24 });
  const { examRoom } = store;
  pickSeat(examRoom);
  // Kept from before the reload, which clears the chosen seat; the checks below still need its id.
  const { place, room, seat } = examRoom;
  const { examPlaces } = await school.data();
  const rooms = examPlaces[place?.id ?? 0]?.rooms.map((one) =>
    one.id === room?.id ? { ...one, taken: [...one.taken, seat?.seat_id] } : one,
  );
  await school.change({ examPlaces: { [place?.id ?? 0]: { rooms } } });

  expect(await submit(store)).toBeNaN();
  expect(overlays.toast?.text).toBe("这个座位刚被选走了，请另选一个");
  await store.load();
  expect(examRoom.room?.seat[5]).toMatchObject({ seat_id: seat?.seat_id, is_select: 1 });
  // The seat is gone but the place is still chosen, so the deposit still counts: 990 + 3000 =
  // 3990.
  expect([examRoom.place?.id, examRoom.seat, store.amountDue]).toEqual([
    place?.id,
    undefined,
    3990,
  ]);
});

test("an exam room can't be ordered without a place and a seat", async () => {
  const store = await open({ id: 902, type: 24 });
  const [first, second] = store.examRoom.info.place_list;
  if (!first || !second) throw new Error("The exam has no places");
  store.examRoom.toggleJoining();
  expect(await submit(store)).toBeNaN();
  expect(overlays.toast?.text).toBe("请选择线下考试考点信息!");

  pickSeat(store.examRoom);
  // The seat belongs to the first place, so with the second one chosen a seat is missing again.
  store.examRoom.togglePlace(second);
  expect(await submit(store)).toBeNaN();
  expect(overlays.toast?.text).toBe("请选择线下考试座位信息!");
  store.examRoom.togglePlace(first);
  // Going back to the first place brings its seat back. Index 5 in the list is the sixth seat of
  // row 1.
  expect(store.examRoom.seatText).toBe("A101 • 1排6列");
});
