/*
 * Runs the app against an in-memory school and a test host, and checks the tabs, the back key,
 * push messages and the counting of watched time. Each test makes its stores with openStores
 * before openScreen draws the home page. After that host.emit speaks for the native side and wait
 * moves time on. The player tests replace the report call with a spy and compare the positions and
 * seconds it was given.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { BackHandler } from "react-native";
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { overlays } from "../../core/dialogs/overlays";
import { sendEvent } from "../../core/events/EventListenerHelper";
import type { TestHost } from "../../core/host/testHost";
import { globalRouter, routeTo } from "../../core/router/RouterManager";
import { CommonApi } from "../../school/common/CommonApi";
import { SVLVideoPlayStatusEnum as Status } from "../../school/common/constants";
import { globalStore } from "../../school/globalStore";
import { WatchProgressReporter } from "../../school/play/WatchProgressReporter";
import { openStores, signIn } from "../../school/testStores";
import { openScreen, wait } from "../../shell/testApp";

const shown = () => globalRouter.getCurrentRoute();
const press = (name: string) => fireEvent.press(screen.getByRole("tab", { name }));

test("the school's tabs open their screens, and an address opens as a web page", async () => {
  const url = "https://school.test/?from=app";
  // Neither the coupon list nor the null entry may show up in the bar.
  const tabs = { 2: { url: "CouponList" }, 3: { name: "官网", url }, 4: null };
  await openStores().school.change({ tabs, floors: null });
  await openScreen("home");
  expect(screen.getAllByRole("tab").map((tab) => tab.props.accessibilityLabel)).toEqual([
    "首页",
    "官网",
    "我的",
  ]);
  expect(screen.queryByText("登录/注册")).toBeNull();
  await press("我的");
  expect(shown()).toMatchObject({ name: "person", params: { nav_id: 5 } });

  await press("官网");
  expect(shown()).toMatchObject({ name: "web", params: { uri: url } });
  // The web page lies above the tabs, so going back shows the tab that was open before.
  await act(async () => globalRouter.goBack());
  expect(shown()?.name).toBe("person");
});

test("after a sign-in the tabs are read again, and the open one stays", async () => {
  const { school } = openStores();
  await openScreen("home");
  await press("我的");
  // The key belongs to this one instance of the route; if it is unchanged, the tab was kept and
  // not opened afresh.
  const tab = shown()?.key;
  const index = [
    { id: 5, name: "我的", url: "Person" },
    { id: 6, name: "消息", url: "Message" },
  ];
  await school.answer({ path: "api/app/nav/bottom", data: { index } });
  await act(async () => sendEvent("LoginSuccess"));
  expect(await screen.findByRole("tab", { name: "消息" })).toBeVisible();
  expect(screen.queryByRole("tab", { name: "首页" })).toBeNull();
  expect(shown()?.key).toBe(tab);

  // A failed reading must leave the last good tabs in place.
  await school.answer({ path: "api/app/nav/bottom", code: 500 });
  await act(async () => sendEvent("LoginSuccess"));
  // Nothing visible is expected to change, so the test can only give the failure time to arrive.
  await wait(100);
  expect(screen.getByRole("tab", { name: "消息" })).toBeVisible();
});

test.each([
  ["can't be loaded", { code: 500 }],
  ["open nothing", { data: { index: [{ id: 1, url: "Unknown" }] } }],
])("where the tabs %s, the learner can try again", async (_, answer) => {
  // The prepared answer has to be used up by the first request, so that the retry gets the
  // school's usual tabs.
  await openStores().school.answer({ path: "api/app/nav/bottom", ...answer });
  await openScreen("home");
  await fireEvent.press(await screen.findByText("重试"));
  expect(await screen.findByRole("tab", { name: "首页" })).toBeVisible();
});

test("the back key leaves the app when it is pressed twice on the tabs", async () => {
  const listen = jest.spyOn(BackHandler, "addEventListener");
  const exit = jest.spyOn(BackHandler, "exitApp").mockReturnValue();
  openStores();
  await openScreen("home");
  let isTaken: boolean | null | undefined;
  const pressBack = () =>
    act(async () => {
      // Calls the handler that was registered last. Its result tells whether the app took the key
      // (true) or left it to others (false).
      isTaken = listen.mock.lastCall?.[1]({} as never);
    });
  await pressBack();
  expect(overlays.toast?.text).toBe("再按一次退出程序");
  // One millisecond past the two seconds, so the next press asks again instead of leaving.
  await wait(2001);
  await pressBack();
  expect(exit).not.toHaveBeenCalled();
  // Exactly two seconds after the second question a press still counts.
  await wait(2000);
  await pressBack();
  expect(exit).toHaveBeenCalledTimes(1);
  expect(isTaken).toBe(true);
  // Whoever comes back at once is asked anew, and not met by the last question.
  await pressBack();
  expect(exit).toHaveBeenCalledTimes(1);
  await pressBack();
  expect(exit).toHaveBeenCalledTimes(2);
  expect(overlays.toast).toBeNull();

  // With a page above the tabs the handler must decline the key, so that it can lead back as
  // usual.
  await act(async () => routeTo("courseDetail", { id: 1 }));
  await pressBack();
  expect(isTaken).toBe(false);
});

test("a push message that starts the app waits for the tabs, and opens its screen once", async () => {
  const { host } = openStores();
  // Sent before there is any screen, so the message has to be kept until the tabs are ready.
  host.emit("pushMessageRouter", { template_type: "detail", jump_type: "1", id: 7 });
  await openScreen("home");
  expect(shown()).toMatchObject({ name: "courseDetail", params: { id: 7 } });
  // Were the message handled twice, another course page would lie beneath this one.
  await act(async () => globalRouter.goBack());
  expect(shown()?.name).toBe("index");

  await press("我的");
  await act(async () => globalRouter.redirect("courseDetail", { id: 1 }));
  // Both the course page and the open tab have to give way to the first tab.
  await act(async () => host.emit("pushMessageRouter", { template_type: "open_index" }));
  expect(shown()?.name).toBe("index");
});

describe("the host's players", () => {
  const report = jest.spyOn(CommonApi, "rememberVedioTime").mockResolvedValue(undefined);
  const READY = Status.SVLVideoPlayStatusReady;
  const PLAYING = Status.SVLVideoPlayStatusPlaying;
  const END = Status.SVLVideoPlayStatusReachEnd;

  // Opens the app with a signed-in learner and an empty record of reports. The emit it returns is
  // wrapped in act, so that React has caught up before the next step.
  async function play() {
    const { host, school } = openStores();
    await openScreen("home");
    await act(() => signIn(school));
    report.mockClear();
    // As whenever the app opens a film.
    WatchProgressReporter.stopUploadClearAccumulateTimer();
    const emit = (event: string, data?: object) => act(async () => host.emit(event, data));
    // The lesson is optional because the player names its chapter only in some events.
    const at = (currentTime: number, lesson?: object) =>
      emit("key_player_progress_change", { currentTime, duration: 100, ...lesson });
    return { host, school, emit, at };
  }

  test("a lesson that plays in full screen is reported once in five seconds", async () => {
    const { emit, at } = await play();
    await act(async () => globalRouter.redirect("studyDetail"));
    await emit("key_player_status_video", { playStatus: PLAYING });
    // Eleven positions from 40 to 50 with ten full seconds between them give two reports, at 45
    // and 50. The chapter arrives as the text "31" and is reported as a number.
    for (let second = 0; second <= 10; second++) {
      await at(40 + second, { chapter_id: "31" });
      await wait(1001);
    }
    expect(report.mock.calls).toEqual([
      [{ chapter_id: 31, time: 45, current_time: 5 }],
      [{ chapter_id: 31, time: 50, current_time: 5 }],
    ]);
  });

  test.each([
    ["the tabs", []],
    ["a course's page", ["studyDetail"] as const],
  ])("above %s the small window goes on counting the lesson, to its end", async (_, pages) => {
    const { emit, at } = await play();
    for (const page of pages) await act(async () => globalRouter.redirect(page));
    // Only this event names the chapter; the later ones must be counted for the same lesson.
    await at(80, { chapter_id: 31 });
    await emit("key_player_status_change", { playStatus: READY });
    await emit("key_player_status_change", { playStatus: PLAYING });
    // Thirteen seconds pass up to position 93. Reports go out at 85 and 90, and the remaining 3
    // seconds follow when the film ends.
    for (let second = 81; second <= 93; second++) {
      await wait(1000);
      await at(second);
    }
    await emit("key_player_status_change", { playStatus: END });
    await wait(6000);
    // Neither the time after the end nor this jump to 100 may be reported.
    await at(100);
    await emit("key_player_close_window");
    expect(report.mock.calls.map(([{ time, current_time }]) => [time, current_time])).toEqual([
      [85, 5],
      [90, 5],
      [93, 3],
    ]);
  });

  // A function, so that the store is looked up while a test runs and not when the table below is
  // built.
  const account = () => globalStore.accountStore;
  // The number says how often the app must tell the host to close its player: not at all when the
  // host closed it, once when the account changed.
  test.each([
    ["it has closed", 0, (host: TestHost) => host.emit("key_player_close_video")],
    ["its small window has closed", 0, (host: TestHost) => host.emit("key_player_close_window")],
    ["its learner has signed out", 1, () => account().loginOut()],
    [
      "another learner has signed in",
      1,
      async (_host: TestHost, school: SchoolInMemory) =>
        account().loginSuccess(await school.openSession(2), 2, false),
    ],
  ])("a film isn't counted any more when %s, whatever plays then", async (_, closed, end) => {
    const { host, school, emit, at } = await play();
    await emit("key_player_status_video", { playStatus: PLAYING });
    // No time has passed yet, so there is nothing to report when the film is cut off.
    await at(40, { chapter_id: 31 });
    await act(async () => end(host, school));
    expect(host.callsOf("AppActionModule.closeFloatVideoPlayerView")).toHaveLength(closed);
    // Set again so that the silence after a sign-out can't simply come from nobody being signed
    // in.
    await act(async () => account().setLoginStatus(true));
    await emit("key_player_status_change", { playStatus: PLAYING });
    // Thirteen seconds would bring at least two reports if the old lesson were still counted.
    for (let second = 41; second <= 53; second++) {
      await wait(1000);
      await at(second);
    }
    expect(report).not.toHaveBeenCalled();
  });

  test("a film on the whole screen is complete when it has ended, even a moment behind its end", async () => {
    const { emit, at } = await play();
    await emit("key_player_status_video", { playStatus: PLAYING });
    // Twelve seconds pass from 88 on. Two spans of five are reported on the way, which leaves the
    // 2 seconds of the last report.
    for (let second = 88; second < 100; second++) {
      await at(second, { chapter_id: 31 });
      await wait(1000);
    }
    // The player may run slightly past the duration of 100; the report must still say 100, not
    // 100.04.
    await at(100.04, { chapter_id: 31 });
    await emit("key_player_status_video", { playStatus: END });
    expect(report).toHaveBeenLastCalledWith({ chapter_id: 31, time: 100, current_time: 2 });
  });
});
