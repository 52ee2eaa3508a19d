import { runInAction } from "mobx";
import { errand } from "../../../core/errand";
import { orRenew } from "../../../core/http/lost/lostAnswers";
import { makeStore } from "../../../core/makeStore";
import { globalRouter } from "../../../core/router/RouterManager";
import type { Received } from "../../../core/router/routes";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import type { DistributeRecruitPlanBean } from "../../../school/distribute/distributeBeans";
import { DistributeApplyStatusEnum } from "../../../school/distribute/distributeVocabulary";
import { globalStore } from "../../../school/globalStore";

const { NONE, SUCCESS, CLEAR } = DistributeApplyStatusEnum;

/** The school's plan for distributors, and where the learner's application stands. */
export class DistributeRecruitStore {
  /** None while an application waits for an answer or has been refused. */
  plan: DistributeRecruitPlanBean | undefined;
  /** A `DistributeApplyStatusEnum`; a distributor whom the school has removed sees what the others see. */
  status: number = NONE;
  refuseReason = "";
  isOpenApply = false;
  private readonly shareSource: Received<"distributeRecruit">["share_source"];

  constructor({ distribute_uid, share_source }: Received<"distributeRecruit">) {
    if (distribute_uid) globalStore.distributeStore.parentUid = String(distribute_uid);
    this.shareSource = share_source;
    makeStore(this);
  }

  async load(): Promise<void> {
    const [isOpenApply] = await Promise.all([DistributeApi.isOpenApply(), this.loadStatus()]);
    runInAction(() => {
      this.isOpenApply = isOpenApply;
    });
  }

  private async loadStatus(): Promise<void> {
    // Asked for together with the status, which saves a wait, though not every learner sees it.
    const content = DistributeApi.getRecruitContent();
    content.catch(() => undefined);
    const { status, refuse_reason } = await DistributeApi.getDistributeApplyResult();
    const shown = status === CLEAR ? SUCCESS : status;
    const hasPlan = shown === NONE || shown === SUCCESS;
    const plan = hasPlan ? await content : undefined;
    runInAction(() => {
      this.status = shown;
      this.plan = plan;
      this.refuseReason = refuse_reason;
    });
  }

  apply = errand(async (here) => {
    const { distributeStore } = globalStore;
    const inviter = distributeStore.parentUid;
    await orRenew(DistributeApi.apply(inviter), this.loadStatus);
    if (distributeStore.parentUid === inviter) distributeStore.parentUid = "";
    await this.loadStatus();
    if (this.status === SUCCESS)
      here(() => globalRouter.replace("distribute", { share_source: this.shareSource }));
  });
}
