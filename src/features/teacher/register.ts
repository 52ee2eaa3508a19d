/*
 * Declares what the teacher feature adds to the app: routes, a tab, a card and texts. Screens are
 * given as functions that import them, so registering the feature needs no static import of their
 * code.
 */
import type { Feature } from "../../core/feature";
import { lazyCard, lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * Shared by the route and the tab, so both use the same lazy component.
 */
const list = lazyScreen(() => import("./list/TeacherScreen"));

/**
 * satisfies checks the shape but keeps the exact keys and types of this object, which an
 * annotation as Feature would widen.
 */
export const teacher = {
  routes: {
    teacher: { path: "teacher", title: texts.teacher, screen: list },
    teacherDetail: {
      path: "teacher_detail",
      title: texts.teacherDetail,
      screen: lazyScreen(() => import("./detail/TeacherDetailScreen")),
    },
    teacherSearch: {
      path: "teacher_search",
      title: "搜索",
      screen: lazyScreen(() => import("./list/TeacherSearchScreen")),
    },
    consultingCenter: {
      path: "consulting_center",
      title: texts.consultingCenter,
      screen: lazyScreen(() => import("./consult/ConsultingCenterScreen")),
    },
    consultation: {
      path: "consultation",
      title: texts.initiateConsultation,
      screen: lazyScreen(() => import("./consult/ConsultationScreen")),
    },
    consultationDetail: {
      path: "consultation_detail",
      title: texts.consultationDetail,
      screen: lazyScreen(() => import("./consult/ConsultationDetailScreen")),
    },
  },
  tabs: {
    teacher: { path: "teacher", screen: list },
  },
  cards: {
    teacher_item: lazyCard(() => import("../../ui/cards/TeacherItem")),
  },
  texts,
} satisfies Feature;
