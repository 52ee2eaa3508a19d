export const texts = {
  pay: "支付",
  commitPay: "提交支付",
  confirmPay: "确定支付",
  noUse: "暂不可用",
  pleaseSelect: "请选择",
  noneUse: "无可用",
  openSuccess: "购买成功",
  confirmOrder: "确认订单",
  paySuccess: "支付成功",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
