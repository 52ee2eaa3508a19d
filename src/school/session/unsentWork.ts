import { StorageHelper } from "../../core/storage/StorageHelper";
import { globalStore } from "../globalStore";
import { schoolName } from "../sites/schoolKey";

/**
 * The key under which the device keeps what a learner has done and the school doesn't have yet, also after a sign-out.
 * It names the school, to which the work still belongs when the learner has moved to another one.
 */
export const unsentKey = (work: string, learner = globalStore.accountStore.user_id): string =>
  `unsent_${schoolName()}${learner}_${work}`;

/** For an account that is closed. */
export const dropUnsentWork = (): Promise<void> =>
  StorageHelper.deleteAll((key) => key.startsWith(unsentKey("")));
