/*
 * Drives the web screen through a mocked web view: the tests call the handlers that the screen
 * last passed to it and look at the routes, the host's calls and the texts that follow. They cover
 * the order in which the back key works, the download of courseware and the refusal of addresses
 * that aren't web addresses.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { WebView, type WebViewProps } from "react-native-webview";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { DOWNLOAD_FILE_TYPE } from "../../core/host/hostVocabulary";
import { navigationRef } from "../../core/router/navigationRef";
import { openStores } from "../../school/testStores";
import { openScreen, pressBack } from "../../shell/testApp";

const mockGoBack = jest.fn();
const mockInject = jest.fn();
// Jest lifts this call above the imports, so the factory gets React by itself and may use outer
// variables only if their names begin with "mock". The handle offers just the two methods that the
// tests watch.
jest.mock("react-native-webview", () => {
  const { useImperativeHandle } = jest.requireActual("react");
  const View = jest.fn(({ ref }) => {
    useImperativeHandle(ref, () => ({ goBack: mockGoBack, injectJavaScript: mockInject }));
    return null;
  });
  return { WebView: View };
});

const names = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/**
 * Each drawing can pass new handlers, so the props are read afresh from the latest call instead of
 * being kept.
 */
const webView = () => jest.mocked(WebView).mock.lastCall?.[0] as unknown as WebViewProps;
const visit = (canGoBack: boolean) =>
  act(async () => webView().onNavigationStateChange?.({ canGoBack } as never));

beforeEach(() => {
  // Forgets the calls but keeps the mock's implementation. Without it the last test would find the
  // web views of the earlier ones.
  jest.clearAllMocks();
  openStores();
});

test("the back key ends a film's full screen, leads through the page's own history, then out of the screen", async () => {
  const onLeave = jest.fn();
  const subscription = addEventListener("app_launch_action", onLeave);
  await openScreen("web", { uri: "https://school.test/advert", jumpToHome: "1" });

  // The page has a history from the start, so the first back press shows that a film's full screen
  // goes before it.
  await visit(true);
  const data = JSON.stringify({ type: "fullscreen", isFull: true });
  await act(async () => webView().onMessage?.({ nativeEvent: { data } } as never));
  await pressBack();
  expect(mockInject).toHaveBeenCalledWith(expect.stringContaining("exitFullscreen"));
  expect(mockGoBack).not.toHaveBeenCalled();

  await pressBack();
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  expect([names(), onLeave.mock.calls.length]).toEqual([["home", "web"], 0]);

  // The mocked `goBack` changes nothing by itself; the page has to report that its history is used
  // up before the next press leaves the screen.
  await visit(false);
  await pressBack();
  expect([names(), onLeave.mock.calls.length]).toEqual([["home"], 1]);
  subscription.remove();
});

test("courseware can be downloaded", async () => {
  const { host } = openStores();
  const uri = "https://school.test/a.pdf";
  await openScreen("web", {
    uri,
    title: "讲义",
    datum_id: 7,
    id: 3,
    needDownload: true,
    needMenu: true,
  });
  await fireEvent.press(screen.getByText("下载课件"));
  // The default spares the destructuring an error when nothing was sent. The numbers 7 and 3 of
  // the route arrive as the texts "7" and "3".
  const [[sent] = []] = host.callsOf("AppActionModule.downloadFileInfo");
  expect(JSON.parse(String(sent))).toMatchObject({
    fileUrl: uri,
    fileName: "讲义",
    datum_id: "7",
    course_id: "3",
    period_id: "0",
    fileType: DOWNLOAD_FILE_TYPE.SVL_CLASSWARE_FILE,
  });

  host.answers["AppActionModule.isValidateCompleteItemWithFileUrl"] = "1";
  // Nothing tells the screen that the file has arrived. A change of the page draws it anew, and
  // only then does it ask the host again.
  await visit(false);
  expect(screen.getByText("课件已下载")).toBeTruthy();
});

// Another scheme, backslashes, a space and a tab: each address must be refused before a web view
// is created at all.
test.each([
  "file:///data/data/school/databases/login",
  "https://evil.test\\",
  // An iPhone takes all before the "@" for a user's name.
  "https://school.test\\@evil.test/",
  "https://evil.test /",
  "https://evil\t.test/",
])("only web addresses are opened, and %j is none", async (uri) => {
  await openScreen("web", { uri });
  expect(screen.getByText("无法打开该链接")).toBeTruthy();
  expect(WebView).not.toHaveBeenCalled();
});
