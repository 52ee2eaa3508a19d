import { installTestHost } from "../core/host/testHost";
import { startHostServices } from "./hostServices";

test("crash reports start before WeChat is registered with its universal link", () => {
  const host = installTestHost({
    "AppActionModule.getWechatShareId": "wx1",
    "AppActionModule.getWechatUniversallink": "https://link.test/",
    "AppActionModule.getBuglyAppId": "crash1",
  });
  startHostServices();
  expect(host.calls.filter(([name]) => /^(CrashReportModule|WeChat)\./.test(name))).toEqual([
    ["CrashReportModule.startWithAppId", "crash1"],
    ["WeChat.registerApp", "wx1", "https://link.test/"],
  ]);
});
