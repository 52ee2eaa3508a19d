import { StorageHelper } from "../../core/storage/StorageHelper";
import { globalStore } from "../globalStore";

/**
 * The key under which the device keeps what a learner has done and the school doesn't have yet, also after a sign-out.
 */
export const unsentKey = (work: string): string =>
  `unsent_${globalStore.accountStore.user_id}_${work}`;

/** For an account that is closed. */
export const dropUnsentWork = (): Promise<void> =>
  StorageHelper.deleteAll((key) => key.startsWith(unsentKey("")));
