/**
 * Holds the Chinese labels of the clock-in screens and merges their keys into the dictionary's
 * `Texts` type.
 */
export const texts = {
  clockin: "打卡活动",
  clockinPunchNow: "立即打卡",
  clockinWithdrawSuccess: "提现成功",
  clockinWithdrawFail: "提现失败",
  clockinInputAmount: "请输入提现金额",
  clockinWithdrawDest: "提现至",
  clockinAmount: "提现金额",
  clockinWithdraw: "提现",
  clockinRecords: "打卡记录",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
