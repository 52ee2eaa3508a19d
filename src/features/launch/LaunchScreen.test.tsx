/*
 * Runs the whole app against the demo school and follows the launch screen from the first answer
 * to home. The tests cover the countdown, the ways an advert can be absent or fail, and what a
 * press on it opens. Time is moved on by `wait`, so the limits mirror the delays in LaunchStore:
 * 1000 ms a tick, 200 after the last one, 250 when there is no advert and 8000 without an answer.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Image } from "react-native";
import { overlays } from "../../core/dialogs/overlays";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { globalRouter, routeTo } from "../../core/router/RouterManager";
import { openStores } from "../../school/testStores";
import { openApp, shown, wait } from "../../shell/testApp";

// Puts back Image.getSize and the router's push, which some tests replace.
afterEach(() => jest.restoreAllMocks());

/** Starts the app with the demo school's advert, or with none. */
async function open(advert: object | null) {
  const { host, school } = openStores();
  // The school has to be changed before the app starts, since the advert is asked for as soon as
  // the launch screen is made.
  await school.change({ adverts: { 1: advert } });
  await openApp();
  return { host, school };
}

// A time of 0 counts as none given and falls back to the default of 3.
test.each([
  [5, 5],
  [0, 3],
])("an advert for %p seconds counts down from %p, then home opens", async (watch_time, seconds) => {
  await open({ watch_time });
  expect(screen.getByText(`${seconds}秒跳过`)).toBeVisible();
  // The last tick comes after exactly `seconds` seconds and home 200 ms later. For 5 seconds the
  // launch screen still stands at 5100 ms and is gone at 5300.
  await wait(seconds * 1000 + 100);
  expect(shown()).toBe("launch");
  await wait(200);
  expect(shown()).toBe("index");
});

test("an advert that comes at the last moment still has its time", async () => {
  await openStores().school.answer({ path: "api/app/getOpenUp", delay: 3100 });
  await openApp();
  // The countdown begins with the answer at 3100 ms, not with the start of the app. At 3150 it
  // still reads 3, and at 6050 its last tick, due at 6100, has not come.
  await wait(3150);
  expect(screen.getByText("3秒跳过")).toBeVisible();
  await wait(2900);
  expect(shown()).toBe("launch");
});

test("what the school tells everybody at the start can still be read at home", async () => {
  await openStores().school.answer({ path: "api/app/getOpenUp", code: 301, msg: "今晚维护" });
  await openApp();
  // Home follows 250 ms after such an answer; the alert has to outlive that change of page.
  await wait(500);
  expect(shown()).toBe("index");
  expect(overlays.alerts).toMatchObject([{ message: "今晚维护" }]);
});

test.each([
  [1, "index"],
  [2, "launch"],
])("with is_allow %p a press on the countdown leads to %s", async (is_allow, route) => {
  await open({ is_allow });
  await fireEvent.press(screen.getByText("3秒跳过"));
  // Far shorter than the countdown, so only the press can have led home.
  await wait(500);
  expect(shown()).toBe(route);
});

describe("never keeps the learner waiting", () => {
  // Fails the measuring of every picture at once, before an Image could load.
  const breakPictures = () =>
    void jest
      .spyOn(Image, "getSize")
      .mockImplementation((_, _found, fail) => fail?.("404") as never);

  // The limits tell the ways home apart: a broken picture leads there directly, a missing advert
  // or a failed request after 250 ms, and silence after 8000 ms.
  test.each([
    ["without an advert", 300, { data: [] }],
    ["with an advert without a picture", 300, { data: { id: 1, type: 1 } }],
    ["when the school fails", 300, { status: 500, text: "<html>", times: 2 }],
    ["when the picture is broken", 100, { data: { id: 1, up_img: "/broken.jpg" } }, breakPictures],
    ["when the school is silent", 8300, { delay: 60_000 }],
  ])("%s", async (_, limit, answer, prepare = () => {}) => {
    // Has to come before the app opens, or the picture would be measured by the real function.
    prepare();
    const { host, school } = openStores();
    await school.answer({ path: "api/app/getOpenUp", ...answer });
    await openApp();
    await wait(limit);
    expect(shown()).toBe("index");
    // The splash page may be dismissed more than once on the way, but the arrival at home is
    // reported exactly once.
    expect(host.callsOf("AppActionModule.nativeLinkToAppPage")).not.toEqual([]);
    expect(host.callsOf("AppActionModule.appLinkToMainSuccess")).toHaveLength(1);
  });
});

