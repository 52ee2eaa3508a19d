import type { Feature } from "../../core/feature";
import { lazyCard } from "../../ui/page/lazyScreen";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const teacher = {
  routes: {
    teacher: { path: "teacher", title: "讲师", screen: NotBuiltScreen },
    teacherDetail: { path: "teacher_detail", title: "讲师详情", screen: NotBuiltScreen },
    teacherSearch: { path: "teacher_search", title: "搜索", screen: NotBuiltScreen },
    consultingCenter: { path: "consulting_center", title: "咨询中心", screen: NotBuiltScreen },
    consultation: { path: "consultation", title: "发起咨询", screen: NotBuiltScreen },
    consultationDetail: { path: "consultation_detail", title: "咨询详情", screen: NotBuiltScreen },
  },
  tabs: {
    teacher: { path: "teacher", screen: NotBuiltScreen },
  },
  cards: {
    teacher_item: lazyCard(() => import("../../ui/cards/TeacherItem")),
  },
  texts,
} satisfies Feature;
