/*
 * Checks that the page catches up with a claim it didn't make itself.
 */
import { screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { openAsLearner, press } from "../../shell/testApp";

test("a coupon that can't be claimed twice shows that it is the learner's already", async () => {
  const school = await openAsLearner("couponShare", { id: 1002 });
  // Claims the coupon behind the open page, which therefore still offers "立即领取" and gets a
  // refusal.
  await school.ask("GET", "api/app/userGetCoupon/1002", {}, "session-of-1");
  await press("立即领取");
  expect(overlays.toast?.text).toBe("您已领取过该优惠券");
  expect(screen.getByText("立即使用")).toBeVisible();
});
