/*
 * Declares the pages of the class feature for the router, with the path, title and screen of each.
 * The keys are the names that `routeTo` and `redirect` use, and they match those added to
 * `Routes`, so a changed key has to change in both. Each screen is imported inside a function, so
 * its code isn't loaded along with this table.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * `satisfies` checks the shape but keeps the exact keys and texts in the type.
 */
export const myclasses = {
  routes: {
    myClasses: {
      path: "my_classes",
      title: texts.myClasses,
      screen: lazyScreen(() => import("./MyClassesScreen")),
    },
    myClassDetail: {
      path: "my_classes_detail",
      title: texts.classDetail,
      screen: lazyScreen(() => import("./detail/MyClassDetailScreen")),
    },
    myClassAnnoucement: {
      path: "my_classes_annoucement",
      title: texts.classAnnouncement,
      screen: lazyScreen(() => import("./announcements/AnnouncementListScreen")),
    },
    myAnnoucementDetail: {
      path: "my_annoucement_detail",
      title: texts.classAnnouncement,
      screen: lazyScreen(() => import("./announcements/AnnouncementScreen")),
    },
    myClassFile: {
      path: "my_class_file",
      title: texts.classFile,
      screen: lazyScreen(() => import("./files/ClassFileScreen")),
    },
    myClassesCourse: {
      path: "my_classes_course",
      title: texts.classesCourse,
      screen: lazyScreen(() => import("./ClassCourseScreen")),
    },
    classLeave: {
      path: "my_classes_leave",
      title: texts.classLeave,
      screen: lazyScreen(() => import("./ClassLeaveScreen")),
    },
    myClassMeeting: {
      path: "my_class_meeting",
      title: texts.classMeeting,
      screen: lazyScreen(() => import("./ClassMeetingScreen")),
    },
  },
  texts,
} satisfies Feature;
