/*
 * Sends payment events and watches, through a mock in place of `ports.showCouponSheet`, which of
 * them lead to an offer of coupons and when. One subscription, made as the file loads, serves both
 * tests.
 */
import { sendEvent } from "../../core/events/EventListenerHelper";
import { ModalManager } from "../../core/router/ModalManager";
import { globalRouter } from "../../core/router/RouterManager";
import { PAY_END_EVENT } from "../pay/payEvents";
import { ports } from "../ports";
import { openStores, signIn } from "../testStores";
import { offerOrderCoupons } from "./offerOrderCoupons";

const show = jest.fn();
const offers = offerOrderCoupons();
afterAll(() => offers.remove());

beforeEach(() => {
  show.mockClear();
  ports.showCouponSheet = show;
  jest.spyOn(globalRouter, "pageStands").mockResolvedValue();
});

function goTo(name: string): void {
  jest.spyOn(globalRouter, "getCurrentRoute").mockReturnValue({ key: name, name });
  // Of the pages used here only `home` counts as the top one.
  jest.spyOn(globalRouter, "isCurrentRouteTop").mockReturnValue(name === "home");
  ModalManager.setRouteKeys([name]);
}

test("a paid order offers the coupons that it has earned", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: "api/app/orderCoupon/7", status: 500 });
  await school.answer({ path: "api/app/orderCoupon/8", data: [] });
  // Five payments give one sheet: two have no id, order 7 fails and order 8 earned nothing, which
  // leaves order 9.
  for (const payment of [undefined, {}, { id: 7 }, { id: 8 }, { id: 9 }])
    sendEvent(PAY_END_EVENT, payment);
  await school.settled();
  const earned = [expect.objectContaining({ id: 1009 })];
  expect(show.mock.calls).toEqual([[3, earned, false]]);
});

test("coupons that come late don't cover what the learner has begun since", async () => {
  const { school } = openStores();
  await signIn(school);
  goTo("orderList");
  sendEvent(PAY_END_EVENT, { id: 9 });
  // Lets the event's handling begin on `orderList` before the learner moves on.
  await Promise.resolve();
  goTo("ebookReader");
  await school.settled();
  expect(show).not.toHaveBeenCalled();
  // The offer was held back, not dropped, so the return to `home` shows it once.
  goTo("home");
  await school.settled();
  expect(show).toHaveBeenCalledTimes(1);
});
