/**
 * Holds the coupon feature's texts and adds their keys to the shared dictionary type.
 */
export const texts = {
  coupon: "优惠券",
  couponGoods: "优惠券商品",
  topCoupon: "精选好券",
  getCoupon: "领取优惠券",
  couponUseRules: "使用协议",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
