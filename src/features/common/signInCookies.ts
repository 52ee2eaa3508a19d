import { NativeAction } from "../../core/host/NativeAction";
import { originOf } from "../../core/http/origins";
import { isIOS } from "../../core/platform/platform";
import { SEARCHES } from "../../school/common/searchHistories";
import { LOGIN } from "../../school/common/storageKeys";
import { getBaseH5Url } from "../../school/config/webAddress";
import { globalStore } from "../../school/globalStore";
import { HttpUpdateUrl } from "../../school/sites/HttpUpdateUrl";

/**
 * A script that signs the school's own pages in, with the cookies that the web build reads. It goes into every page
 * that the web view loads, foreign ones too, so it asks the page nothing but its origin, which no page can forge.
 *
 * Whoever signs in or out on such a page stays so as long as the web view is open. The next one begins with the app's
 * learner, and with nothing of another one.
 */
export function signInCookies(): string {
  const token = globalStore.accountStore.getToken();
  const cookies = [
    `ZR-DeviceId=${NativeAction.getDeviceId()}`,
    `ZR-SchoolId=${globalStore.campusStore.getSchoolId()}`,
    `ZR-DeviceType=${isIOS() ? "IOS" : "ANDROID"}`,
    `ZR-Token=${token}`,
  ];
  const own = [HttpUpdateUrl.getNativeBaseUrl(), getBaseH5Url()].map(originOf);
  const isOwn = own
    .filter(Boolean)
    .map((origin) => `location.origin === ${JSON.stringify(origin)}`);
  return `(function () {
    "use strict";
    if (!(${isOwn.join(" || ") || "false"})) return;
    var token = ${JSON.stringify(token)};
    try {
      if (sessionStorage.getItem("ZR-Token") === token) return;
      sessionStorage.setItem("ZR-Token", token);
      if (!String(localStorage.getItem("${LOGIN}")).includes(JSON.stringify(token)))
        Object.keys(localStorage).forEach(function (key) {
          if (/^${LOGIN}|${SEARCHES}/.test(key)) localStorage.removeItem(key);
        });
    } catch (error) {}
    ${JSON.stringify(cookies)}.forEach(function (cookie) { document.cookie = cookie + "; path=/"; });
  })(); true;`;
}
