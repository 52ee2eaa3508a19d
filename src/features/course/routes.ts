import type { Id, PlainRecord } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    courseList: CourseListParams;
    /** The course list with the public courses. */
    openCourseList: CourseListParams;
    courseClassifyList: CourseListParams;
    courseTypeList: CourseListParams;
    courseDetail: {
      id: Id;
      /** The class from whose page it was opened. */
      classInfo?: PlainRecord;
      distribute_uid?: Id;
      /** Opened from the goods that a distributor may share. */
      fromDistribute?: Id;
    };
    courseSearch: {
      /** A `SearchType` value. */
      type?: number;
      /** A `NewCourseTypeEnum` value. */
      courseType?: number;
    };
    coursePackage: { recommend?: Id };
    periods: { recommend?: Id };
    packageCourseDetail: { id: Id; distribute_uid?: Id };
    classPackageDetail: { id: Id; distribute_uid?: Id };
    classPackageSearch: object;
    packageCourseSearch: object;
    discountDetail: { course_id: Id; discount_id?: Id };
    packageTre: { id: Id };
    /** `n` is the code of a short link. From outside the app it may be anybody's. */
    shortDistributionChain: { n: string; isFromOutside?: string };
  }
}

/** All of them reach the server, which chooses the courses by them. */
interface CourseListParams {
  /** A `NewCourseTypeEnum` value. */
  course_type?: Id;
  nav_id?: Id;
  /** The floor of the home page whose courses are listed. */
  recommend?: Id;
  /** The courses that a membership level opens: 1, and the level. */
  is_vip?: Id;
  vip_id?: Id;
}
