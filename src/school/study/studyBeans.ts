import { asSent, beanList, beanOrNull, noFile, noId, numberOrNone } from "../../core/beans";
import { CertBean } from "../course/CertificateBean";
import { ChapterBean, PeriodBean } from "../course/outlineBeans";
import type { NewCourseTypeEnum } from "../course/periodVocabulary";

/** What the study centre knows of a learner's courses. Times are in Unix seconds. */

/** A kind of courses, and how many of them the learner has. */
export class TypeNum {
  num = 0;
  name = "";
  type: NewCourseTypeEnum = 0;
}

export class StudyBean {
  typeNum = beanList(TypeNum);
  /** The courses of kind 1. */
  courseList = beanList(CourseList);
}

export class ClassBean {
  id = noId();
  name = "";
  /** 1 for ever; others end at `valid_end_time`. */
  valid_type = 0;
  valid_end_time = 0;
}

/** A course in the list of the learner's own. Of a public course it is the lesson too. */
export class CourseList extends PeriodBean {
  course_id = noId();
  cover_img = noFile();
  /** The class that the course belongs to. */
  class = beanOrNull(ClassBean);
  start_play_date = 0;
  end_play_date = 0;
  section_num = 0;
  /** Lessons that run now, and those of today. */
  now_course_num = 0;
  today_course_num = 0;
  /** A `ValidStatusEnum` value. */
  valid_status = 0;
  /** A date, or "长期有效". */
  valid_end_time = "";
  end_days = 0;
  /** 0 once the order behind it is void. */
  is_buy_order = numberOrNone();
  is_comment = 0;
  /** 1 when the learner is barred from it. */
  limit = 0;
}

export class StudyCourseInfoBean {
  course_id = noId();
  title = "";
  /** A `NewCourseTypeEnum` or a `PeriodTypeEnum` value. */
  course_type = 0;
  /** 0 waits for the learner's signature, 2 for somebody else's; any other value lets the lessons play. */
  contract_sign = -1;
  /** A `ValidStatusEnum` value. */
  valid_status = 0;
  valid_end_timestamp = 0;
  /** A `CourseDetailStatusEnum` value, and an `IsGoToStudyEnum` one. */
  status = 0;
  is_go_to_study = 0;
  /** 1 once the learner has rated it. */
  is_comment = 0;
  section_num = 0;
  /** Per cent, as the server writes it. */
  progress_rate = asSent(0);
}

export class StudyDetailBean {
  /** None when the course is gone. */
  course = beanOrNull(StudyCourseInfoBean);
  cert = beanList(CertBean);
  /** An outline has lessons, or chapters that hold them. */
  periods = beanList(PeriodBean);
  chapter = beanList(ChapterBean);
  lastStudyChapterId = noId();
}

export class StudyReplyBean {
  reply_content = "";
  created_at = 0;
}

/** The learner's rating of a course, and the teacher's answer. */
export class StudyComment {
  course_id = noId();
  course_type = 0;
  is_comment = 0;
  grade = 0;
  content = "";
  content_title = "";
  reply = beanOrNull(StudyReplyBean);
}

/** The chat group of a course's learners. */
export class StudyQrcodeBean {
  /** 0 for no group, 2 for a link that opens it; anything else is a picture to scan. */
  code_type = 0;
  code_title = "";
  code_img = noFile();
}

/** An exam that belongs to a course. */
export class CourseExamBean {
  id = noId();
  name = "";
  /** 1 not signed up, 2 to enter, 3 and 4 with a report, 5 and 6 with both. */
  status = 0;
  /** 0 for none. */
  report_id = noId();
  draft_report_id = noId();
  /** 0 for no limit. */
  test_time_type = 0;
  access_start_time = 0;
  access_end_time = 0;
}

/** A material with its address, or with the id under which the address is looked up. */
export class ChapterDatumBean {
  file_name = "";
  file_url = noFile();
  fid = noId();
}
