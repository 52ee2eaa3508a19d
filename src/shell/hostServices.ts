import { pushMessages } from "../core/host/pushMessages";
import { hostModules } from "../core/platform/hostModules";
import { isIOS } from "../core/platform/platform";

/** What runs beside the app from its start on. WeChat and crash reports go in the order that each platform needs. */
export function startHostServices(): void {
  const { AppActionModule, CrashReportModule, WeChat } = hostModules;
  const startCrashReports = () => CrashReportModule.startWithAppId(AppActionModule.getBuglyAppId());
  if (isIOS()) {
    startCrashReports();
    WeChat.registerApp(
      AppActionModule.getWechatShareId(),
      AppActionModule.getWechatUniversallink(),
    );
  } else {
    WeChat.registerApp(AppActionModule.getWechatShareId());
    startCrashReports();
  }
  pushMessages.listen();
}
