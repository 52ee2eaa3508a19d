/*
 * Declares the schedule feature: four routes, each with its path, title and screen, plus the
 * feature's texts. The screens sit behind dynamic imports, so this module does not pull them in
 * statically.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * `satisfies` checks the shape against Feature but keeps the exact route names in the type.
 */
export const schedule = {
  routes: {
    schedule: {
      path: "/schedule",
      title: texts.schedule,
      screen: lazyScreen(() => import("./lessons/ScheduleScreen")),
    },
    scheduleComment: {
      path: "/schedule_comment",
      title: texts.scheduleComment,
      screen: lazyScreen(() => import("./ScheduleCommentScreen")),
    },
    scheduleCommunicate: {
      path: "/schedule_communicate",
      title: "沟通记录",
      screen: lazyScreen(() => import("./communicate/ScheduleCommunicateScreen")),
    },
    contractOutline: {
      path: "/contract_outline",
      title: texts.contractOutline,
      screen: lazyScreen(() => import("./packages/ContractOutlineScreen")),
    },
  },
  texts,
} satisfies Feature;
