/*
 * Renders `RichText` and `WebPage` with the native web view replaced by a mock, so no HTML is
 * loaded. The tests play the page's part: `tell` hands a message to the `onMessage` prop of the
 * latest render, and other callbacks are called straight from `webView()`. The outcome is read
 * from styles, from spies on what the app calls, or from scripts injected through the ref. A
 * component must be rendered before `tell` or `webView` has props to work with.
 */
import { NavigationContext } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react-native";
import { type RefObject, useEffect } from "react";
import { AppState, BackHandler, Dimensions, Linking } from "react-native";
import { WebView, type WebViewProps } from "react-native-webview";
import { globalRouter } from "../../core/router/RouterManager";
import { jumpToFileWebPage } from "../../school/study/jumpToFileWebPage";
import { openStores } from "../../school/testStores";
import { Touchable } from "../kit/Touchable";
import { KEY } from "./pageTemplate";
import RichText from "./RichText";
import { WebPage } from "./WebPage";

jest.mock("react-native-webview", () => ({ WebView: jest.fn(() => null) }));
jest.mock("../../school/study/jumpToFileWebPage", () => ({ jumpToFileWebPage: jest.fn() }));

/**
 * Looks the props up at each call, because callbacks of an earlier render may hold old state.
 */
const webView = () => jest.mocked(WebView).mock.lastCall?.[0] as WebViewProps;

/** The page in the web view tells the app something. */
const tell = (message: object | string) =>
  act(async () => {
    // The message's own `key` is spread last and wins over `KEY`, so a test can pose as a foreign
    // sender. A string goes out as it is, to try what isn't JSON.
    const data = typeof message === "string" ? message : JSON.stringify({ key: KEY, ...message });
    webView().onMessage?.({ nativeEvent: { data } } as never);
  });

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  openStores();
});
afterEach(() => jest.useRealTimers());

test("takes the height that its page reports", async () => {
  const onHeight = jest.fn();
  await render(<RichText nodes="<p>题目</p>" needClearView onContentHtmlHeight={onHeight} />);
  await tell({ type: "setHeight", height: 120 });
  await tell({ type: "setHeight", height: -1 });
  await tell("no JSON");
  // Out of a film, which is the page of another site.
  await tell({ type: "setHeight", height: 9000, key: "" });
  // The 0 comes ahead of the first report. Neither -1, nor text that isn't JSON, nor the 9000
  // under another key adds a call.
  expect(onHeight.mock.calls).toEqual([[0], [120]]);
  expect(screen.root).toHaveStyle({ height: 120 });

  await screen.rerender(<RichText nodes="<p>下一题</p>" needClearView />);
  expect(screen.root).toHaveStyle({ height: 0 });
});

test("what stands below a text waits for its height out of sight", async () => {
  await render(<RichText nodes="<p>报名</p>" hasMoreBelow />);
  const { height: window } = Dimensions.get("window");
  // A whole window of empty height pushes whatever follows past the edge of the screen.
  expect(screen.root).toHaveStyle({ minHeight: window });
  await tell({ type: "setHeight", height: 120 });
  expect(screen.root).not.toHaveStyle({ minHeight: window });
});

test("Android's back key ends the full screen of a film, and only then leads back", async () => {
  const inject = jest.fn();
  // The mock fills the ref by itself, since `WebPage` injects scripts through it. Once is enough:
  // the ref object outlives later renders.
  jest.mocked(WebView).mockImplementationOnce((({ ref }: { ref: RefObject<object> }) => {
    ref.current = { injectJavaScript: inject };
    return null;
  }) as never);
  const listen = jest.spyOn(BackHandler, "addEventListener");
  await render(<RichText nodes="<video></video>" />);
  expect(listen).not.toHaveBeenCalled();
  await tell({ type: "fullscreen", isFull: true });
  // `true` tells Android that the press is dealt with, so it doesn't also leave the page.
  expect(await act(async () => listen.mock.lastCall?.[1]({} as never))).toBe(true);
  expect(inject).toHaveBeenCalledWith(expect.stringContaining("exitFullscreen"));
});

test("films in a text are silent while another page covers them", async () => {
  const inject = jest.fn();
  jest.mocked(WebView).mockImplementation((({ ref }: { ref: RefObject<object> }) => {
    ref.current = { injectJavaScript: inject };
    return null;
  }) as never);
  // Returns a function, as React Navigation does, because `useSilence` hands it to its effect as
  // the cleanup.
  const addListener = jest.fn((_event: "blur", _listener: () => void) => () => {});
  await render(
    <NavigationContext value={{ addListener } as never}>
      <RichText nodes="<video></video>" />
    </NavigationContext>,
  );
  expect(inject).not.toHaveBeenCalled();
  addListener.mock.lastCall?.[1]();
  expect(inject).toHaveBeenCalledWith(expect.stringContaining("pause()"));
});

