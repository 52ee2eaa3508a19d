import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const clockin = {
  routes: {
    clockin: { path: "clockin", title: "打卡活动", screen: NotBuiltScreen },
    clockinDetail: { path: "clockin_detail", title: "打卡活动", screen: NotBuiltScreen },
    clockinStep: { path: "clockin_step", title: "打卡活动", screen: NotBuiltScreen },
    myClockin: { path: "my_clockin", title: "打卡活动", screen: NotBuiltScreen },
    clockinWithdrawRecord: {
      path: "clockin_withdraw_record",
      title: "打卡活动",
      screen: NotBuiltScreen,
    },
    clockinWithdraw: { path: "clockin_withdraw", title: "打卡活动", screen: NotBuiltScreen },
    clockinAlipay: { path: "clockin_alipay", title: "打卡活动", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
