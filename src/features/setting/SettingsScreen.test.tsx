/*
 * Drives the settings page through the cache row, the calendar switch and the log-out button in
 * turn, and reads the effects from the host's calls, the school's requests and the account store.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { globalStore } from "../../school/globalStore";
import { openStores, signIn } from "../../school/testStores";
import { openScreen, press, shown, wait } from "../../shell/testApp";

test("a phone clears its cache once, tells the school of reminders, and forgets the learner", async () => {
  const { host, school } = openStores({ "AppActionModule.getCacheSize": "12.5MB" });
  await signIn(school);
  await openScreen("setting");
  expect(screen.getByText("12.5MB")).toBeVisible();
  await press("清除缓存", "清除缓存");
  expect(host.callsOf("AppActionModule.clearCache")).toHaveLength(1);
  // Clearing sets the shown size to an empty string, so the old label must be gone.
  expect(screen.queryByText("12.5MB")).toBeNull();

  await fireEvent.press(screen.getByLabelText("系统日历提醒（课程、考试）"));
  await wait(0);
  const [notice] = await school.requests("GET", "/api/app/msgNotice");
  expect(notice?.query).toEqual({ is_msg_notice: "0" });

  await press("退出登录");
  expect(shown()).toBe("index");
  expect(globalStore.accountStore.isLogin).toBe(false);
});
