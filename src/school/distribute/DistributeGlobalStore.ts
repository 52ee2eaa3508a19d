import { type Id, readId } from "../../core/beans";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { globalStore } from "../globalStore";
import { DistributeApi } from "./DistributeApi";

/** Holds the distributor whose link is still to be bound to the learner. */
const PENDING_UID = "distribute_uid";
/** Who has followed that link: the id of a learner, or 0 for a visitor, whose link counts for whoever signs in. */
const FOLLOWER = "distribute_follower";

export class DistributeGlobalStore {
  /** Who invited the learner to become a distributor; sent with the application, then emptied. */
  get parentUid(): string {
    return globalStore.learner.inviter;
  }

  set parentUid(inviter: string) {
    globalStore.learner.set({ inviter });
  }

  /**
   * Binds the learner to a distributor; without an id, to the one of an earlier try that failed, or whose link they
   * have followed before they signed in.
   */
  async bindDistribute(uid: Id = ""): Promise<void> {
    const { isLogin, user_id } = globalStore.accountStore;
    const learner = isLogin ? user_id : 0;
    const distributor = String(uid || (await pendingOf(learner)));
    if (distributor === "") return;
    await StorageHelper.save(FOLLOWER, learner);
    await StorageHelper.save(PENDING_UID, distributor);
    // The school would send a visitor to the sign-in, who only wants to see what was recommended. Whoever is signed in
    // to the app around this page has its token.
    if (!globalStore.accountStore.getToken()) return;
    try {
      await DistributeApi.bindDistribute(distributor);
    } catch {
      return; // The id stays stored for the next call.
    }
    // Another link may have been opened meanwhile.
    if ((await StorageHelper.get(PENDING_UID)) === distributor) {
      await StorageHelper.save(PENDING_UID, "");
    }
  }
}

async function pendingOf(learner: Id): Promise<unknown> {
  const follower = readId(await StorageHelper.get(FOLLOWER));
  return [0, learner].includes(follower) ? ((await StorageHelper.get(PENDING_UID)) ?? "") : "";
}
