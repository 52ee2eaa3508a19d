/*
 * Checks that on iOS the host is asked to drop its splash page when the advert has loaded, and not
 * before. Picture and film run through the same steps and differ only in how their loading is
 * imitated.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { WebView, type WebViewProps } from "react-native-webview";
import { openStores } from "../../school/testStores";
import { openApp, shown, wait } from "../../shell/testApp";

// The mock draws nothing but records its props, from which the film case takes the message
// handler.
jest.mock("react-native-webview", () => ({ WebView: jest.fn(() => null) }));

test.each([
  [
    "picture",
    1,
    async () => {
      const [picture] = screen.container.queryAll(({ props }) =>
        props.source?.uri?.includes("launch"),
      );
      if (picture) await fireEvent(picture, "load");
    },
  ],
  [
    "film",
    2,
    async () => {
      // The last call holds the props of the latest render.
      const film = jest.mocked(WebView).mock.lastCall?.[0] as WebViewProps | undefined;
      const data = JSON.stringify({ event: "load", value: 20 });
      await act(async () => film?.onMessage?.({ nativeEvent: { data } } as never));
    },
  ],
])("the host's splash page stays until the %s of the advert stands", async (_, up_type, load) => {
  const { host, school } = openStores();
  await school.change({ adverts: { 1: { up_type } } });
  await openApp();
  await wait(1000);
  expect(host.callsOf("AppActionModule.nativeLinkToAppPage")).toEqual([]);
  await load();
  expect(host.callsOf("AppActionModule.nativeLinkToAppPage")).toHaveLength(1);
  // One of the 3 seconds has passed, and loading begins the current one anew: 2 × 1000 + 200 ms
  // make 2200, just inside this wait.
  await wait(2300);
  expect(shown()).toBe("index");
});
