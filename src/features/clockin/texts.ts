export const texts = {
  clockin: "打卡活动",
  clockinPunchNow: "立即打卡",
  clockinJoinNow: "立即参加",
  clockinNotJoin: "未参加",
  clockinFinished: "活动已结束",
  clockinViewDetail: "查看详情",
  clockinWithdrawSuccess: "提现成功",
  clockinWithdrawFail: "提现失败",
  clockinInputAmount: "请输入提现金额",
  clockinWithdrawDest: "提现至",
  clockinAmount: "提现金额",
  clockinWithdraw: "提现",
  clockinWithdrawNow: "立即提现",
  clockinRecords: "打卡记录",
  clockinComplete: "已打卡",
  clockinUnComplete: "未打卡",
  clockinNotBegin: "活动未开始",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
