import { beanList, noFile, noId } from "../../core/beans";
import { format, formatInBeijing } from "../../core/dates/format";
import { globalColors } from "../../core/style/colors";
import { CourseValidType } from "../course/courseVocabulary";
import { CoursewareBean } from "../study/CoursewareBean";

/** The learner's classes. Times are in Unix seconds. */

function validText(type: number, time: number, gap: string): string {
  if (type === CourseValidType.END_TIME) return `有效期至${gap}${formatInBeijing(time)}`;
  return type === CourseValidType.DAYS ? `有效期${gap}${time}天` : "长期有效";
}

export class MyClassesBean {
  class_id = noId();
  class_name = "";
  cover_image = noFile();
  /** Per cent studied. */
  rate = 0;
  courseNum = 0;
  /** A `CourseValidType` value. The time is a moment or a number of days accordingly. */
  valid_type = 0;
  valid_time = 0;
  /** 2 once it is over. */
  is_processing = 0;

  getValidTime(): string {
    return validText(this.valid_type, this.valid_time, "");
  }

  getClassNameColor(): { name: string; color: string } {
    return this.is_processing === 2
      ? { name: "已结业", color: "rgba(0,0,0,0.5)" }
      : { name: "上课中", color: globalColors.mainColor };
  }
}

export class HeadTeacherBean {
  head_teacher_name = "";
}

export class MyClassDetailBean {
  id = noId();
  class_name = "";
  cover_image = noFile();
  courses_count = 0;
  course_classify_name = "";
  grade_name = "";
  /** The picture of the timetable; there may be none. */
  schedule_image = noFile();
  /** The class's group in the community. */
  group_id = noId();
  /** 1 when there is a group chat to join; the address is a link or a picture, as the type says (`NoOrYesEnum`). */
  has_qrcode = 0;
  qrcode_title = "";
  qrcode_type = 0;
  qrcode_url = noFile();
  progress_rate = 0;
  is_go_to_study = 0;
  status = 0;
  head_teacher_name = "";
  head_teachers = beanList(HeadTeacherBean);
  /** A `CourseValidType` value. The time is a moment or a number of days accordingly. */
  valid_type = 0;
  valid_end_time = 0;
  join_time = 0;

  getValidTime(): string {
    return validText(this.valid_type, this.valid_end_time, " ");
  }

  /** Taken off sale, and closed to its learners too. */
  isClosed(): boolean {
    return this.is_go_to_study === 2 && this.status === 2;
  }

  getJoinTime(): string {
    return `入班时间 ${format(this.join_time)}`;
  }

  getHeadTeachers(): string {
    return this.head_teachers.map(({ head_teacher_name }) => head_teacher_name).join("/");
  }
}

/** What a head teacher tells a class. */
export class AnnouncementBean {
  title = "";
  /** HTML. */
  content = "";
  created_at = 0;
}

/** A file for a whole class. */
export class ClassCoursewareBean extends CoursewareBean {
  /** The stored file, which knows the address where `ware_url` is empty. */
  fid = noId();
  /** The title of the page that opens it. */
  ware_name = "";
}

export class ClassMeetingBean {
  id = noId();
  meeting_name = "";
  teacher_name = "";
  /** A `LiveStatus` value. */
  live_status = 0;
  /** 1 once there is a playback. */
  svl_encode_status = 0;
  start_time = 0;
  end_time = 0;
}
