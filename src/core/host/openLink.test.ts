/*
 * Calls `openLink` on Android and looks at which of three exits it took: the app's router, a page
 * of the host or `Linking`.
 */
import { Linking } from "react-native";
import { globalRouter } from "../router/RouterManager";
import { openLink } from "./openLink";
import { installTestHost } from "./testHost";

test.each([
  ["https://school.test/about", "web"],
  ["https://school.test/handout.PDF?v=1", "preview/detail"],
  ["mqqwpa://im/chat?uin=1", "another app"],
  ["", undefined],
])("on Android the address %p opens in: %p", async (url, place) => {
  const host = installTestHost();
  const push = jest.spyOn(globalRouter, "push").mockReset().mockImplementation();
  const openURL = jest.spyOn(Linking, "openURL").mockReset().mockResolvedValue(undefined);
  openLink(url);
  // The first exit that was used names the place. The empty address uses none, so the chain ends
  // in undefined.
  expect(
    push.mock.lastCall?.[0] ??
      host.callsOf("AppActionModule.toPage")[0]?.[0] ??
      openURL.mock.lastCall?.map(() => "another app")[0],
  ).toBe(place);
});
