/*
 * Supplies the plain data that `PersonStore` turns into the personal centre: a menu in groups and
 * a row of counters. Each entry carries its own conditions, and the store applies them, dropping
 * whatever `hide` or a `nativeKey` switch rules out before it sorts the rest by group. A press
 * goes back through the store's `itemClick`, which decides by `route` whether to follow a page or
 * do something else. The menu is a function because its conditions are read at call time, while
 * the counters are a constant filtered by `nativeKey` alone.
 */
import { NATIVE_PATH } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import type { PictureKey } from "../../core/pictures/images";
import { isWeb } from "../../core/platform/platform";
import type { RouteParams, TabName } from "../../core/router/routes";
import { globalStore } from "../globalStore";
import { choosesSchool } from "../sites/choosesSchool";

/** The menu and the counters of the personal centre. */

export const GroupKey = { STUDY: 1, WEALTH: 2, OTHER: 3 } as const;
/**
 * The union 1 | 2 | 3, taken from the values above. Without `as const` there it would widen to
 * `number`, and the compiler would accept any group.
 */
export type GroupKey = (typeof GroupKey)[keyof typeof GroupKey];

/**
 * The `Record` over the union makes the compiler demand a name for a group that is added to
 * `GroupKey`.
 */
export const GroupName: Record<GroupKey, string> = { 1: "学习", 2: "财富", 3: "其他" };

export interface PersonEntry {
  /**
   * `PersonStore.itemClick` handles "distribute", the download path and "customerService" itself
   * and gives any other value to the router. A new value that isn't a page therefore needs a case
   * there. `needCheckLogin` also goes by this value: "customerService" and "school" open without a
   * sign-in.
   */
  route: TabName | "customerService" | typeof NATIVE_PATH.DOWNLOAD_PATH;
  /**
   * Reaches the router only in the default case of `itemClick`; the entries handled by name ignore
   * it.
   */
  params?: RouteParams;
  /** The switch of the school's settings that must be on. */
  nativeKey?: string;
}

export interface UserItem extends PersonEntry {
  /**
   * The store shows the groups in the order STUDY, WEALTH, OTHER; within a group the items keep
   * their order in the list below.
   */
  group: GroupKey;
  icon: PictureKey;
  title: string;
  /**
   * Left out, it counts as shown. It is independent of `nativeKey`: an item must pass both tests,
   * so a school's switch can't bring back what is hidden here.
   */
  hide?: boolean;
}

export interface Counter extends PersonEntry {
  /**
   * The place of the figure in the list that `PersonStore.getEntryCount` builds, not the place on
   * the screen. With `switch_oto_module` off the second counter is gone and 本周任务 moves up, yet it
   * must still ask for figure 2.
   */
  index: number;
  /**
   * For the "integral" route the store replaces it, in a copy, when the school has a name of its
   * own for its points.
   */
  name: string;
}

/** The whole menu, built anew at each call, since the host and the school decide what is hidden. */
export function getUserItemList(): UserItem[] {
  // The store's reviewers must see neither coupons nor study cards, but coins in place of money.
  const isInReview = !NativeAction.isAppCompareStatus();
  // For example, the WEALTH group in review comes down to orders and coins; otherwise it has
  // orders, plus coupons and study cards as far as their switches are on. Entries without a
  // `nativeKey`, such as the orders, can't be turned off by a school's switch.
  return [
    {
      group: GroupKey.STUDY,
      title: "我的班级",
      icon: "module_main_ic_myclass",
      route: "myClasses",
      nativeKey: "switch_class_module",
    },
    {
      group: GroupKey.STUDY,
      title: "我的排课",
      icon: "module_main_ic_schedule",
      route: "schedule",
      nativeKey: "switch_contract_schedule",
    },
    {
      group: GroupKey.STUDY,
      title: "我的作业",
      icon: "module_main_ic_homework",
      route: "homework",
      nativeKey: "class_homework_module",
    },
    {
      group: GroupKey.STUDY,
      title: "我的考试",
      icon: "module_main_ic_exam",
      route: "practiseExamMine",
      params: { isPublic: 0, title: "我的考试" },
      nativeKey: "switch_question_module",
    },
    {
      group: GroupKey.STUDY,
      title: "我的电子书",
      icon: "module_main_ebook_icon",
      route: "my_ebook",
      nativeKey: "switch_ebook_module",
    },
    {
      group: GroupKey.WEALTH,
      title: "我的订单",
      icon: "module_main_ic_order",
      route: "orderList",
    },
    {
      group: GroupKey.WEALTH,
      title: "优惠券",
      icon: "module_main_ic_coupon",
      route: "couponList",
      nativeKey: "switch_coupon_module",
      hide: isInReview,
    },
    {
      group: GroupKey.WEALTH,
      title: "学习卡",
      icon: "module_main_ic_study_card",
      route: "studyCardList",
      nativeKey: "switch_study_module",
      hide: isInReview,
    },
    {
      group: GroupKey.WEALTH,
      title: "我的学币",
      icon: "module_main_ic_gold",
      route: "mygold",
      hide: !isInReview,
    },
    {
      group: GroupKey.OTHER,
      title: "我的下载",
      icon: "module_main_ic_download",
      route: NATIVE_PATH.DOWNLOAD_PATH,
      hide: isWeb(),
    },
    {
      group: GroupKey.OTHER,
      title: "我的圈子",
      icon: "module_main_ic_community",
      route: "myCommunity",
      nativeKey: "switch_community_module",
    },
    {
      group: GroupKey.OTHER,
      title: "我的证书",
      icon: "module_main_certificate",
      route: "certificate",
      nativeKey: "switch_cert_module",
    },
    {
      group: GroupKey.OTHER,
      title: "我的打卡",
      icon: "module_main_ic_clockin",
      route: "myClockin",
      nativeKey: "switch_take_module",
    },
    {
      group: GroupKey.OTHER,
      title: "分销中心",
      icon: "module_main_ic_distribution",
      route: "distribute",
      nativeKey: "switch_distribute_module",
    },
    {
      group: GroupKey.OTHER,
      title: "消息中心",
      icon: "module_main_ic_message",
      route: "messageList",
    },
    {
      group: GroupKey.OTHER,
      title: "地址管理",
      icon: "module_main_ic_address",
      route: "addressList",
    },
    {
      group: GroupKey.OTHER,
      title: "在线客服",
      icon: "module_main_ic_service",
      route: "customerService",
      hide: !globalStore.configStore.isShowCustomService(),
    },
    {
      group: GroupKey.OTHER,
      title: "我的咨询",
      icon: "module_main_ic_consult",
      route: "consultingCenter",
      params: { myConsult: 1, title: "我的咨询" },
      nativeKey: "switch_consult_module",
    },
    {
      group: GroupKey.OTHER,
      title: "切换网校",
      icon: "module_main_ic_switch_school",
      route: "school",
      params: { showBack: true },
      hide: !choosesSchool(),
    },
  ];
}

/** The counters across the top. */
export const ENTRANCE: Counter[] = [
  { index: 0, name: "我的课程", route: "study" },
  { index: 1, name: "我的预约", route: "appointmentRecordList", nativeKey: "switch_oto_module" },
  { index: 2, name: "本周任务", route: "studyCalendar" },
  { index: 3, name: "我的积分", route: "integral", nativeKey: "switch_integral_module" },
  { index: 4, name: "我的测评", route: "practise", nativeKey: "switch_question_module" },
];
