import { sendEvent } from "../../core/events/EventListenerHelper";
import { PAY_END_EVENT } from "../../core/events/eventNames";
import { ports } from "../ports";
import { openStores, signIn } from "../testStores";
import { offerOrderCoupons } from "./offerOrderCoupons";

test("a paid order offers the coupons that it has earned, wherever the learner is", async () => {
  const { school } = openStores();
  await signIn(school);
  ports.showCouponSheet = jest.fn();
  const offers = offerOrderCoupons();
  await school.answer({ path: "api/app/orderCoupon/7", status: 500 });
  await school.answer({ path: "api/app/orderCoupon/8", data: [] });
  for (const payment of [undefined, {}, { id: 7 }, { id: 8 }, { id: 9 }])
    sendEvent(PAY_END_EVENT, payment);
  await school.settled();
  offers.remove();
  const earned = [expect.objectContaining({ id: 1009 })];
  expect(jest.mocked(ports.showCouponSheet).mock.calls).toEqual([[3, earned, false]]);
});
