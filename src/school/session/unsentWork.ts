import { StorageHelper } from "../../core/storage/StorageHelper";
import { globalStore } from "../globalStore";

/** Where the device keeps what a learner has done and the school doesn't have yet. It outlives a sign-out. */
export const unsentKey = (work: string): string =>
  `unsent_${globalStore.accountStore.user_id}_${work}`;

/** The account is closed. */
export const dropUnsentWork = (): Promise<void> =>
  StorageHelper.deleteAll((key) => key.startsWith(unsentKey("")));
