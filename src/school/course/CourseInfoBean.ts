import { createContext } from "react";
import { beanList, noFile, noId } from "../../core/beans";
import { schoolNow } from "../../core/dates/timeManager";
import { CourseValidType } from "./courseVocabulary";
import { PeriodTypeEnum } from "./periodVocabulary";

/** What the school promises to whoever buys a thing. */
export class ServiceBean {
  name = "";
  description = "";
}

/** What memberships give on a course. */
class CourseVipBean {
  /** 1 makes it free for the learner's, 2 for others only. */
  is_vip_course = 0;
  /** The lowest one that opens it. */
  firstVip = { name: "" };
}

/** A course as its detail page shows it to one learner. Prices are in fen, times in Unix seconds. */
export class CourseInfoBean {
  id = noId();
  course_id = noId();
  title = "";
  cover_img = noFile();
  /** A `PeriodTypeEnum` or `NewCourseTypeEnum` value. */
  course_type = 0;
  course_details = "";
  service = beanList(ServiceBean);
  class_id = noId();
  class_name = "";
  /** A `CourseDetailStatusEnum` value. Who owns a course may go on with it when `is_go_to_study` is 1. */
  status = 0;
  is_go_to_study = 0;
  start_play_date = 0;
  end_play_date = 0;
  total_periods = 0;

  price = 0;
  underlined_price = 0;
  /** In tenths: "8.5" is 85 % of the price. Shown when `is_show_discount` is 1. */
  discount = "";
  is_show_discount = 0;
  /** 1 when the course takes part in a joint enrolment. */
  is_discount = 0;
  is_free = 0;
  is_limit_time = 0;
  limit_time_price = 0;
  /** Set when the course is sold only as part of another offer. */
  is_allow_sold = 0;
  vipData = new CourseVipBean();

  /** Learners signed up; public courses add `browse_base`. */
  sales_num = 0;
  browse_base = 0;
  /** Places left; they count only where `store_num` limits them. */
  stock = 0;
  store_num = 0;
  /** End of the enrolment in a face-to-face course. */
  enter_end_date = 0;
  province_name = "";
  city_name = "";
  district_name = "";
  address = "";

  is_buy = 0;
  is_join_study = 0;
  /** 1 when the learner's access is restricted. */
  limit = 0;
  contract_sign = -1;
  /** A `CourseValidType` value; `valid_time` is a moment or a number of days accordingly. */
  valid_type = 0;
  valid_time = 0;
  /** The learner's own term. The days left are negative once it is over. */
  valid_end_time = 0;
  valid_end_days = "";

  isLimitTime(): boolean {
    return this.is_limit_time === 1;
  }

  isJoinStudy(): boolean {
    return this.is_join_study === 1;
  }

  isBuy(): boolean {
    return this.is_buy === 1;
  }

  isFree(): boolean {
    return this.is_free === 1 || this.price <= 0;
  }

  isBuyOrJoinStudy(): boolean {
    return this.isBuy() || this.isJoinStudy();
  }

  isStudyEnable(): boolean {
    return this.isBuyOrJoinStudy() && !this.needContinueBuy();
  }

  isNoStock(): boolean {
    return this.store_num !== 0 && this.stock <= 0;
  }

  isHasStock(): boolean {
    return !this.isNoStock();
  }

  needContinueBuy(): boolean {
    return this.isJoinStudy() && Number.parseInt(this.valid_end_days, 10) < 0;
  }

  isFaceCourseEnd(): boolean {
    return this.course_type === PeriodTypeEnum.FACE_CLASS && schoolNow() > this.enter_end_date;
  }

  isValidByDays(): boolean {
    return this.valid_type === CourseValidType.DAYS;
  }

  isValidForever(): boolean {
    return this.valid_type === CourseValidType.FOREVER;
  }
}

/** What a course detail page tells the views inside it. */
export const DetailContextContext = createContext({
  courseData: new CourseInfoBean(),
  isVipUser: false,
});
