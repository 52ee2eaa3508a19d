import { act, render, screen } from "@testing-library/react-native";
import { type RefObject, useEffect } from "react";
import { AppState, BackHandler, Linking } from "react-native";
import { WebView, type WebViewProps } from "react-native-webview";
import { globalRouter } from "../../core/router/RouterManager";
import { jumpToFileWebPage } from "../../school/study/jumpToFileWebPage";
import { openStores } from "../../school/testStores";
import { Touchable } from "../kit/Touchable";
import { heightRule } from "./pageTemplate";
import RichText from "./RichText";

jest.mock("react-native-webview", () => ({ WebView: jest.fn(() => null) }));
jest.mock("../../school/study/jumpToFileWebPage", () => ({ jumpToFileWebPage: jest.fn() }));

const webView = () => jest.mocked(WebView).mock.lastCall?.[0] as WebViewProps;
const html = () => (webView().source as { html: string }).html;

/** The page in the web view tells the app something. */
const tell = (message: object | string) =>
  act(async () => {
    const data = typeof message === "string" ? message : JSON.stringify(message);
    webView().onMessage?.({ nativeEvent: { data } } as never);
  });

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  openStores();
});
afterEach(() => jest.useRealTimers());

test.each([
  ["<p>题</p><img>", false, "document"],
  ["<img>", false, "document"],
  ["<div><img></div>", false, "client"],
  ["<p></p><video></video><img>", false, "client"],
  ["<video></video><a></a>", false, "client"],
  ["<video></video><a></a>", true, "document"],
  ["<video></video>", false, "document"],
  ["", false, "client"],
])("%s with needMaxHeight %p is as high as the %s", (fragment, needMaxHeight, rule) => {
  expect(heightRule(fragment, needMaxHeight)).toBe(rule);
});

test("takes the height that its page reports", async () => {
  const onHeight = jest.fn();
  await render(<RichText nodes="<p>题目</p>" needClearView onContentHtmlHeight={onHeight} />);
  await tell({ type: "setHeight", height: 120 });
  await tell({ type: "setHeight", height: -1 });
  await tell("no JSON");
  expect(onHeight.mock.calls).toEqual([[0], [120]]);
  expect(screen.root).toHaveStyle({ height: 120 });

  await screen.rerender(<RichText nodes="<p>下一题</p>" needClearView />);
  expect(screen.root).toHaveStyle({ height: 0 });
});

test("Android's back key ends the full screen of a film, and only then leads back", async () => {
  const inject = jest.fn();
  jest.mocked(WebView).mockImplementationOnce((({ ref }: { ref: RefObject<object> }) => {
    ref.current = { injectJavaScript: inject };
    return null;
  }) as never);
  const listen = jest.spyOn(BackHandler, "addEventListener");
  await render(<RichText nodes="<video></video>" />);
  expect(listen).not.toHaveBeenCalled();
  await tell({ type: "fullscreen", isFull: true });
  expect(await act(async () => listen.mock.lastCall?.[1]({} as never))).toBe(true);
  expect(inject).toHaveBeenCalledWith(expect.stringContaining("exitFullscreen"));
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
  expect([isTaken(20, 50), isTaken(60, 50), isTaken(20, 20)]).toEqual([true, false, false]);
});

test("a tap on a link opens it, and the text comes back", async () => {
  const onRefresh = jest.fn();
  await render(<RichText nodes="<a>讲义</a>" onRefreshCallBack={onRefresh} />);
  const hrefArr = ["https://school.test/a.pdf", "javascript:alert('http')"];
  const tap = { titleArr: ["讲义", ""], index: "0", hrefArr, type: "hrefClick" };
  await tell(tap);
  expect(html()).toBe("");
  expect(jest.mocked(jumpToFileWebPage).mock.calls).toEqual([[hrefArr[0], "讲义"]]);
  await act(async () => jest.advanceTimersByTime(500));
  expect(html()).toContain("讲义");
  expect(onRefresh).toHaveBeenCalledTimes(1);

  await tell({ ...tap, index: "1" });
  expect(jumpToFileWebPage).toHaveBeenCalledTimes(1);
});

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
])("a link to %s is followed: %p, and handed to the phone: %p", async (url, follows, isHanded) => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  await render(<RichText nodes="<a>联系我们</a>" />);
  expect(webView().onShouldStartLoadWithRequest?.({ url } as never)).toBe(follows);
  // The page tells of the tap as well.
  await tell({ titleArr: [""], index: "0", hrefArr: [url], type: "hrefClick" });
  expect(openURL.mock.calls).toEqual(isHanded ? [[url]] : []);
  expect(jumpToFileWebPage).toHaveBeenCalledTimes(isHanded ? 0 : 1);
});

test("an agreement's links lead on inside it", async () => {
  jest.spyOn(globalRouter, "getCurrentRoute").mockReturnValue({ key: "a", name: "agreement" });
  await render(<RichText nodes="<a>隐私政策</a>" />);
  await tell({ titleArr: [""], index: "0", hrefArr: ["https://school.test"], type: "hrefClick" });
  expect(html()).toContain("隐私政策");
  expect(jumpToFileWebPage).not.toHaveBeenCalled();
});
