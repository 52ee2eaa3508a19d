import type { Id } from "../../../core/beans";
import { YesOrNoExEnum } from "../../../school/common/constants";
import type { DistributeWithdrawAccountItemBean } from "../../../school/distribute/distributeBeans";

type Account = DistributeWithdrawAccountItemBean;

/**
 * The account that gets the money: the one chosen since the app was started, else the default one.
 * If the chosen one has been deleted there is none: money never goes to an account that the learner hasn't chosen.
 */
export function chosenAccount(accounts: readonly Account[], chosenId: Id): Account | undefined {
  if (chosenId) return accounts.find(({ id }) => id === chosenId);
  return accounts.find(({ is_default }) => is_default === YesOrNoExEnum.YES);
}

export const accountName = ({ incarnate_account }: Account): string =>
  `支付宝账号(${incarnate_account.slice(-4)})`;
