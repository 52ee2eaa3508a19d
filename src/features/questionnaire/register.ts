import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const questionnaire = {
  routes: {
    questionnaire: { path: "questionnaire", screen: NotBuiltScreen },
    questionnaireSuccess: { path: "questionnaire_success", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
