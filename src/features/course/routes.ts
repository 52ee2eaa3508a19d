declare module "../../core/router/routes" {
  interface Routes {
    courseList: AnyParams;
    /** The course list with the public courses. */
    openCourseList: AnyParams;
    courseClassifyList: AnyParams;
    courseTypeList: AnyParams;
    courseDetail: AnyParams;
    courseSearch: AnyParams;
    coursePackage: AnyParams;
    periods: AnyParams;
    packageCourseDetail: AnyParams;
    classPackageDetail: AnyParams;
    classPackageSearch: AnyParams;
    packageCourseSearch: AnyParams;
    discountDetail: AnyParams;
    packageTre: AnyParams;
    shortDistributionChain: AnyParams;
  }
}

export {};
