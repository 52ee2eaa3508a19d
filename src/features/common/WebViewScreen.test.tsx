import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { BackHandler } from "react-native";
import { WebView, type WebViewProps } from "react-native-webview";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { setGlobalStore } from "../../core/globalStore";
import { DOWNLOAD_FILE_TYPE } from "../../core/host/hostVocabulary";
import { installTestHost } from "../../core/host/testHost";
import { RootStore } from "../../core/RootStore";
import { navigationRef } from "../../core/router/navigationRef";
import { globalRouter } from "../../core/router/RouterManager";
import type { RouteParams } from "../../core/router/routeTable";
import WebViewScreen from "./WebViewScreen";

const mockGoBack = jest.fn();
jest.mock("react-native-webview", () => {
  const { useImperativeHandle } = jest.requireActual("react");
  const View = jest.fn(({ ref }) => {
    useImperativeHandle(ref, () => ({ goBack: mockGoBack }));
    return null;
  });
  return { WebView: View };
});

const Stack = createStackNavigator<Record<string, RouteParams | undefined>>();
const Launch = () => null;
const names = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

async function open(params: RouteParams) {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
        <Stack.Screen name="launch" component={Launch} />
        <Stack.Screen name="web" component={WebViewScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => globalRouter.redirect("web", params));
}

const webView = () => jest.mocked(WebView).mock.lastCall?.[0] as unknown as WebViewProps;
const visit = (canGoBack: boolean) =>
  act(async () => webView().onNavigationStateChange?.({ canGoBack } as never));

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ["queueMicrotask"] });
  jest.clearAllMocks();
  installTestHost();
  setGlobalStore(new RootStore());
});
afterEach(() => jest.useRealTimers());

test("the back key leads through the page's own history, then out of the screen", async () => {
  const listen = jest.spyOn(BackHandler, "addEventListener");
  const pressBack = () => act(async () => listen.mock.lastCall?.[1]({} as never));
  const onLeave = jest.fn();
  const subscription = addEventListener("app_launch_action", onLeave);
  await open({ uri: "https://school.test/advert", jumpToHome: "1" });

  await visit(true);
  await pressBack();
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  expect([names(), onLeave.mock.calls.length]).toEqual([["launch", "web"], 0]);

  await visit(false);
  await pressBack();
  expect([names(), onLeave.mock.calls.length]).toEqual([["launch"], 1]);
  subscription.remove();
});

test("courseware can be downloaded", async () => {
  const host = installTestHost();
  const uri = "https://school.test/a.pdf";
  await open({ uri, title: "讲义", datum_id: 7, id: 3, needDownload: true, needMenu: true });
  await fireEvent.press(screen.getByText("下载课件"));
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
  await visit(false);
  expect(screen.getByText("课件已下载")).toBeTruthy();
});

test("only web addresses are opened", async () => {
  await open({ uri: "file:///data/data/school/databases/login" });
  expect(screen.getByText("无法打开该链接")).toBeTruthy();
  expect(WebView).not.toHaveBeenCalled();
});
