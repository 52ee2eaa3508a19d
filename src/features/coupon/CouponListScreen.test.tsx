/*
 * Walks from an empty coupon list to the offered coupons, claims one, and checks that the list has
 * it after going back.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { globalRouter } from "../../core/router/RouterManager";
import { openStores, signIn } from "../../school/testStores";
import { has, openScreen, press, wait } from "../../shell/testApp";

test("a learner without coupons is led to those that the school gives, and then has them", async () => {
  const { school } = openStores();
  await signIn(school);
  // Without claims the list is empty and shows the button "去领券" that the next step presses.
  await school.change({ couponClaims: null });
  await openScreen("couponList");
  await press("去领券");
  // Several offers may carry this text, and any of them will do.
  const [first] = screen.getAllByText("立即领取");
  await fireEvent.press(first as NonNullable<typeof first>);
  await wait(1000);
  await act(() => globalRouter.goBack());
  await wait(1000);
  expect([has("去领券"), has("立即使用")]).toEqual([false, true]);
});