test("the page of an advert opens above it, and leaving it leads home at once", async () => {
  const { school } = await open({ type: 2, link: "https://school.test/offer", title: "开学季" });
  await wait(1000);
  await fireEvent.press(screen.getByLabelText("开学季"));
  // Type 2 minus one is the banner type of a link, hence the web page.
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "web",
    params: { uri: "https://school.test/offer", title: "开学季", jumpToHome: "1" },
  });
  expect(await school.requests("GET", "/api/app/openUpClick/1")).toHaveLength(1);
  // Longer than any countdown here: it stands still while another page covers the launch screen.
  await wait(10_000);
  expect(shown()).toBe("web");

  // Going back comes first, because linkToHome does nothing unless the launch screen is the
  // current route.
  await act(async () => {
    globalRouter.goBack();
    sendEvent("app_launch_action");
  });
  await wait(0);
  expect(shown()).toBe("index");
});

test("a learner who comes back from the sign-in finds the countdown where it stopped", async () => {
  await open({ type: 3, content_type: 9, watch_time: 5 });
  // Two of the 5 seconds pass here; the 10 spent at the sign-in must not count, which leaves 3.
  await wait(2000);
  await fireEvent.press(screen.getByLabelText("广告"));
  expect(shown()).toBe("login");
  await wait(10_000);
  await act(async () => globalRouter.goBack());
  expect(screen.getByText("3秒跳过")).toBeVisible();
  // The router drops a push that follows another one so soon, but not this press.
  await fireEvent.press(screen.getByText("3秒跳过"));
  await wait(0);
  expect(shown()).toBe("index");
});

test("a picture that comes when home is open changes nothing there", async () => {
  await open({});
  // Caught while it is still mounted, so that its load event can be fired after the launch screen
  // has gone.
  const [late] = screen.container.queryAll(({ props }) => props.source?.uri?.includes("launch"));
  await fireEvent.press(screen.getByText("3秒跳过"));
  await wait(1000);
  await act(async () => routeTo("courseDetail", { id: 1 }));
  if (late) await fireEvent(late, "load");
  // Leaves time for a countdown to run out, had the late picture started one. onLoad does so only
  // while a timer is set, and leaving the screen has cleared it.
  await wait(10_000);
  expect(shown()).toBe("courseDetail");
});

test.each([
  ["a course", 1, 114],
  ["a class", 2, 201],
  ["an exam", 3, 915],
  ["goods", 5, 608],
])("from the page of %s that the advert has opened, Back leads home", async (_, type, id) => {
  await open({ type: 3, content_type: type, content_type_id: id });
  await fireEvent.press(screen.getByLabelText("广告"));
  await wait(2000);
  expect(shown()).toMatch(/Detail$/);
  await fireEvent.press(screen.getByLabelText("返回"));
  // No time passes, so it is Back that leads home and not the rest of the countdown.
  await wait(0);
  expect(shown()).toBe("index");
});

/**
 * The route and parameters expected for a detail page; 7 is the content id that the test below
 * gives its adverts.
 */
const detail = (name: string) => [name, { id: 7, jumpToHome: "1", share_source: "1" }];

// Rows with `undefined` must open nothing: type 1 has no target at all, and content types 7 and 8
// have no page to push.
test.each([
  [{ type: 1 }, undefined],
  [{ type: 3, content_type: 0, link: "http://a.test" }, ["web", { uri: "http://a.test" }]],
  [{ type: 3, content_type: 1 }, detail("courseDetail")],
  [{ type: 3, content_type: 2 }, detail("classesDetail")],
  [{ type: 3, content_type: 3 }, detail("practiseExamDetail")],
  [{ type: 3, content_type: 4 }, detail("newsDetail")],
  [{ type: 3, content_type: 5 }, detail("goodsDetail")],
  [{ type: 3, content_type: 6 }, detail("practisePaperDetail")],
  [{ type: 3, content_type: 7 }, undefined],
  [{ type: 3, content_type: 8 }, undefined],
])("a press on the advert %p opens %p", async (advert, target) => {
  await open({ ...advert, content_type_id: 7 });
  // With push doing nothing, the launch screen stays in front and its countdown goes on. Home is
  // reached by redirect, which is not replaced, after 3 × 1000 + 200 ms, within the 3300 below.
  const push = jest.spyOn(globalRouter, "push").mockReturnValue();
  await fireEvent.press(screen.getByLabelText("广告"));
  if (target) expect(push.mock.lastCall).toMatchObject(target);
  else expect(push).not.toHaveBeenCalled();
  await wait(3300);
  expect(shown()).toBe("index");
});

test("a mini program opens in WeChat, and the app goes on behind it", async () => {
  const { host } = await open({ type: 4, app_id: "wx1", app_secret: "s" });
  await fireEvent.press(screen.getByLabelText("广告"));
  expect(host.callsOf("WeChatModule.openWXMiniProgram")).toEqual([["wx1", "s"]]);
  // The launch event is sent right after the host is asked, so home needs no countdown here.
  await wait(0);
  expect(shown()).toBe("index");
  expect(overlays.toast).toBeNull();
});
