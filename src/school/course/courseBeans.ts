import { beanList, type Id, noFile, noId } from "../../core/beans";
import type { PeriodTypeEnum } from "./periodVocabulary";

/** What the lists of the catalogue and the home page hold. Prices are in fen, times in Unix seconds, flags 1 for yes. */

export class CourseTeacherBean {
  id = noId();
  teacher_name = "";
  teacher_avatar = noFile();
}

export class CourseItemBean {
  id = noId();
  /** The id that the detail page takes, where the record has one; `course_basis_id` is the second choice. */
  course_id = noId();
  course_basis_id = noId();
  title = "";
  cover_img = noFile();
  course_type: PeriodTypeEnum = 0;
  price = 0;
  underlined_price = 0;
  is_limit_time = 0;
  limit_time_price = 0;
  /** Sign-ups and views; the card adds `browse_base` to the views. */
  sales_num = 0;
  browse_num = 0;
  browse_base = 0;
  /** Viewers of an open class. */
  brows_num = 0;
  is_has_cert = 0;
  has_buy = 0;
  /** 1 counts as bought, too. */
  packageCourseStatus = 0;
  is_has_coupon = 0;
  /** Takes part in a joint enrolment. */
  is_discount = 0;
  is_join_spell = 0;
  /** In tenths: "8.5" is 85 % of the price. Shown when `is_show_discount` is 1. */
  discount = "";
  is_show_discount = 0;
  /** Free for members. */
  is_vip = 0;
  teachers_list = beanList(CourseTeacherBean);
  /** Set by lists on the row that closes a floor or a page. */
  isLastItem = false;

  isLimitTime(): boolean {
    return this.is_limit_time === 1;
  }

  salesNumber(): number {
    return this.sales_num;
  }

  browserNumber(): number {
    return this.browse_num + this.browse_base || this.salesNumber();
  }

  detailId(): Id {
    return this.course_id || this.course_basis_id || this.id;
  }
}

/** A public live lesson. */
export class OpenClassBean {
  id = noId();
  title = "";
  cover_img = noFile();
  browse_num = 0;
  start_play_date = 0;
  end_play_date = 0;
  teachers_list = beanList(CourseTeacherBean);
}

/** What a strip of open classes holds. */
export class OpenClassesBean {
  list = beanList(OpenClassBean);
}

export class CoursePackageBean {
  id = noId();
  package_name = "";
  cover_img = noFile();
  /** Courses in it. */
  course_total = 0;
  price = 0;
  /** The former price. */
  sale_money = 0;
  sales_num = 0;
  has_buy = 0;
  /** Set by lists on the row that closes a floor or a page. */
  isLastItem = false;

  isBuy(): boolean {
    return this.has_buy === 1;
  }
}

/** A package of lesson hours. */
export class ClassPackageBean {
  id = noId();
  name = "";
  cover_img = noFile();
  sale_price = 0;
  original_price = 0;
  sales_num = 0;
  sales_base = 0;
  pack_num = 0;
  /** A `ClassLiveStatus` value; `sign_type` holds it where this is 0. */
  type = 0;
  sign_type = 0;
  /** Set by lists on the row that closes a floor or a page. */
  isLastItem = false;

  buyNumber(): number {
    return this.sales_base + this.sales_num;
  }
}

/** A short video lesson. */
export class MicroLessonBean {
  id = noId();
  title = "";
  cover_img = noFile();
  play_num = 0;
  price = 0;
  vip_price = 0;
  /** 1 when members have a price of their own. */
  switch = 0;
  is_buy = 0;
  /** On the home page: what members pay, see `vipType` of the tile. */
  type = 0;
}

/** What the home page's strips hold. */
export class CoursesBean {
  list = beanList(CourseItemBean);
}

export class MicroLessonsBean {
  list = beanList(MicroLessonBean);
}
