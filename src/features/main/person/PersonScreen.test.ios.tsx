import { act, fireEvent, screen } from "@testing-library/react-native";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalStore } from "../../../core/globalStore";
import { globalRouter } from "../../../core/router/RouterManager";
import { openHome } from "../testHome";
import PersonScreen from "./PersonScreen";

afterEach(() => jest.useRealTimers());

async function openSignedIn(isGuest: boolean) {
  const sessions = { t1: { learner_id: 1, created_at: 0 } };
  await openHome({ sessions }, { person: PersonScreen });
  await act(async () => globalStore.accountStore.loginSuccess("t1", 1, isGuest));
  await fireEvent.press(screen.getByRole("tab", { name: "我的" }));
  await screen.findByText("林小满");
}

test("a sign-in for the day shows at once", async () => {
  await openSignedIn(false);
  expect(await screen.findByText("签到")).toBeVisible();
  const answer = { path: "api/app/user/integral/isSign", data: { is_sign: 1 } };
  await fetch("/demo/answers", { method: "POST", body: JSON.stringify(answer) });
  await act(async () => sendEvent("SIGN_INFO_REFRESH"));
  expect(await screen.findByText("已签到")).toBeVisible();
});

test("a guest has no profile to look at", async () => {
  await openSignedIn(true);
  await fireEvent.press(screen.getByText("林小满"));
  expect(await screen.findByText("游客状态下,用户信息不可查看")).toBeTruthy();
  await fireEvent.press(screen.getByText("确认"));
  expect(globalRouter.getCurrentRoute()?.name).toBe("person");
});
