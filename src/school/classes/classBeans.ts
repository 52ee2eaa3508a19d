import { beanList, noFile, noId, numberOrNone } from "../../core/beans";

export class ClassTeacherBean {
  id = noId();
  avatar = noFile();
  real_name = "";
}

/** A class, which bundles courses and teachers, in a list. Prices are in fen. */
export class ClassesBean {
  id = noId();
  name = "";
  cover_image = noFile();
  course_num = 0;
  /** The same, in some replies. */
  courses_count = numberOrNone();
  price = 0;
  underlined_price = 0;
  is_limit_time = 0;
  limit_time_price = 0;
  /** Learners who have signed up. */
  student_num = 0;
  sales_num = 0;
  sales_base = 0;
  has_buy = 0;
  teachers = beanList(ClassTeacherBean);
  marketing_language = "";
  /** Set by the lists: the kind of row, and whether it closes its floor or page. */
  dataType = 0;
  isLastItem = false;
  is_has_coupon = 0;
  /** Takes part in a joint enrolment. */
  is_discount = 0;
  is_join_spell = 0;

  isLimitTime(): boolean {
    return this.is_limit_time === 1;
  }
}
