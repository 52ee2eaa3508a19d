/**
 * Holds the page titles of the points feature and merges their keys into the app's Texts.
 */
export const texts = {
  integral: "积分明细",
  integralMall: "积分商城",
  integralEarn: "积分赚取",
  exchangeRecord: "兑换记录",
  integralGoods: "积分商品详情",
  integralRule: "积分规则",
  IntegralCoupon: "会员详情",
} as const;

/**
 * An interface can extend a named type but not a `typeof` expression, hence the alias.
 */
type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
