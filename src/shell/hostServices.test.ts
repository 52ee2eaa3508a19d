import { installTestHost } from "../core/host/testHost";
import { startHostServices } from "./hostServices";

test("WeChat is registered before crash reports start", () => {
  const host = installTestHost({
    "AppActionModule.getWechatShareId": "wx1",
    "AppActionModule.getBuglyAppId": "crash1",
  });
  startHostServices();
  expect(host.calls.filter(([name]) => !name.startsWith("AppActionModule"))).toEqual([
    ["WeChat.registerApp", "wx1"],
    ["CrashReportModule.startWithAppId", "crash1"],
  ]);
});
