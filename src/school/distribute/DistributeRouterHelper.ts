import { globalRouter } from "../../core/router/RouterManager";
import { DistributeApi } from "./DistributeApi";
import { DistributeApplyStatusEnum } from "./distributeVocabulary";

const DISTRIBUTORS: number[] = [DistributeApplyStatusEnum.SUCCESS, DistributeApplyStatusEnum.CLEAR];

export const DistributeRouterHelper = {
  /** Opens the distribution centre for a distributor, the recruitment page for everybody else. */
  async enter(): Promise<void> {
    const { status } = await DistributeApi.getDistributeApplyResult(true);
    if (DISTRIBUTORS.includes(status)) globalRouter.push("distribute", { status });
    else globalRouter.push("distributeRecruit");
  },
};
