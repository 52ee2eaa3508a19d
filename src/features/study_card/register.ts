import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/** Printed cards that bring a course, or something by post. */
export const studyCard = {
  routes: {
    studyCardList: {
      path: "study_card_list",
      title: texts.studyCard,
      screen: lazyScreen(() => import("./StudyCardListScreen")),
    },
    studyCardExchange: {
      path: "study_card_exchange",
      title: texts.studyCardExchange,
      screen: lazyScreen(() => import("./StudyCardExchangeScreen")),
    },
  },
  texts,
} satisfies Feature;
