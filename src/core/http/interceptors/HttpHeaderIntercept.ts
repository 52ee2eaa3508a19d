import { Platform } from "react-native";
import { NativeAction } from "../../host/NativeAction";
import type { Interceptor } from "../HttpClient";
import { httpHooks } from "../httpHooks";

const DEVICE_TYPES: Record<string, string> = {
  web: "H5",
  android: "ANDROID",
  ios: "IOS",
  windows: "PC",
  macos: "IOS",
};

/** Completes the address and says who asks. */
export const HttpHeaderIntercept: Interceptor = {
  async intercept(chain) {
    const request = chain.request();
    const { init, extra } = request;
    const isRelative = !request.input.startsWith("http");
    if (isRelative) {
      request.input = httpHooks.baseUrl() + request.input.replace(/^\/+/, "");
    }
    init.headers = {
      ...init.headers,
      DeviceType: extra.deviceType || DEVICE_TYPES[Platform.OS] || "",
      "Access-Control-Expose-Headers": "date",
      "Access-Control-Allow-Origin": "*",
      // The platform adds the type of a form, with its boundary.
      ...(init.body instanceof FormData ? {} : { "Content-Type": "application/json" }),
      ...(isRelative || isOwnHost(request.input) ? learnerHeaders(extra.token) : {}),
    };
    return chain.proceed(request);
  },
};

/** The token opens the learner's account, so no other host may see it: not even the storage that takes uploads. */
function learnerHeaders(ownToken?: string): Record<string, string> {
  const token = ownToken || httpHooks.token();
  return {
    schoolid: String(httpHooks.schoolId()),
    ...(token ? { Authorization: `Bearer ${token}` } : {}),
  };
}

function isOwnHost(address: string): boolean {
  const host = hostOf(address);
  const own = [httpHooks.baseUrl(), NativeAction.getAppSwitchSchool()];
  return host !== "" && own.some((url) => hostOf(url) === host);
}

function hostOf(address: string): string {
  try {
    return new URL(address).host;
  } catch {
    return "";
  }
}
