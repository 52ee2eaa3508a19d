import { act, fireEvent, screen } from "@testing-library/react-native";
import { BackHandler } from "react-native";
import { overlays } from "../../core/dialogs/overlays";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { globalRouter, routeTo } from "../../core/router/RouterManager";
import { CommonApi } from "../../school/common/CommonApi";
import { SVLVideoPlayStatusEnum as Status } from "../../school/common/constants";
import { openStores, signIn } from "../../school/testStores";
import { openScreen, wait } from "../../shell/testApp";

const shown = () => globalRouter.getCurrentRoute();
const press = (name: string) => fireEvent.press(screen.getByRole("tab", { name }));

test("the school's tabs open their screens, and an address opens as a web page", async () => {
  const url = "https://school.test/?from=app";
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
  await act(async () => globalRouter.goBack());
  expect(shown()?.name).toBe("person");
});

test("after a sign-in the tabs are read again, and the open one stays", async () => {
  const { school } = openStores();
  await openScreen("home");
  await press("我的");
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

  await school.answer({ path: "api/app/nav/bottom", code: 500 });
  await act(async () => sendEvent("LoginSuccess"));
  await wait(100);
  expect(screen.getByRole("tab", { name: "消息" })).toBeVisible();
});

test.each([
  ["can't be loaded", { code: 500 }],
  ["open nothing", { data: { index: [{ id: 1, url: "Unknown" }] } }],
])("where the tabs %s, the learner can try again", async (_, answer) => {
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
      isTaken = listen.mock.lastCall?.[1]({} as never);
    });
  await pressBack();
  expect(overlays.toast?.text).toBe("再按一次退出程序");
  await wait(2001);
  await pressBack();
  expect(exit).not.toHaveBeenCalled();
  await wait(2000);
  await pressBack();
  expect(exit).toHaveBeenCalledTimes(1);
  expect(isTaken).toBe(true);

  await act(async () => routeTo("courseDetail", { id: 1 }));
  await pressBack();
  expect(isTaken).toBe(false);
});

test("a push message that starts the app waits for the tabs, and opens its screen once", async () => {
  const { host } = openStores();
  host.emit("pushMessageRouter", { template_type: "detail", jump_type: "1", id: 7 });
  await openScreen("home");
  expect(shown()).toMatchObject({ name: "courseDetail", params: { id: 7 } });
  await act(async () => globalRouter.goBack());
  expect(shown()?.name).toBe("index");

  await press("我的");
  await act(async () => globalRouter.redirect("courseDetail", { id: 1 }));
  await act(async () => host.emit("pushMessageRouter", { template_type: "open_index" }));
  expect(shown()?.name).toBe("index");
});

describe("the host's players", () => {
  const report = jest.spyOn(CommonApi, "rememberVedioTime").mockResolvedValue(undefined);
  const { SVLVideoPlayStatusPlaying: PLAYING, SVLVideoPlayStatusReachEnd: END } = Status;

  async function play() {
    const { host, school } = openStores();
    await openScreen("home");
    await act(() => signIn(school));
    report.mockClear();
    const emit = (event: string, data?: object) => act(async () => host.emit(event, data));
    const at = (currentTime: number, lesson?: object) =>
      emit("key_player_progress_change", { currentTime, duration: 100, ...lesson });
    return { emit, at };
  }

  test("a lesson that plays in full screen is reported once in five seconds", async () => {
    const { emit, at } = await play();
    await act(async () => globalRouter.redirect("studyDetail"));
    await emit("key_player_status_video", { playStatus: PLAYING });
    for (let second = 0; second <= 10; second++) {
      await at(40 + second, { chapter_id: "31" });
      await wait(1001);
    }
    expect(report.mock.calls).toEqual([
      [{ chapter_id: 31, time: 45, current_time: 5 }],
      [{ chapter_id: 31, time: 50, current_time: 5 }],
    ]);
  });

  test("the floating player goes on with the lesson that it knows", async () => {
    const { emit, at } = await play();
    await at(40, { chapter_id: 31 });
    await emit("key_player_status_change", { playStatus: PLAYING });
    await at(60);
    await act(async () => globalRouter.redirect("studyDetail"));
    await at(80);
    report.mockClear();
    await emit("key_player_status_change", { playStatus: END });
    expect(report).not.toHaveBeenCalled();

    await act(async () => globalRouter.goBack());
    await emit("key_player_status_change", { playStatus: END });
    expect(report.mock.calls).toEqual([[expect.objectContaining({ chapter_id: 31, time: 60 })]]);
    await emit("key_player_close_window");
  });
});
