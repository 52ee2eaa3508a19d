import { act, fireEvent, screen } from "@testing-library/react-native";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalStore } from "../../../core/globalStore";
import { globalRouter } from "../../../core/router/RouterManager";
import { openHome, wait } from "../testHome";
import PersonScreen from "./PersonScreen";

const ME = [{ id: 1, name: "我的", url: "Person" }];

afterEach(() => jest.useRealTimers());

async function openSignedIn(isGuest: boolean) {
  await openHome(ME, { person: PersonScreen });
  const sessions = { t1: { learner_id: 1, created_at: 0 } };
  await fetch("/demo/data", { method: "PATCH", body: JSON.stringify({ sessions }) });
  await act(async () => globalStore.accountStore.loginSuccess("t1", 1, isGuest));
  await act(async () => globalStore.personStore.getPersonInfo());
  await wait(100);
}

test("a sign-in for the day shows at once", async () => {
  await openSignedIn(false);
  expect(screen.getByText("签到")).toBeVisible();
  const answer = { path: "api/app/user/integral/isSign", data: { is_sign: 1 } };
  await fetch("/demo/answers", { method: "POST", body: JSON.stringify(answer) });
  await act(async () => sendEvent("SIGN_INFO_REFRESH"));
  await wait(100);
  expect(screen.getByText("已签到")).toBeVisible();
});

test.each([
  [true, "person"],
  [false, "personalInformation"],
])("for a guest (%s) a press on the name leads to %s", async (isGuest, name) => {
  await openSignedIn(isGuest);
  await fireEvent.press(screen.getByText("林小满"));
  expect(globalRouter.getCurrentRoute()?.name).toBe(name);
  expect(screen.queryAllByText("游客状态下,用户信息不可查看")).toHaveLength(isGuest ? 1 : 0);
});
