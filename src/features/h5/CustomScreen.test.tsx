/*
 * Checks where a link inside a custom page leads on a phone. It opens the screen, hands a link
 * message to the web view's `onMessage`, and compares what opened.
 */
import { act } from "@testing-library/react-native";
import { WebView, type WebViewProps } from "react-native-webview";
import { globalRouter } from "../../core/router/RouterManager";
import { getBaseH5Url } from "../../school/config/webAddress";
import { openStores } from "../../school/testStores";
import { openScreen, wait } from "../../shell/testApp";
import { KEY } from "../../ui/html/pageTemplate";

// The mock draws nothing but records its props, through which the test reaches `onMessage`.
jest.mock("react-native-webview", () => ({ WebView: jest.fn(() => null) }));

test.each([
  ["h5/course_detail?id=101", "courseDetail"],
  ["home/person", "person"],
  ["about.html", "preview/detail"],
])("on a phone, a page's link to %s of the school's site opens %s", async (path, place) => {
  const { host } = openStores();
  await openScreen("custom", { id: 2 });
  const page = jest.mocked(WebView).mock.lastCall?.[0] as unknown as WebViewProps;
  const data = JSON.stringify({ type: "link", href: getBaseH5Url() + path, title: "", key: KEY });
  await act(async () => page.onMessage?.({ nativeEvent: { data } } as never));
  await wait(1000);
  const [opened] = host.callsOf("AppActionModule.toPage")[0] ?? [];
  // A call to the native side counts first; without one, the current route's name is compared.
  expect(opened ?? globalRouter.getCurrentRoute()?.name).toBe(place);
});
