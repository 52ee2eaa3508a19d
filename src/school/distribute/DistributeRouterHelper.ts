import { errand } from "../../core/errand";
import { routeTo } from "../../core/router/RouterManager";
import { DistributeApi } from "./DistributeApi";
import { DistributeApplyStatusEnum } from "./distributeVocabulary";

const DISTRIBUTORS: number[] = [DistributeApplyStatusEnum.SUCCESS, DistributeApplyStatusEnum.CLEAR];

export const DistributeRouterHelper = {
  /** Opens the distribution centre for a distributor, the recruitment page for everybody else. */
  enter: errand(async (here) => {
    const { status } = await DistributeApi.getDistributeApplyResult(true);
    here(() => {
      if (DISTRIBUTORS.includes(status)) routeTo("distribute", { status });
      else routeTo("distributeRecruit");
    });
  }),
};
