/*
 * Opens the app on the learner's page with an account signed in, then checks the label of the
 * daily sign-in and the alert that guests get instead of the profile.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalStore } from "../../../school/globalStore";
import { openStores } from "../../../school/testStores";
import { openScreen } from "../../../shell/testApp";

/**
 * The stores must exist before the screen opens, and the school must issue a session before
 * `loginSuccess` can use its token. The school is returned so that a test can change its answers.
 */
async function openSignedIn(isGuest: boolean) {
  const { school } = openStores();
  await openScreen("home");
  const token = await school.openSession();
  await act(async () => globalStore.accountStore.loginSuccess(token, 1, isGuest));
  await fireEvent.press(screen.getByRole("tab", { name: "我的" }));
  await screen.findByText("林小满");
  return school;
}

test("a sign-in for the day shows at once", async () => {
  const school = await openSignedIn(false);
  expect(await screen.findByText("签到")).toBeVisible();
  // The new answer must be in place before the event, which makes the page ask again.
  await school.answer({ path: "api/app/user/integral/isSign", data: { is_sign: 1 } });
  await act(async () => sendEvent("SIGN_INFO_REFRESH"));
  expect(await screen.findByText("已签到")).toBeVisible();
});

test("a guest has no profile to look at", async () => {
  await openSignedIn(true);
  await fireEvent.press(screen.getByText("林小满"));
  expect(await screen.findByText("游客状态下,用户信息不可查看")).toBeTruthy();
  await fireEvent.press(screen.getByText("确认"));
  // Closing the alert leaves the learner where they were: the press had not navigated.
  expect(globalRouter.getCurrentRoute()?.name).toBe("person");
});
