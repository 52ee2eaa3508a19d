import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const studyCard = {
  routes: {
    studyCardList: { path: "study_card_list", title: "学习卡", screen: NotBuiltScreen },
    studyCardExchange: { path: "study_card_exchange", title: "学习卡兑换", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
