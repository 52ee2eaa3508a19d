import type { Feature } from "../../core/feature";
import { lazyCard, lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

const list = lazyScreen(() => import("./list/TeacherScreen"));

export const teacher = {
  routes: {
    teacher: { path: "teacher", title: "讲师", screen: list },
    teacherDetail: {
      path: "teacher_detail",
      title: "讲师详情",
      screen: lazyScreen(() => import("./detail/TeacherDetailScreen")),
    },
    teacherSearch: {
      path: "teacher_search",
      title: "搜索",
      screen: lazyScreen(() => import("./list/TeacherSearchScreen")),
    },
    consultingCenter: {
      path: "consulting_center",
      title: "咨询中心",
      screen: lazyScreen(() => import("./consult/ConsultingCenterScreen")),
    },
    consultation: {
      path: "consultation",
      title: "发起咨询",
      screen: lazyScreen(() => import("./consult/ConsultationScreen")),
    },
    consultationDetail: {
      path: "consultation_detail",
      title: "咨询详情",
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
