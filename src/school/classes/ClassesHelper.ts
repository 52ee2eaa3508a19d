import { schoolNow } from "../../core/dates/timeManager";
import { YesOrNoEnum } from "../common/constants";
import { CourseValidType } from "../course/courseVocabulary";
import { ClassesBuyStatus, ClassesBuyStatusText } from "./classesVocabulary";

interface ClassOnSale {
  has_buy: number;
  /** Places, and those taken. */
  compilation_num: number;
  sales_num: number;
  buy_online_switch: number;
}

export const ClassesHelper = {
  /** Whether a class is over; those that are valid for a number of days don't say when these began. */
  checkValidClass: (validType: number, time: number): boolean =>
    validType === CourseValidType.END_TIME && time < schoolNow(),

  normalBuyStatus(item: ClassOnSale): ClassesBuyStatus {
    if (item.has_buy === 1) return ClassesBuyStatus.GO_STUDY;
    if (item.compilation_num <= item.sales_num) return ClassesBuyStatus.SELL_OUT;
    if (item.buy_online_switch === YesOrNoEnum.NO) return ClassesBuyStatus.GO_USER;
    return ClassesBuyStatus.BUY;
  },

  normalBuyText: (item: ClassOnSale): string =>
    ClassesBuyStatusText[ClassesHelper.normalBuyStatus(item)],
};
