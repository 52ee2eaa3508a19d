/*
 * Completes a relative address with the base URL and adds the school, the device type and, for
 * relative or own addresses, the bearer token, before the request goes on down the chain. The
 * request is changed in place, so code that holds the same object sees the full address and
 * headers.
 */
import { Platform } from "react-native";
import { NativeAction } from "../../host/NativeAction";
import type { Interceptor } from "../HttpClient";
import { httpHooks } from "../httpHooks";
import { isOwnOrigin } from "../origins";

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
      // The base ends in "/", so leading slashes are dropped: "/api/app/login" is joined as
      // "api/app/login".
      request.input = httpHooks.baseUrl() + request.input.replace(/^\/+/, "");
    }
    init.headers = {
      ...init.headers,
      schoolid: String(extra.schoolId ?? httpHooks.schoolId()),
      DeviceType: extra.deviceType || DEVICE_TYPES[Platform.OS] || "",
      "Access-Control-Expose-Headers": "date",
      "Access-Control-Allow-Origin": "*",
      // The platform adds the type of a form, with its boundary.
      ...(init.body instanceof FormData ? {} : { "Content-Type": "application/json" }),
      ...(isRelative ||
      isOwnOrigin(request.input, [httpHooks.baseUrl(), NativeAction.getAppSwitchSchool()])
        ? authorization(extra.token)
        : {}),
    };
    return chain.proceed(request);
  },
};

function authorization(ownToken?: string): { Authorization?: string } {
  // The call's own token wins over the session's. Without either the key is left out, and
  // `isQuiet` takes a request without it for a visitor's.
  const token = ownToken || httpHooks.token();
  return token ? { Authorization: `Bearer ${token}` } : {};
}
