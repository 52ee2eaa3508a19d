/*
 * Describes the course feature to the app: its routes, the screens that can serve as tabs, the
 * cards and the texts. Screens and cards are wrapped in functions that import them, so loading
 * this module doesn't load their code. The keys of routes are the names that the screens use with
 * routeTo and ScreenProps, and their parameters are declared under the same names in the Routes
 * interface.
 */
import type { Feature } from "../../core/feature";
import { lazyCard, lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * Three routes and four tabs share this one component. What they list differs by their parameters,
 * not by the screen.
 */
const courseList = lazyScreen(() => import("./list/CourseListScreen"));
/**
 * Shared by the route and the tab of the same name, so both show one and the same component.
 */
const packageList = lazyScreen(() => import("./packages/PackageListScreen"));
const hoursList = lazyScreen(() => import("./lessonHours/HoursListScreen"));

/**
 * A key and its path may differ: discountDetail has the path discount_detail, and packageTre has
 * package_treaty. Code navigates by the key, so a key can't be renamed without its callers. Two
 * tabs, courseList and openCourseList, even share a path. At the end, satisfies checks the object
 * against Feature but keeps its exact keys and types for those who import it.
 */
export const course = {
  routes: {
    courseList: { path: "courseList", title: texts.courseList, screen: courseList },
    courseClassifyList: { path: "courseClassifyList", title: texts.courseList, screen: courseList },
    courseTypeList: { path: "courseTypeList", title: texts.courseList, screen: courseList },
    courseDetail: {
      path: "course_detail",
      title: texts.courseDetail,
      screen: lazyScreen(() => import("./detail/CourseDetailScreen")),
    },
    courseSearch: {
      path: "course_search",
      title: "课程搜索",
      screen: lazyScreen(() => import("./list/CourseSearchScreen")),
    },
    coursePackage: { path: "coursePackage", title: texts.coursePackage, screen: packageList },
    periods: { path: "periods", title: texts.periods, screen: hoursList },
    packageCourseDetail: {
      path: "packageCourseDetail",
      title: texts.packageCourseDetail,
      screen: lazyScreen(() => import("./packages/PackageDetailScreen")),
    },
    classPackageDetail: {
      path: "classPackageDetail",
      title: texts.classPackageDetail,
      screen: lazyScreen(() => import("./lessonHours/HoursDetailScreen")),
    },
    classPackageSearch: {
      path: "classPackageSearch",
      title: "课时包搜索",
      screen: lazyScreen(() => import("./lessonHours/HoursSearchScreen")),
    },
    packageCourseSearch: {
      path: "packageCourseSearch",
      title: "课程包搜索",
      screen: lazyScreen(() => import("./packages/PackageSearchScreen")),
    },
    discountDetail: {
      path: "discount_detail",
      title: texts.discountDetail,
      screen: lazyScreen(() => import("./union/UnionScreen")),
    },
    packageTre: {
      path: "package_treaty",
      title: texts.packageTre,
      screen: lazyScreen(() => import("./lessonHours/HoursAgreementScreen")),
    },
    shortDistributionChain: { path: "s", screen: lazyScreen(() => import("./ShortLinkScreen")) },
  },
  tabs: {
    courseList: { path: "courseList", screen: courseList },
    openCourseList: { path: "courseList", screen: courseList },
    courseClassifyList: { path: "courseClassifyList", screen: courseList },
    courseTypeList: { path: "courseTypeList", screen: courseList },
    coursePackage: { path: "coursePackage", screen: packageList },
    periods: { path: "periods", screen: hoursList },
  },
  cards: {
    course_item_view: lazyCard(() => import("../../ui/cards/CourseItemView")),
    course_two_item_view: lazyCard(() => import("../../ui/cards/CourseTwoItemView")),
    course_three_item_view: lazyCard(() => import("../../ui/cards/CourseThreeListView")),
    course_package_view: lazyCard(() => import("../../ui/cards/CoursePackageView")),
    course_period_package_view: lazyCard(() => import("../../ui/cards/ClassPackageView")),
    open_class_list_view: lazyCard(() => import("../../ui/cards/OpenClassListView")),
    open_class_two_list_view: lazyCard(() => import("../../ui/cards/OpenClassTwoListView")),
    coupon_bottom: lazyCard(() => import("../../ui/coupon/CouponAlertBottom")),
  },
  texts,
} satisfies Feature;
