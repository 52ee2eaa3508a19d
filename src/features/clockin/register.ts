/*
 * Describes the feature to the app: its texts, and a path, a title and a screen for each route.
 * The keys of `routes` are the names that `routeTo` and `useNextScreens` are called with, so
 * renaming one means changing those calls too. Screens come through dynamic imports, so this table
 * doesn't load their modules itself.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * One title serves all the routes; a screen may show another one in its page.
 */
const title = texts.clockin;

export const clockin = {
  routes: {
    clockin: { path: "clockin", title, screen: lazyScreen(() => import("./list/ClockinScreen")) },
    clockinDetail: {
      path: "clockin_detail",
      title,
      screen: lazyScreen(() => import("./detail/ClockinDetailScreen")),
    },
    clockinStep: {
      path: "clockin_step",
      title,
      screen: lazyScreen(() => import("./steps/ClockinStepScreen")),
    },
    myClockin: {
      path: "my_clockin",
      title,
      screen: lazyScreen(() => import("./list/MyClockinScreen")),
    },
    clockinWithdrawRecord: {
      path: "clockin_withdraw_record",
      title,
      screen: lazyScreen(() => import("./withdraw/ClockinWithdrawRecordScreen")),
    },
    clockinWithdraw: {
      path: "clockin_withdraw",
      title,
      screen: lazyScreen(() => import("./withdraw/ClockinWithdrawScreen")),
    },
    clockinAlipay: {
      path: "clockin_alipay",
      title,
      screen: lazyScreen(() => import("./withdraw/ClockinAlipayScreen")),
    },
  },
  texts,
} satisfies Feature;
