import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const distribute = {
  routes: {
    distribute: { path: "distribute", title: "分销中心", screen: NotBuiltScreen },
    distributeRecruit: {
      path: "distribute_recruit",
      title: "招募计划",
      screen: NotBuiltScreen,
      loginBackRefresh: true,
    },
    distributeInvitePost: {
      path: "distribute_invite_post",
      title: "推广商品",
      screen: NotBuiltScreen,
    },
    distributeInviteStatis: {
      path: "distribute_invite_statis",
      title: "累计邀请",
      screen: NotBuiltScreen,
    },
    distributeLevel: { path: "distribute_level", title: "分销等级", screen: NotBuiltScreen },
    distributeIncome: { path: "distribute_income", title: "我的收益", screen: NotBuiltScreen },
    distributeOrder: { path: "distribute_order", title: "我的订单", screen: NotBuiltScreen },
    distributeCustom: { path: "distribute_custom", title: "累计客户", screen: NotBuiltScreen },
    distributeGoods: { path: "distribute_goods", title: "分销商品", screen: NotBuiltScreen },
    distributeGoodsList: {
      path: "distribute_goods_list",
      title: "分销商品",
      screen: NotBuiltScreen,
    },
    distributeWithdraw: { path: "distribute_withdraw", title: "提现", screen: NotBuiltScreen },
    distributePayment: { path: "distribute_payment", title: "立即提现", screen: NotBuiltScreen },
    distributePayChoose: {
      path: "distribute_pay_choose",
      title: "提现账户",
      screen: NotBuiltScreen,
    },
    distributeAlipay: {
      path: "distribute_alipay",
      title: "支付宝账户设置",
      screen: NotBuiltScreen,
    },
  },
  texts,
} satisfies Feature;
