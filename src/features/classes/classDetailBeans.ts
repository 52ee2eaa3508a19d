import { beanList, type PlainRecord } from "../../core/beans";
import { ClassTeacherBean } from "../../school/classes/classBeans";
import { CouponBean } from "../../school/coupon/CouponBean";

/** What the detail page of a class shows. Prices are in fen, times in Unix seconds. */

/** A course in the list of a class. */
export class CourseBean {
  id?: number;
  title?: string;
  cover_img?: string;
  section_num?: number;
  teachers?: PlainRecord[];
  course_type = 0;
  price = 0;
  underlined_price = 0;
  start_play_date = 0;
  end_play_date?: number;
  /** End of the enrolment in a face-to-face course. */
  enter_end_date = 0;
  /** Places left; unlimited only where `store_num` is 0. */
  stock = 0;
  store_num?: number;
  sales_num = 0;
  /** HTML. */
  course_details = "";
  discount = "";
  valid_type = 0;
  valid_time = 0;
  is_buy = 0;
  is_join_study = 0;
  /** The learner's own term. */
  valid_end_time = 0;
  valid_end_days = "";
  province_name = "";
  city_name = "";
  district_name = "";
  address = "";

  isJoinStudy(): boolean {
    return this.is_join_study === 1;
  }

  isBuy(): boolean {
    return this.is_buy === 1;
  }

  isBuyOrJoinStudy(): boolean {
    return this.isBuy() || this.isJoinStudy();
  }

  isNoStock(): boolean {
    return this.store_num !== 0 && this.stock <= 0;
  }
}

/** A class as its detail page shows it to one learner. */
export class ClassesDetailInfoBean {
  id = 0;
  /** The study group of a learner who has bought the class. */
  min_class_id = 0;
  name = "";
  cover_image = "";
  marketing_language = "";
  /** HTML. */
  introduction = "";
  course_num = 0;
  course_classify_name = "";
  grade_name = "";
  price = 0;
  underlined_price = 0;
  is_limit_time = 0;
  limit_time_price = 0;
  sales_num = 0;
  sales_base = 0;
  student_num = 0;
  /** Places; the class is sold out once `sales_num` reaches them. */
  compilation_num = 0;
  /** 2 when only the customer service sells it. */
  buy_online_switch = 0;
  has_buy = 0;
  /** 1 for ever, otherwise until `valid_time`. */
  valid_type = 1;
  valid_time = 0;
  teachers = beanList(ClassTeacherBean);
  head_teacher: PlainRecord = {};
  courses = beanList(CourseBean);

  isLimitTime(): boolean {
    return this.is_limit_time === 1;
  }
}

export class ClassesDetailBean {
  coupon = beanList(CouponBean);
  info = new ClassesDetailInfoBean();
  recommend: PlainRecord[] = [];
  /** What affiliates earn with the class. */
  distribute_item: PlainRecord = {};
}
