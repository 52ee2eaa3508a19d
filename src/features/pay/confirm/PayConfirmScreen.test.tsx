/*
 * Runs the checkout within the app against a test school whose answers, settings and coupons can
 * be changed midway.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { openStores, signIn } from "../../../school/testStores";
import { has, openAsLearner, openScreen, press, shown, wait } from "../../../shell/testApp";

test("two quick presses add two pieces, however late the price comes", async () => {
  const school = await openAsLearner("payConfirm", { id: 602, type: 12 });
  // Holds back the next two price answers for 3000 ms, one per press; the wait of 4000 below
  // outlasts them, so the last check proves that late answers leave the number alone.
  await school.answer({ path: "api/app/order/shopInfo", delay: 3000, times: 2 });
  await fireEvent.press(screen.getByLabelText("增加"));
  await fireEvent.press(screen.getByLabelText("增加"));
  expect(screen.getByText("x3")).toBeVisible();
  await wait(4000);
  expect(screen.getByText("x3")).toBeVisible();
});

test("an applied coupon shows even if coupons are switched off, and a course with the school's name for its kind", async () => {
  // Opened by hand, because the switch must be off before the screen loads.
  const { school } = openStores();
  await signIn(school);
  await school.change({ config: { project_common_setting: { switch_coupon_module: 0 } } });
  await openScreen("payConfirm", { id: 102, type: 1 });
  expect(screen.getByText("优惠券金额")).toBeVisible();
  expect(screen.getByText("精品课")).toBeVisible();
});

test("a checkout that the school refuses, since its coupon has ended, shows the new amount", async () => {
  const school = await openAsLearner("payConfirm", { id: 107, type: 2 });
  expect(has("449")).toBe(true);
  // Ends the coupon after the price was shown, so the amount rises by 35, from 449 to 484, and the
  // learner stays on the page.
  await school.change({ couponClaims: { 1: { expires_at: 0 } } });
  await press("提交订单");
  expect([shown(), has("484")]).toEqual(["payConfirm", true]);
});
