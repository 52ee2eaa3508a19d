import { NativeAction } from "../../core/host/NativeAction";
import { originOf } from "../../core/http/origins";
import { isIOS } from "../../core/platform/platform";
import { getBaseH5Url } from "../../school/config/webAddress";
import { globalStore } from "../../school/globalStore";
import { HttpUpdateUrl } from "../../school/sites/HttpUpdateUrl";

/**
 * A script that signs the school's own pages in, with the cookies that the web build reads. It goes into every page
 * that the web view loads, foreign ones too, so it asks the page nothing but its origin, which no page can forge.
 */
export function signInCookies(): string {
  const cookies = [
    `ZR-DeviceId=${NativeAction.getDeviceId()}`,
    `ZR-SchoolId=${globalStore.campusStore.getSchoolId()}`,
    `ZR-DeviceType=${isIOS() ? "IOS" : "ANDROID"}`,
    `ZR-Token=${globalStore.accountStore.getToken()}`,
  ];
  const own = [HttpUpdateUrl.getNativeBaseUrl(), getBaseH5Url()].map(originOf);
  const isOwn = own
    .filter(Boolean)
    .map((origin) => `location.origin === ${JSON.stringify(origin)}`);
  const write = cookies.map(
    (cookie) => `document.cookie = ${JSON.stringify(`${cookie}; path=/`)};`,
  );
  return `(function () { "use strict"; if (${isOwn.join(" || ") || "false"}) { ${write.join(" ")} } })(); true;`;
}
