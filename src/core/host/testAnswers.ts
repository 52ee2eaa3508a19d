import type { HostModules } from "../platform/hostModules";

/** The modules of a single school's host, with the answers that the app can't do without. All tests use these. */
export const hostAnswers: {
  [Name in keyof HostModules]: Partial<Record<keyof HostModules[Name], unknown>>;
} = {
  AppActionModule: {
    getAppNetworkHost: "http://school.test/",
    getSiteNetworkHost: "http://school.test/",
    isSaasSchool: "0",
    getDeviceId: "test-device",
    getAppName: "网校",
    getVersionName: "1.0.0",
    getVersionCode: "1",
    getWechatShareId: "wechat-app",
    getBuglyAppId: "crash-reports",
    getWechatUniversallink: "http://school.test/app/",
    getPlayDomianAppId: "player",
    getSvlPlaySDKVersion: { replay: "1", on_demand_ui: "1", live_ui: "1" },
    appCompareStatus: "1",
    isWeChatAppInstalled: "1",
    isQQAppInstalled: "1",
    getCacheSize: "1.5M",
    getNativeSafeAreaInsets: { bottom: 0 },
  },
  liveModule: {},
  WeChatModule: {},
  AppShareModule: {},
  AliPayModule: { pay: { resultStatus: "9000" } },
  CrashReportModule: {},
  WeChat: { pay: { errCode: 0 } },
};
