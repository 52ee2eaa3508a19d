/**
 * Holds the payment texts and adds their keys to the dictionary's type.
 */
export const texts = {
  pay: "支付",
  noneUse: "无可用",
  openSuccess: "购买成功",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
