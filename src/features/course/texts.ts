/**
 * Holds the captions of the course feature and adds their keys to the app-wide Texts interface.
 */
export const texts = {
  courseList: "课程",
  courseDetail: "课程详情",
  coursePackage: "课程包",
  periods: "课时包",
  packageCourseDetail: "课程包详情",
  classPackageDetail: "课时包详情",
  discountDetail: "联报活动详情",
  activeRules: "活动规则",
  packageTre: "课时包服务协议",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
