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

  async load() {
    // Asked for together with the status, which saves a wait, though not every learner sees it.
    const content = DistributeApi.getRecruitContent();
    content.catch(() => undefined);
    const [isOpenApply, result] = await Promise.all([
      DistributeApi.isOpenApply(),
      DistributeApi.getDistributeApplyResult(),
    ]);
    const status = result.status === CLEAR ? SUCCESS : result.status;
    const hasPlan = status === NONE || status === SUCCESS;
    const plan = hasPlan ? await content : undefined;
    return { isOpenApply, status, plan, refuseReason: result.refuse_reason };
  }

  take(application: Awaited<ReturnType<typeof this.load>>): void {
    Object.assign(this, application);
  }

  private async renew(): Promise<void> {
    this.take(await this.load());
  }

  apply = errand(async (here) => {
    const { distributeStore } = globalStore;
    const inviter = distributeStore.parentUid;
    await orRenew(DistributeApi.apply(inviter), this.renew);
    if (distributeStore.parentUid === inviter) distributeStore.parentUid = "";
    await this.renew();
    if (this.status === SUCCESS)
      here(() => globalRouter.replace("distribute", { share_source: this.shareSource }));
  });
}
