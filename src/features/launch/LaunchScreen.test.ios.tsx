import { fireEvent, screen } from "@testing-library/react-native";
import { openStores } from "../../school/testStores";
import { openApp, shown, wait } from "../../shell/testApp";

test("the host's splash page stays until the picture of the advert stands", async () => {
  const { host } = openStores();
  await openApp();
  await wait(1000);
  expect(host.callsOf("AppActionModule.nativeLinkToAppPage")).toEqual([]);
  const [picture] = screen.container.queryAll(({ props }) => props.source?.uri?.includes("launch"));
  if (picture) await fireEvent(picture, "load");
  expect(host.callsOf("AppActionModule.nativeLinkToAppPage")).toHaveLength(1);
  await wait(2300);
  expect(shown()).toBe("index");
});
