import type { Feature } from "../../core/feature";
import { lazyCard, lazyScreen } from "../../ui/page/lazyScreen";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const course = {
  routes: {
    courseList: { path: "courseList", title: "课程", screen: NotBuiltScreen },
    courseClassifyList: { path: "courseClassifyList", title: "课程", screen: NotBuiltScreen },
    courseTypeList: { path: "courseTypeList", title: "课程", screen: NotBuiltScreen },
    courseDetail: {
      path: "course_detail",
      title: "课程详情",
      screen: lazyScreen(() => import("./detail/CourseDetailScreen")),
    },
    courseSearch: { path: "course_search", title: "课程搜索", screen: NotBuiltScreen },
    coursePackage: { path: "coursePackage", title: "课程包", screen: NotBuiltScreen },
    periods: { path: "periods", title: "课时包", screen: NotBuiltScreen },
    packageCourseDetail: {
      path: "packageCourseDetail",
      title: "课程包详情",
      screen: NotBuiltScreen,
    },
    classPackageDetail: { path: "classPackageDetail", title: "课时包详情", screen: NotBuiltScreen },
    classPackageSearch: { path: "classPackageSearch", title: "课时包搜索", screen: NotBuiltScreen },
    packageCourseSearch: {
      path: "packageCourseSearch",
      title: "课程包搜索",
      screen: NotBuiltScreen,
    },
    discountDetail: { path: "discount_detail", title: "联报活动详情", screen: NotBuiltScreen },
    packageTre: { path: "package_treaty", title: "课时包服务协议", screen: NotBuiltScreen },
    shortDistributionChain: { path: "s", screen: NotBuiltScreen },
  },
  tabs: {
    courseList: { path: "courseList", screen: NotBuiltScreen, loginBackRefresh: "COURSE_LIST_KEY" },
    openCourseList: {
      path: "courseList",
      screen: NotBuiltScreen,
      loginBackRefresh: "COURSE_LIST_KEY",
    },
    courseClassifyList: {
      path: "courseClassifyList",
      screen: NotBuiltScreen,
      loginBackRefresh: "COURSE_LIST_KEY",
    },
    courseTypeList: {
      path: "courseTypeList",
      screen: NotBuiltScreen,
      loginBackRefresh: "COURSE_LIST_KEY",
    },
    coursePackage: { path: "coursePackage", screen: NotBuiltScreen },
    periods: { path: "periods", screen: NotBuiltScreen },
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
