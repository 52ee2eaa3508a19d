import type { Id } from "../../core/beans";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { DistributeApi } from "./DistributeApi";

/** Holds the distributor whose link is still to be bound to the learner. */
const PENDING_UID = "distribute_uid";

export class DistributeGlobalStore {
  /** Who invited the learner to become a distributor; sent with the application, then emptied. */
  parentUid = "";

  /** Binds the learner to a distributor; without an id, to the one of an earlier try that failed. */
  async bindDistribute(uid: Id = ""): Promise<void> {
    const distributor = String(uid || ((await StorageHelper.get(PENDING_UID)) ?? ""));
    if (distributor === "") return;
    await StorageHelper.save(PENDING_UID, distributor);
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
