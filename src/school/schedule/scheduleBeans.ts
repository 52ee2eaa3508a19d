import { beanList, noFile, noId } from "../../core/beans";

/** Lessons that the school arranges out of lesson-hour packages. Times are in Unix seconds. */

/** Which kinds of lessons the learner has; 1 for yes. */
export class ScheduleTabBean {
  has_one_contracts = 0;
  has_many_contracts = 0;
  has_team_contracts = 0;
}

/** Which kinds of lesson-hour packages the learner has; 1 for yes. */
export class PackageTabBean {
  ono_ono = 0;
  ono_more = 0;
  class = 0;
}

export class ArrangeClassBean {
  id = noId();
  class_name = "";
}

/** The lesson hours of one subject. */
export class PackageItemBean {
  id = noId();
  subject_name = "";
  classify_name = "";
  grade_name = "";
  periods_num = 0;
  consume_periods_num = 0;
  refund_periods_num = 0;
  refund_doing_periods = 0;
  teachers = "";
  is_set_chapters = 0;
}

/** A lesson-hour package of the learner; one of a single subject has its hours itself. */
export class PackageContractBean extends PackageItemBean {
  contracts_number = "";
  sign_time = 0;
  /** 1 not begun, 2 in use, anything else over. */
  status = 0;
  items = beanList(PackageItemBean);
}

export class ArrangeCommentBean {
  s_remark = "";
  t_remark = "";
}

/** A file of a message about a lesson. */
export class ChatFileBean {
  file_name = "";
  file_url = noFile();
}

export class OutlineLessonBean {
  title = "";
  /** 1 taught, 2 arranged, anything else neither. */
  status = 0;
  teacher = "";
  start_time = 0;
  end_time = 0;
}

export class OutlineChapterBean extends OutlineLessonBean {
  child = beanList(OutlineLessonBean);
}

export class ContractOutlineBean {
  contracts_number = "";
  classify_name = "";
  grade_name = "";
  subject = "";
  /** Lesson hours: in all, taught, arranged, left. */
  periods_num = 0;
  confirm_periods_num = 0;
  dispatch_periods_num = 0;
  left_periods_num = 0;
  chapters = beanList(OutlineChapterBean);
}
