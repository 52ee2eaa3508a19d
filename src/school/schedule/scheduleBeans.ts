import { beanList, type Id } from "../../core/beans";
import { CoursewareBean } from "../study/CoursewareBean";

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
  id = 0;
  class_name = "";
}

export class ArrangedLessonBean {
  id = 0;
  /** A `ClassLiveStatus` value; none for a lesson of a class. */
  type = 0;
  /** 1 online, 2 face to face. */
  class_type = 0;
  /** A `ScheduleStatus` key. */
  times_status = 0;
  attend_status = 0;
  /** What the learner and the teacher say of it. */
  s_remark = "";
  t_remark = "";
  is_leave = 0;
  student_times_id = 0;
  arrange_id = 0;
  course_type = 0;
  start_time = 0;
  end_time = 0;
  chapter_title = "";
  subject_name = "";
  classify_name = "";
  grade_name = "";
  teacher_name = "";
  class_name = "";
  room_name = "";
  province = "";
  city = "";
  distinct = "";
  address = "";
  notes = beanList(CoursewareBean);
  notes_url = "";
  notes_name = "";
  /** 0 while there are messages that the learner hasn't read. */
  is_read = 1;
  room_video_id: Id = 0;
}

/** The lesson hours of one subject. */
export class PackageItemBean {
  id = 0;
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

export class ChatFileBean {
  file_name = "";
  file_url = "";
}

export class ChatRecordBean {
  id = 0;
  /** 0 the learner, 1 the teacher. */
  belong = 0;
  teacher_name = "";
  chat_content = "";
  created_at = 0;
  img_url = beanList(ChatFileBean);
  file = beanList(ChatFileBean);
}

/** What a learner and a teacher write each other about a lesson. */
export class ChatListBean {
  base_info = { teacher_avatar: "", teacher_name: "", course_time: "" };
  communicate = beanList(ChatRecordBean);
}

class OutlineLessonBean {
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
