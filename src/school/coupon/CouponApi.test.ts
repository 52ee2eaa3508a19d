/*
 * Runs coupon claims against a test school that succeeds, refuses or loses its answer, and checks
 * both the COUPON_CLAIMED event and the outcome for the caller.
 */
import { plainToClass } from "../../core/beans";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { openStores, signIn } from "../testStores";
import { CouponApi } from "./CouponApi";
import { COUPON_CLAIMED, CouponBean } from "./CouponBean";

/**
 * With only an id, is_draw keeps its default 0, so findClaimed asks for the coupon's state instead
 * of throwing at once.
 */
const coupon = (id: number) => plainToClass(CouponBean, { id });

test.each([
  ["renews the coupons on all pages when the school has taken it", { code: 200 }, 1],
  [
    "renews them also without an answer, since it may have gone through",
    { status: 502, text: "<html>" },
    1,
  ],
  ["changes nothing when it was refused", { code: 301, msg: "已抢光" }, 0],
])("a claim %s", async (_, answer, times) => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: "api/app/batchUserGetCoupon", ...answer });
  const hear = jest.fn();
  const claims = addEventListener(COUPON_CLAIMED, hear);
  // The rejection is swallowed because this test counts events only.
  await CouponApi.batchUserGetCoupon([coupon(1003)]).catch(() => undefined);
  claims.remove();
  expect(hear).toHaveBeenCalledTimes(times);
});

test("a claim whose answer is lost counts once the learner has the coupon", async () => {
  const { school } = openStores();
  await signIn(school);
  const lost = { path: "api/app/batchUserGetCoupon", status: 502, text: "" };
  await school.answer(lost);
  await expect(CouponApi.batchUserGetCoupon([coupon(1004)])).rejects.toThrow();
  // With `acts` the claim takes effect although its answer is lost, so the look-up finds is_draw 1
  // and the call resolves.
  await school.answer({ ...lost, acts: true });
  await CouponApi.batchUserGetCoupon([coupon(1002)]);
});
