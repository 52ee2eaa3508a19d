/*
 * Drives the whole screen through the app: events of the host's player, presses, a return to the
 * page and a change of the day.
 */
import { screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { SVLVideoPlayStatusEnum as Status } from "../../../school/common/constants";
import { openStores, signIn } from "../../../school/testStores";
import { comeBack, openScreen, press, setAppState, wait } from "../../../shell/testApp";

// 119 seconds of playing are one too few, and the 5 seconds after the film's end don't count. One
// more second makes 120. The reload started by `comeBack` is answered 5 seconds late with the
// state from before the punch, and must not undo it. The second step then stays shut until the
// clock has moved on by 86,400,000 ms, one day.
test("the host's player tells how long a film has played, and the next day brings the next punch", async () => {
  const { host, school } = openStores();
  await signIn(school);
  await openScreen("clockinStep", { id: 4 });
  const tell = (playStatus: number) => host.emit("key_player_status_change", { playStatus });
  tell(Status.SVLVideoPlayStatusPlaying);
  await wait(119_000);
  tell(Status.SVLVideoPlayStatusReachEnd);
  await wait(5000);
  await press("立即打卡");
  expect(overlays.toast?.text).toBe("至少观看2分钟");
  tell(Status.SVLVideoPlayStatusPlaying);
  await wait(1000);
  await school.answer({ path: "api/app/clockIn/takeInfo/4", acts: true, delay: 5000 });
  await comeBack();
  await press("立即打卡");
  expect(overlays.toast?.text).toBe("打卡成功");
  // The answer from before the punch comes.
  await wait(5000);
  expect(screen.getByText("打卡任务（需打卡5次，已完成1次）")).toBeTruthy();

  await press("第2次");
  expect(screen.getByText("未打卡")).toBeTruthy();
  await setAppState("background");
  jest.setSystemTime(Date.now() + 86_400_000);
  await setAppState("active");
  await wait(1000);
  expect(screen.getByText("立即打卡")).toBeTruthy();
});
