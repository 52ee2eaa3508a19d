import { beanList, beanOrNull, noFile, noId, numberOrNone } from "../../core/beans";
import { CouponBean } from "../coupon/CouponBean";
import { CommissionInfoBean } from "../distribute/distributeBeans";
import { CourseInfoBean, ServiceBean } from "./CourseInfoBean";
import { CourseItemBean } from "./courseBeans";
import { PackageCourseBuyState } from "./courseVocabulary";

/** What the pages of courses and packages are told of their offers. Prices are in fen, times in Unix seconds. */

export class TeamMemberBean {
  teacher_id = noId();
  teacher_name = "";
  avatar = noFile();
}

export class CourseDetailResponse {
  info = new CourseInfoBean();
  couponList = beanList(CouponBean);
  teachers = beanList(TeamMemberBean);
  /** What sharing the course earns. */
  distribute_item = beanOrNull(CommissionInfoBean);
}

/** A flash sale of one item. */
export class ShopDisCountBean {
  id = noId();
  price = 0;
  discount_price = 0;
  /** Places in all, and those taken. */
  inventory = 0;
  order_num = 0;
  end_time = 0;
}

// Joint enrolment: several courses together cost less.

/** From `condition` courses, or from that much money, on: an amount off, or the percentage that is paid. */
export class DiscountTierBean {
  condition = 0;
  price = 0;
  rebate = 0;
}

export class DiscountRulesBean {
  count = beanList(DiscountTierBean);
  count_rebate = beanList(DiscountTierBean);
  price = beanList(DiscountTierBean);
}

/** A group of courses among which learners choose. */
export class DiscountTagBean {
  id = noId();
  name = "";
}

export class DiscountBean {
  id = noId();
  title = "";
  start_time = 0;
  end_time = 0;
  rule = "";
  introduction = "";
  rules = new DiscountRulesBean();
  /** What must be chosen at least; 0 for no limit. */
  min_course_count = 0;
  min_course_price = 0;
  max_discount_price = 0;
  tags = beanList(DiscountTagBean);
}

/** A course of a joint enrolment, as one learner may choose it. */
export class DiscountDetailBean {
  id = noId();
  course_basis_id = noId();
  course_type = 0;
  title = "";
  price = 0;
  is_required = 0;
  is_recommend = 0;
  has_buy = 0;
  is_sold_out = 0;
  disabled = 0;
  tag_id = noId();
  /** A `CourseValidType` value; `valid_time` is a moment or a number of days accordingly. */
  valid_type = 0;
  valid_time = 0;
  /** The learner's own term. */
  valid_end_time = 0;
}

// Packages

export class ClassifyBean {
  id = noId();
  classify_name = "";
}

/** A course in a package. */
export class PackageCourseItems extends CourseItemBean {
  course_title = "";
  section_num = 0;
  teachers_name = "";
  avatar = noFile();
  valid_type = 0;
  valid_time = 0;
}

export class PackageCourseDetailBean {
  id = noId();
  package_name = "";
  cover_img = noFile();
  price = 0;
  /** The former price. */
  sale_money = 0;
  sales_num = 0;
  course_total = 0;
  stock = 0;
  /** 1 for the learner's own. */
  packageCourseStatus = 0;
  /** A `CourseDetailStatusEnum` value. */
  status = 0;
  course_service = beanList(ServiceBean);
  package_course_items = beanList(PackageCourseItems);
  /** HTML. */
  detail = "";
  distribute_item = beanOrNull(CommissionInfoBean);

  buyState(): PackageCourseBuyState {
    if (this.packageCourseStatus === 1) return PackageCourseBuyState.HAS_BUY;
    return this.stock <= 0 ? PackageCourseBuyState.SELL_OUT : PackageCourseBuyState.BUY;
  }
}

export class PackageHoursBean {
  sub_name = "";
  class_hours = 0;
}

/** A package of lesson hours. */
export class ClassPackageDetailBean {
  id = noId();
  name = "";
  cover_img = noFile();
  sale_price = 0;
  original_price = 0;
  sales_num = 0;
  sales_base = 0;
  /** A `ClassLiveStatus` value. */
  sign_type = 0;
  /** A `TeachingType` value. */
  teaching_type = 1;
  /** Lesson hours in all, and by subject. */
  pack_num = 0;
  pack_item = beanList(PackageHoursBean);
  /** 1 for hours that never lapse; others are spent between the two times. */
  dispatch_type = 0;
  dispatch_start_time = 0;
  dispatch_end_time = 0;
  classify_name = "";
  grade_name = "";
  /** HTML. */
  content_detail = "";
  /** 0 is sold out; without it the page has no buy button. */
  is_stock = numberOrNone();
  consult_image = noFile();
  consult_title = "";
  consult_brief = "";
  /** A `CourseDetailStatusEnum` value. */
  status = 0;
  distribute_item = beanOrNull(CommissionInfoBean);
}

export class GradeBean {
  id = noId();
  name = "";
}

export class SubjectBean {
  id = noId();
  sub_name = "";
}

/** The choices of the filter over packages of lesson hours; the school leaves out the lists that it doesn't use. */
export interface ClassPackageFilter {
  courseClassify?: ClassifyBean[];
  grades?: GradeBean[];
  subjects?: SubjectBean[];
}
