import { NativeAction } from "../../core/host/NativeAction";
import { isWeb } from "../../core/platform/platform";
import { globalStore } from "../globalStore";
import { HttpUpdateUrl } from "../sites/HttpUpdateUrl";

/** The school's web address, ending in "/". A school that has set none is found where the app or its API is. */
export function getBaseH5Url(): string {
  const url =
    globalStore.configStore.configs.other_setting?.h5_address ||
    (isWeb() ? window.location.origin : HttpUpdateUrl.baseH5Url || NativeAction.getBaseUrl());
  return url.endsWith("/") ? url : `${url}/`;
}
