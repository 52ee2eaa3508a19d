import { addEventListener } from "../../core/events/EventListenerHelper";
import { openStores, signIn } from "../testStores";
import { CouponApi } from "./CouponApi";
import { COUPON_CLAIMED } from "./CouponBean";

test.each([
  ["is told of when the school has taken it", { code: 200 }, 1],
  ["may have gone through without an answer", { status: 502, text: "<html>" }, 1],
  ["changes nothing when it was refused", { code: 301, msg: "已抢光" }, 0],
])("a claim %s", async (_, answer, times) => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: "api/app/batchUserGetCoupon", ...answer });
  const hear = jest.fn();
  const claims = addEventListener(COUPON_CLAIMED, hear);
  await CouponApi.batchUserGetCoupon([1003]).catch(() => undefined);
  claims.remove();
  expect(hear).toHaveBeenCalledTimes(times);
});
