/**
 * Names the distribution screens; the keys are also merged into the shared `Texts` interface, so a
 * new entry here is typed there too.
 */
export const texts = {
  distributeCenter: "分销中心",
  distributeRecruit: "招募计划",
  distributeLevel: "分销等级",
  distributeIncome: "我的收益",
  distributeOrder: "我的订单",
  distributeCustom: "累计客户",
  promoteGoods: "推广商品",
  distributeGoods: "分销商品",
  inviteStatis: "累计邀请",
  distributeWithdraw: "提现",
  withdrawAccount: "提现账户",
  alipayAccount: "支付宝账户设置",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
