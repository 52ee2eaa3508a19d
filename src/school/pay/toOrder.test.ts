/*
 * Checks where `toOrder` leads after a purchase and what it sends on the way: the poster's signal,
 * the contract question and `PAY_END_EVENT`. The router's `pop` and `follow` are mocked, so
 * navigation is only recorded. `coursePaid` and `contractAlert` keep what was sent until somebody
 * takes it, which is why the tests take from them after the purchase as well as before it.
 */
import { addEventListener } from "../../core/events/EventListenerHelper";
import { globalRouter } from "../../core/router/RouterManager";
import { globalStore } from "../globalStore";
import { contractAlert } from "../order/contractAlert";
import { coursePaid } from "../study/studyVocabulary";
import { openStores } from "../testStores";
import { PAY_END_EVENT } from "./payEvents";
import { toOrder } from "./toOrder";

test.each([
  [4, "appointmentRecordList", undefined],
  [12, "orderList", { order_type: 4 }],
  [17, "schedule", undefined],
  [18, "clockinDetail", { id: 7 }],
  [19, "paySuccess", { type: 19, id: 7 }],
  [20, "openSuccess", { type: 20 }],
  [21, "openSuccess", { type: 21 }],
  [22, "orderList", { order_type: 11 }],
  [23, "lessonDetail", { type: 23, id: 7 }],
  [24, "practiseExamDetail", { type: 24, id: 7 }],
  [1, "study", undefined],
  [undefined, "study", undefined],
])("a bought thing of the kind %s is used at %s", (type, route, params) => {
  openStores();
  const pop = jest.spyOn(globalRouter, "pop").mockReturnValue();
  const follow = jest.spyOn(globalRouter, "follow").mockReturnValue();
  toOrder(type, { shop_id: 7, order_id: 31 });
  // A lesson always opens anew, so the page that sold it goes along with the checkout's last page.
  // The other kinds find no page of their own below and pop one.
  expect(pop).toHaveBeenLastCalledWith(type === 23 ? 2 : 1);
  expect(follow).toHaveBeenLastCalledWith(route, params, "redirect");
});

test.each([
  ["on", { mp_switch: 1 }, 1],
  ["off", { mp_switch: 0 }, 0],
])("a purchase brings the school's poster while its switch is %s", (_, mpLogin, posters) => {
  openStores();
  jest.spyOn(globalRouter, "pop").mockReturnValue();
  jest.spyOn(globalRouter, "follow").mockReturnValue();
  // Fills the configs, so that the switch counts as known. With empty configs `mayHavePoster`
  // would hold the poster ready even while the switch is off.
  globalStore.configStore.setConfigs({ common_setting: {} });
  globalStore.configStore.setOAutoConfig({ mpLogin });
  const showPoster = jest.fn();
  // Takes what an earlier purchase may have left waiting, so that the count below covers this one
  // alone.
  coursePaid.take(() => {}).remove();
  toOrder(1, { shop_id: 7 });
  coursePaid.take(showPoster).remove();
  expect(showPoster).toHaveBeenCalledTimes(posters);
});

test("the contract of an order is asked for once, also by a page that opens only later", () => {
  openStores();
  jest.spyOn(globalRouter, "pop").mockReturnValue();
  jest.spyOn(globalRouter, "follow").mockReturnValue();
  const paid: unknown[] = [];
  const payments = addEventListener(PAY_END_EVENT, (payment) => paid.push(payment));
  toOrder(1, { shop_id: 7, order_id: 31 });
  expect(paid).toEqual([{ id: 31 }]);

  // Order 31 was sent before anybody listened and goes to the first taker. Order 32 finds two
  // takers and is still asked for once, so a contract is used up by whoever gets it.
  const asked: unknown[] = [];
  const first = contractAlert.take(({ order_id }) => asked.push(order_id));
  const second = contractAlert.take(({ order_id }) => asked.push(order_id));
  toOrder(1, { shop_id: 8, order_id: 32 });
  expect(asked).toEqual([31, 32]);
  // A taker left behind would catch the contract of the next test, which would then pass without
  // checking anything.
  for (const subscription of [payments, first, second]) subscription.remove();
});

test("a contract that no page has asked for is nothing to the next learner", () => {
  openStores();
  jest.spyOn(globalRouter, "pop").mockReturnValue();
  jest.spyOn(globalRouter, "follow").mockReturnValue();
  globalStore.accountStore.loginSuccess("token-1", 1, false);
  // A class leads to `paySuccess` instead of `study` but sends its contract all the same, so one
  // is waiting when the second learner signs in.
  toOrder(19, { shop_id: 7, order_id: 31 });
  globalStore.accountStore.loginSuccess("token-2", 2, false);
  const ask = jest.fn();
  contractAlert.take(ask).remove();
  expect(ask).not.toHaveBeenCalled();
});
