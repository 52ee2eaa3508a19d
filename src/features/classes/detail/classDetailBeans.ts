import { beanList, beanOrNull, noFile, noId } from "../../../core/beans";
import { ClassTeacherBean } from "../../../school/classes/classBeans";
import { CouponBean } from "../../../school/coupon/CouponBean";
import { CommissionInfoBean } from "../../../school/distribute/distributeBeans";

/** A class as its detail page shows it to one learner. Prices are in fen, times in Unix seconds. */
export class ClassesDetailInfoBean {
  id = noId();
  /** The study group of a learner who has bought the class. */
  min_class_id = noId();
  name = "";
  cover_image = noFile();
  /** HTML. */
  introduction = "";
  course_num = 0;
  course_classify_name = "";
  grade_name = "";
  price = 0;
  underlined_price = 0;
  is_limit_time = 0;
  limit_time_price = 0;
  student_num = 0;
  /** Places, and those taken. */
  compilation_num = 0;
  sales_num = 0;
  /** 2 when only the customer service sells it. */
  buy_online_switch = 0;
  has_buy = 0;
  /** 1 for ever, otherwise until `valid_time`. */
  valid_type = 1;
  valid_time = 0;
  teachers = beanList(ClassTeacherBean);

  isBuy(): boolean {
    return this.has_buy === 1;
  }

  /** A flash sale runs, and the learner can still use it. */
  isOnSale(): boolean {
    return this.is_limit_time === 1 && !this.isBuy();
  }
}

export class ClassesDetailBean {
  coupon = beanList(CouponBean);
  info = new ClassesDetailInfoBean();
  /** What affiliates earn with the class. */
  distribute_item = beanOrNull(CommissionInfoBean);
}
