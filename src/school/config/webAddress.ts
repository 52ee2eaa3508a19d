import { NativeAction } from "../../core/host/NativeAction";
import { isWeb } from "../../core/platform/platform";
import { globalStore } from "../globalStore";

/** The school's web address, ending in "/". A school that has set none is found where the app or its API is. */
export function getBaseH5Url(): string {
  const url =
    globalStore.configStore.configs.other_setting?.h5_address ||
    (isWeb() ? window.location.origin : NativeAction.getBaseUrl());
  return url.endsWith("/") ? url : `${url}/`;
}
