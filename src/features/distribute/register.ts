import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/** Learners who promote the school's courses and goods, and earn with what they bring. */
export const distribute = {
  routes: {
    distribute: {
      path: "distribute",
      title: texts.distributeCenter,
      screen: lazyScreen(() => import("./centre/DistributeScreen")),
    },
    distributeRecruit: {
      path: "distribute_recruit",
      title: texts.distributeRecruit,
      screen: lazyScreen(() => import("./recruitment/DistributeRecruitScreen")),
    },
    distributeInvitePost: {
      path: "distribute_invite_post",
      title: texts.promoteGoods,
      screen: lazyScreen(() => import("./invitation/DistributeInvitePostScreen")),
    },
    distributeInviteStatis: {
      path: "distribute_invite_statis",
      title: texts.inviteStatis,
      screen: lazyScreen(() => import("./invitation/DistributeInviteStatisScreen")),
    },
    distributeLevel: {
      path: "distribute_level",
      title: texts.distributeLevel,
      screen: lazyScreen(() => import("./levels/DistributeLevelScreen")),
    },
    distributeIncome: {
      path: "distribute_income",
      title: texts.distributeIncome,
      screen: lazyScreen(() => import("./sales/DistributeIncomeScreen")),
    },
    distributeOrder: {
      path: "distribute_order",
      title: texts.distributeOrder,
      screen: lazyScreen(() => import("./sales/DistributeOrderScreen")),
    },
    distributeCustom: {
      path: "distribute_custom",
      title: texts.distributeCustom,
      screen: lazyScreen(() => import("./customers/DistributeCustomScreen")),
    },
    distributeGoods: {
      path: "distribute_goods",
      title: texts.distributeGoods,
      screen: lazyScreen(() => import("./goods/DistributeGoodsScreen")),
    },
    distributeGoodsList: {
      path: "distribute_goods_list",
      title: texts.distributeGoods,
      screen: lazyScreen(() => import("./goods/DistributeGoodsListScreen")),
    },
    distributeWithdraw: {
      path: "distribute_withdraw",
      title: texts.distributeWithdraw,
      screen: lazyScreen(() => import("./withdrawal/DistributeWithdrawScreen")),
    },
    distributePayment: {
      path: "distribute_payment",
      title: "立即提现",
      screen: lazyScreen(() => import("./withdrawal/DistributePaymentScreen")),
    },
    distributePayChoose: {
      path: "distribute_pay_choose",
      title: texts.withdrawAccount,
      screen: lazyScreen(() => import("./withdrawal/DistributePayChooseScreen")),
    },
    distributeAlipay: {
      path: "distribute_alipay",
      title: texts.alipayAccount,
      screen: lazyScreen(() => import("./withdrawal/DistributeAlipayScreen")),
    },
  },
  texts,
} satisfies Feature;
