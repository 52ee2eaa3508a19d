import { beanList } from "../../core/beans";
import { formatDateSecond } from "../../core/dates/ranges";
import { globalColors } from "../../core/style/colors";
import { CourseValidType } from "../course/courseVocabulary";

/** The learner's classes. Times are in Unix seconds. */

const day = (seconds: number) => formatDateSecond(seconds, "yyyy/MM/dd");

function validText(type: number, time: number, gap: string): string {
  if (type === CourseValidType.END_TIME) return `有效期至${gap}${day(time)}`;
  return type === CourseValidType.DAYS ? `有效期${gap}${time}天` : "长期有效";
}

export class MyClassesBean {
  class_id = 0;
  class_name = "";
  cover_image = "";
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
  has_qrcode = 0;
  qrcode_title = "";
  qrcode_type = 0;
  qrcode_url = "";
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

  getJoinTime(): string {
    return `入班时间 ${day(this.join_time)}`;
  }

  getHeadTeachers(): string {
    return this.head_teachers.map(({ head_teacher_name }) => head_teacher_name).join("/");
  }
}
