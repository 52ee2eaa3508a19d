import type { Id } from "../../core/beans";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { isWeb } from "../../core/platform/platform";
import { getCookieHeader, postHostPageMessage } from "../../core/platform/webEnvironment";
import { globalRouter } from "../../core/router/RouterManager";
import type { RouteName, RouteParams } from "../../core/router/routes";
import { saveData } from "../../core/storage/StorageHelper";
import { checkEmpty } from "../../core/text/checkEmpty";
import { COURSE_LIST_KEY, COURSEDETAILKEY } from "../course/courseVocabulary";
import { EXAM_REPORT_KEY } from "../exam/examVocabulary";
import { globalStore } from "../globalStore";
import { contractAlert } from "../order/contractAlert";
import { OrderTypeEnum, ShopTypeEnum } from "../order/orderVocabulary";
import { coursePaid, LESSON_LIST_KEY } from "../study/studyVocabulary";
import { PAY_END_EVENT } from "./payEvents";

/** What is known of a bought thing; a page around the web build hears all of it. */
export interface Bought extends RouteParams {
  shop_id?: Id;
  order_id?: Id;
}

/** Where a bought thing is used; what isn't named here is studied. */
function placeOf(type: number, id: Id | undefined): [RouteName, RouteParams?] {
  switch (type) {
    case ShopTypeEnum.OTO_CLASS:
      return ["appointmentRecordList"];
    case ShopTypeEnum.VIP:
    case ShopTypeEnum.PAPER_PACKAGE:
      return ["openSuccess", { type }];
    case ShopTypeEnum.GOODS:
      return ["orderList", { order_type: OrderTypeEnum.GOODS }];
    case ShopTypeEnum.EBOOK:
      return ["orderList", { order_type: OrderTypeEnum.EBOOK }];
    case ShopTypeEnum.PERIODS_PACKAGE:
      return ["schedule"];
    case ShopTypeEnum.CLOCK_IN:
      return ["clockinDetail", { id }];
    case ShopTypeEnum.CLASSES:
      return ["paySuccess", { type, id }];
    case ShopTypeEnum.EXAM:
      return ["practiseExamDetail", { type, id }];
    case ShopTypeEnum.LESSON:
      return ["lessonDetail", { type, id }];
    default:
      return ["study"];
  }
}

/** Whether a bought thing is used on a page of its own, which needs its id. */
export const hasOwnPage = (type: number): boolean => "id" in (placeOf(type, undefined)[1] ?? {});

/** Tells the app around this page, if there is one. */
export function tellPageHost(message: object): void {
  if (isWeb() && getCookieHeader().token) postHostPageMessage(message);
}

/** Notes in the browser that something was paid. */
export const rememberPaid = () => void (isWeb() && saveData("user_payed", "1"));

/**
 * Ends a purchase: leads from the last page of the checkout to where the bought thing is used, and tells everybody.
 * `type` is a `ShopTypeEnum` value.
 */
export function toOrder(type: number | undefined, bought: Bought): void {
  const { shop_id, order_id } = bought;
  const [route, params] = placeOf(type ?? ShopTypeEnum.NONE, shop_id);
  tellPageHost({ type, ...bought });
  rememberPaid();

  const isLesson = type === ShopTypeEnum.LESSON;
  openPlace(route, params, isLesson);
  if (isLesson) {
    sendEvent(LESSON_LIST_KEY, true);
    sendEvent(EXAM_REPORT_KEY, true);
  }
  const isClass = type === ShopTypeEnum.CLASSES;
  if (route === "study" && mayHavePoster()) coursePaid.send(undefined);
  if (order_id && (route === "study" || isClass))
    contractAlert.send({
      order_id,
      orderType: isClass ? OrderTypeEnum.CLASSES : OrderTypeEnum.COURSE,
    });
  tellBought(type, order_id);
}

/**
 * Whether the study page may still show the school's poster for this purchase: its switch is on, or not known yet. With
 * the switch off the purchase mustn't wait there, or the poster would appear as soon as the school switches it on.
 */
function mayHavePoster(): boolean {
  const { configStore } = globalStore;
  return configStore.isShowMpSwitch() || checkEmpty(configStore.configs);
}

/** Everything that shows what the learner has loads again. */
export function tellBought(type: number | undefined, order_id: Id | undefined): void {
  const { personStore } = globalStore;
  const [route] = placeOf(type ?? ShopTypeEnum.NONE, undefined);
  if (type === ShopTypeEnum.VIP) personStore.getVipInfo();
  else if (route === "study" || route === "appointmentRecordList") personStore.getPersonInfo();
  sendEvent(COURSEDETAILKEY);
  sendEvent(COURSE_LIST_KEY);
  sendEvent(PAY_END_EVENT, { id: order_id });
}

/** The page that sold a thing may be the one where it is used. It then opens anew, and stands there once. */
function openPlace(route: RouteName, params: RouteParams | undefined, isLesson: boolean): void {
  const isBelow = params?.id !== undefined && globalRouter.covers(route, params);
  const opensAnew = isLesson || isBelow;
  if (!isWeb()) {
    globalRouter.pop(opensAnew ? 2 : 1);
    globalRouter.follow(route, params, "redirect");
  } else if (isBelow && !globalRouter.canGoBack()) {
    // After a payment on another site only the browser still has that page, and loads it anew.
    globalRouter.goBack();
  } else {
    if (opensAnew && globalRouter.canGoBack()) globalRouter.pop();
    globalRouter.follow(route, params, "replace");
  }
}
