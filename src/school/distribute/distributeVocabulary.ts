/** The words of affiliate distribution: learners who promote the school's items for a commission. */

/** Where a learner's application stands. CLEAR is a distributor whom the school has removed. */
export const DistributeApplyStatusEnum = {
  NONE: 0,
  WAIT: 1,
  SUCCESS: 2,
  REJECT: 3,
  CLEAR: 4,
} as const;
export type DistributeApplyStatusEnum =
  (typeof DistributeApplyStatusEnum)[keyof typeof DistributeApplyStatusEnum];

/** The kind of a promoted item. NONE shares its number with PERIOD: the server expects 3 for an invitation. */
export const ShareGoodsTypeEnum = {
  COURSE: 0,
  GOODS: 1,
  CLASS: 2,
  PERIOD: 3,
  PACKAGE: 4,
  NONE: 3,
} as const;
export type ShareGoodsTypeEnum = (typeof ShareGoodsTypeEnum)[keyof typeof ShareGoodsTypeEnum];

/** What a poster is for. */
export const InviteSourceEnum = { INVITE_FRIEND: 0, PROMOTE_GOODS: 1 } as const;
export type InviteSourceEnum = (typeof InviteSourceEnum)[keyof typeof InviteSourceEnum];

/** A fixed amount in fen, or a percentage of the price. */
export const CommissionTypeEnum = { COMMISSION: 0, COMMISSION_RATE: 1 } as const;
export type CommissionTypeEnum = (typeof CommissionTypeEnum)[keyof typeof CommissionTypeEnum];

/** The periods of the income page. */
export const DistributeDateTypeEnum = {
  TODAY: "today",
  YESTERDAY: "yesterday",
  MONTH: "month",
  LAST_MONTH: "lastMonth",
} as const;
export type DistributeDateTypeEnum =
  (typeof DistributeDateTypeEnum)[keyof typeof DistributeDateTypeEnum];

/** The learner's own promotion orders, or those of the distributors whom the learner invited. */
export const DistributeOrderTypeEnum = { DISTRIBUTE: "distribute", INVITE: "invite" } as const;
export type DistributeOrderTypeEnum =
  (typeof DistributeOrderTypeEnum)[keyof typeof DistributeOrderTypeEnum];

export const DistributeOrderStatusEnum = {
  ALL: "all",
  PAID: "paid",
  UNPAID: "unpaid",
  COMPLETED: "completed",
  CLOSED: "closed",
} as const;
export type DistributeOrderStatusEnum =
  (typeof DistributeOrderStatusEnum)[keyof typeof DistributeOrderStatusEnum];

/** Whether a customer is still bound to the distributor. */
export const DistributeCustomerStatusEnum = { BIND: 1, UNBIND: 2 } as const;
export type DistributeCustomerStatusEnum =
  (typeof DistributeCustomerStatusEnum)[keyof typeof DistributeCustomerStatusEnum];

/** What can be done with a withdrawal account. */
export const DistributeOptionKeyEnum = {
  DEFAULT: "default",
  CHECK: "check",
  DELETE: "delete",
  CANCEL: "cancel",
} as const;
export type DistributeOptionKeyEnum =
  (typeof DistributeOptionKeyEnum)[keyof typeof DistributeOptionKeyEnum];

export const DistributeOptionKeyDict: Record<DistributeOptionKeyEnum, string> = {
  default: "设置为默认账户",
  check: "使用支付宝",
  delete: "删除支付宝",
  cancel: "取消",
};

/** A withdrawal account was added or deleted, or is the default now. */
export const DistributePaymentRefresh = "distributePaymentRefresh";
/** Money was asked for, and the balance is another one; data true. */
export const DistributeWithdrawalSuccess = "distributeWithdrawalSuccess";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [DistributePaymentRefresh]: undefined;
    [DistributeWithdrawalSuccess]: true;
  }
}