test("a tap on a picture opens all of them, where that is wanted", async () => {
  const push = jest.spyOn(globalRouter, "push").mockImplementation(() => {});
  const tap = { index: "1", imgArr: ["a.png", "b.png"], type: "imgClick" };
  await render(<RichText nodes="<img><img>" />);
  await tell(tap);
  expect(push).not.toHaveBeenCalled();

  await screen.rerender(<RichText nodes="<img><img>" imgIsNeedPreview />);
  await tell(tap);
  const images = [{ url: "a.png" }, { url: "b.png" }];
  expect(push.mock.calls).toEqual([["bigImage", { fullScreenShow: true, images, index: 1 }]]);
});

test("what stands around the text takes the touches that neither a picture nor a link wants", async () => {
  const choose = jest.fn();
  await render(
    <Touchable onPress={choose}>
      <RichText nodes="<p>看图</p><img>" imgIsNeedPreview />
    </Touchable>,
  );
  const isTaken = (locationX: number, locationY: number) =>
    screen.root?.children
      .flatMap((view) => (typeof view === "string" ? [] : view))
      .some(({ props }) =>
        props.onStartShouldSetResponder({ nativeEvent: { locationX, locationY } }),
      );
  expect(isTaken(20, 50)).toBe(false);
  await tell({ type: "places", places: [[0, 40, 50, 90], null] });
  // The first place spans x from 0 to 50 and y from 40 down, so (20, 50) is in it. At (60, 50) x
  // is too far right, at (20, 20) y is too high. A `null` among the places must not break the
  // search.
  expect([isTaken(20, 50), isTaken(60, 50), isTaken(20, 20)]).toEqual([true, false, false]);
});

test.each([
  ["https://school.test/a.pdf", "讲义"],
  ["tel:4008001234", "the phone"],
  ["javascript:alert('http')", undefined],
])("a tap on a link to %s opens: %p", async (href, opened) => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  await render(<RichText nodes="<a>讲义</a>" />);
  // `index` arrives as a string and counts into both lists; the empty first entries would show if
  // it were ignored.
  await tell({ titleArr: ["", "讲义"], index: "1", hrefArr: ["", href], type: "hrefClick" });
  const title = jest.mocked(jumpToFileWebPage).mock.lastCall?.[1];
  expect(openURL.mock.calls.length ? "the phone" : title).toBe(opened);
});

/**
 * Counts mounts, not renders: a new `key` on the web view is what makes this effect run again.
 */
const onMount = jest.fn();
function Page() {
  useEffect(onMount, []);
  return null;
}

test("a text whose page the phone has ended while the app was away comes back with the app", async () => {
  jest.mocked(WebView).mockImplementation((() => <Page />) as never);
  const listen = jest.mocked(AppState.addEventListener);
  await render(<RichText nodes="<p>题目</p>" />);
  AppState.currentState = "background";
  await act(async () => webView().onRenderProcessGone?.({} as never));
  // Fake time stands still by itself. Without this step `setLife` would get the number it already
  // has, the `key` would stay and nothing would be mounted anew.
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(onMount).toHaveBeenCalledTimes(1);
  await act(async () => listen.mock.lastCall?.[1]("active"));
  expect(onMount).toHaveBeenCalledTimes(2);
});

test.each([
  ["tel:4008001234", false, true],
  ["WEIXIN://dl/business", false, true],
  ["intent://scan#Intent;end", false, false],
  ["file:///data/data/school/login", false, false],
  ["https://school.test/a", true, false],
  ["about:blank", true, false],
])("a page at %s is opened: %p, and handed to the phone: %p", async (url, opens, isHanded) => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  await render(<WebPage source={{ uri: "https://school.test" }} />);
  expect(webView().onShouldStartLoadWithRequest?.({ url } as never)).toBe(opens);
  expect(openURL.mock.calls).toEqual(isHanded ? [[url]] : []);
});

test("another page never takes the place of a text, but films of other sites play in it", async () => {
  await render(<RichText nodes="<p>题目</p>" />);
  const load = (isTopFrame?: boolean) =>
    webView().onShouldStartLoadWithRequest?.({ url: "https://evil.test", isTopFrame } as never);
  // Where `isTopFrame` is undefined it has to count as the top frame; just an explicit `false`
  // lets the foreign address load.
  expect([load(true), load(), load(false)]).toEqual([false, false, true]);
});
