import { YesOrNoEnum } from "../common/constants";
import { ClassesBuyStatus, ClassesBuyStatusText } from "./classesVocabulary";

interface ClassOnSale {
  has_buy: number;
  /** Places, and those taken. */
  compilation_num: number;
  sales_num: number;
  buy_online_switch: number;
}

/** Until a day; classes that are valid for a number of days don't say when those began. */
const UNTIL = 2;

export const ClassesHelper = {
  /** Whether a class is over; the time is in Unix seconds. */
  checkValidClass: (validType: number, time: number | string): boolean =>
    validType === UNTIL && Number(time) < Date.now() / 1000,

  normalBuyStatus(item: ClassOnSale): ClassesBuyStatus {
    if (item.has_buy === 1) return ClassesBuyStatus.GO_STUDY;
    if (item.compilation_num <= item.sales_num) return ClassesBuyStatus.SELL_OUT;
    if (item.buy_online_switch === YesOrNoEnum.NO) return ClassesBuyStatus.GO_USER;
    return ClassesBuyStatus.BUY;
  },

  normalBuyText: (item: ClassOnSale): string =>
    ClassesBuyStatusText[ClassesHelper.normalBuyStatus(item)],
};
