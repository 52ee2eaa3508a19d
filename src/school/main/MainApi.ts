import { type Id, isRecord, listOf, type PlainRecord, plainToClass } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { NoAnswer } from "../../core/http/NoAnswer";
import { path } from "../../core/http/path";
import { checkEmpty } from "../../core/text/checkEmpty";
import { CouponBean } from "../coupon/CouponBean";
import {
  BannerBean,
  HomeCountDownReply,
  HomeFloorBean,
  HomeWorkNumberBean,
  IntegralBean,
  MessageKindBean,
  NavBean,
  SignBean,
  UserCenterBean,
  WeChatBean,
} from "./mainBeans";
import { TabWrapperBean } from "./mainVocabulary";

export const getCoupons = async (address: string) => listOf(CouponBean, await Http.get(address));

/** The home page and the personal centre. */
export const MainApi = {
  /** Rejects what can't be a tab bar, so that the learner can try again. */
  getBottomNav: async () => {
    const tabs = await Http.get("api/app/nav/bottom");
    if (!isRecord(tabs) || !Array.isArray(tabs.index)) throw new NoAnswer("No list of tabs");
    return plainToClass(TabWrapperBean, tabs);
  },

  appRecord: (record: PlainRecord) => Http.postToReport("api/app/record", record),

  getNav: async () => listOf(NavBean, await Http.get("api/app/nav")),

  getWeChatList: async () => listOf(WeChatBean, await Http.get("api/app/weChat/weChatList")),

  /** Switches the reminders of lessons: "1" or "0". */
  setMsgNotice: (is_msg_notice: string) => Http.getToChange("api/app/msgNotice", { is_msg_notice }),

  getHomeCountDown: async () =>
    plainToClass(HomeCountDownReply, await Http.get("api/app/config/down_setting")),

  /** Rejects what can't be a home page, so that the learner can try again. */
  getAppIndex: async () => {
    const floors = await Http.get("api/app/recommend/appIndex");
    if (!checkEmpty(floors) && !Array.isArray(floors)) throw new NoAnswer("No list of floors");
    return listOf(HomeFloorBean, floors);
  },

  getUserCenterInfo: async () =>
    plainToClass(UserCenterBean, await Http.get("api/app/getUCenterInfo")),

  getSignAndIntegral: async () =>
    plainToClass(SignBean, await Http.get("api/app/user/integral/isSign")),

  getIntegral: async () => plainToClass(IntegralBean, await Http.get("api/app/user/integral")),

  getHomeWorkNumber: async () =>
    plainToClass(HomeWorkNumberBean, await Http.get("api/app/user/homework/listNum")),

  getUnReadMsgList: async () =>
    listOf(MessageKindBean, await Http.postToRead("api/app/message/classifyMessage")),

  /** The banners of the home page (1) or of the exams (2). */
  getBanner: async (type = 1) => listOf(BannerBean, await Http.get("api/app/banner", { type })),

  /** Coupons that a new learner has been given. */
  getNewUserCoupon: () => getCoupons("api/app/newUserCoupon"),
  getOrderCoupon: (orderId: Id) => getCoupons(path`api/app/orderCoupon/${orderId}`),
};
