import { NativeAction } from "../core/host/NativeAction";
import { pushMessages } from "../core/host/pushMessages";
import { hostModules } from "../core/platform/hostModules";
import { isIOS } from "../core/platform/platform";

/** Starts what the host runs beside the app. Each platform needs its own order of WeChat and crash reports. */
export function startHostServices(): void {
  const services = isIOS()
    ? [startCrashReports, registerWeChat]
    : [registerWeChat, startCrashReports];
  for (const start of [...services, pushMessages.listen]) attempt(start);
}

/** Tells the host that the first screen is there. */
export const tellHostOfApp = (): void => attempt(NativeAction.appHavePreloaded);

/** A host that has no such module, or another form of it, runs the app all the same. */
function attempt(call: () => void): void {
  try {
    call();
  } catch (fault) {
    console.warn(fault);
  }
}

function startCrashReports(): void {
  const { AppActionModule, CrashReportModule } = hostModules;
  CrashReportModule.startWithAppId(AppActionModule.getBuglyAppId());
}

function registerWeChat(): void {
  const { AppActionModule, WeChat } = hostModules;
  const appId = AppActionModule.getWechatShareId();
  if (isIOS()) WeChat.registerApp(appId, AppActionModule.getWechatUniversallink());
  else WeChat.registerApp(appId);
}
