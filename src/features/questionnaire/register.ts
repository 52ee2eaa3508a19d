/*
 * Describes the feature to the app: two routes with their paths and screens, and its texts.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * The dynamic imports sit inside functions, so loading this module doesn't load the screens.
 * `satisfies` checks the shape but keeps the precise types of the routes.
 */
export const questionnaire = {
  routes: {
    questionnaire: {
      path: "questionnaire",
      screen: lazyScreen(() => import("./QuestionnaireScreen")),
    },
    questionnaireSuccess: {
      path: "questionnaire_success",
      screen: lazyScreen(() => import("./QuestionnaireSuccessScreen")),
    },
  },
  texts,
} satisfies Feature;
