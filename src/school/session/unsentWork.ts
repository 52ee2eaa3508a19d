import { NativeAction } from "../../core/host/NativeAction";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { globalStore } from "../globalStore";
import { HttpUpdateUrl } from "../sites/HttpUpdateUrl";

/**
 * The key under which the device keeps what a learner has done and the school doesn't have yet, also after a sign-out.
 */
export function unsentKey(work: string, learner = globalStore.accountStore.user_id): string {
  // Another school may know somebody else by the same id.
  const school = NativeAction.isSaasSchool() ? `${HttpUpdateUrl.getNativeBaseUrl()}_` : "";
  return `unsent_${school}${learner}_${work}`;
}

/** For an account that is closed. */
export const dropUnsentWork = (): Promise<void> =>
  StorageHelper.deleteAll((key) => key.startsWith(unsentKey("")));
