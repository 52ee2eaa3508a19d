import { beanList, type Id, noFile, noId } from "../../core/beans";
import { fullAddress } from "../address/AddressItemBean";
import { isFace, isLive, isOto } from "../course/courseLabels";
import {
  ClassLiveStatus,
  ClassLiveStatusText,
  FaceStatusText,
  LivePlayStatusText,
  PlayStatus,
  TeachingType,
} from "../course/courseVocabulary";
import { NewCourseTypeEnum, PeriodType, type PeriodTypeEnum } from "../course/periodVocabulary";
import { CoursewareBean } from "./CoursewareBean";

/**
 * A lesson among those of a day: of a course, of a lesson-hour package (`type` is set) or a meeting of a class. Times
 * are in Unix seconds.
 */
export class CalendarLessonBean {
  id = noId();
  /** Its course, under one name or the other; `courseId` gives it. */
  course_id = noId();
  course_basis_id = noId();
  course_chapter_id = noId();
  periods_id = noId();
  /** Of a lesson that the school has arranged, and of the learner's place in it. */
  arrange_id = noId();
  student_times_id = noId();

  /** A `ClassLiveStatus` value for a lesson of a package. */
  type = 0;
  /** A `TeachingType` value. */
  class_type = 0;
  /** The kind of the lesson; some have it in `course_type` instead. */
  periods_type: PeriodTypeEnum = 0;
  /** The kind of the course, and 0 for the meeting of a class. */
  course_type = -1;
  live_status = 0;
  start_play = 0;
  end_play = 0;

  title = "";
  chapter_title = "";
  sub_name = "";
  course_title = "";
  periods_title = "";
  meeting_name = "";
  oto_desc = "";
  classify_name = "";
  grade_name = "";
  subject_name = "";
  teacher_name = "";
  class_teacher_name = "";
  class: { name?: string } | null = null;

  class_name = "";
  province_name = "";
  city_name = "";
  district_name = "";
  address = "";

  notes = beanList(CoursewareBean);
  notes_url = noFile();
  /** 1 once it may be read. */
  notes_status = 0;

  attend_status = 0;
  /** What the learner and the teacher say of it. */
  s_remark = "";
  t_remark = "";

  /** 2 while the learner has no leave from an arranged lesson. */
  is_leave = 0;
  // Leave from a lesson of a class
  leave_allow = 0;
  leave_status = 0;
  class_min_id = noId();
  is_approve = 0;

  /** The text of a lesson that is held in a classroom. */
  content = "";
  contract_sign = -1;
  valid_status = 0;
  status = 0;
  is_go_to_study = 1;

  get courseId(): Id {
    return this.course_basis_id || this.course_id;
  }

  get isScheduled(): boolean {
    return this.type !== 0;
  }

  get isMeeting(): boolean {
    return this.course_type === 0;
  }

  get kind(): PeriodTypeEnum {
    return this.periods_type || this.course_type;
  }

  /** A `PlayStatus` value. */
  get playStatus(): number {
    return this.arrange_id ? this.live_status : this.live_status + 1;
  }

  get statusText(): string {
    const texts = this.isMeeting || isLive(this.kind) ? LivePlayStatusText : FaceStatusText;
    return texts[this.playStatus] ?? "";
  }

  /** Over, and nothing left to watch. */
  get isOver(): boolean {
    const { playStatus } = this;
    const { END, END_PLAY_BACK, END_NOT_ALLOW_PLAY_BACK } = PlayStatus;
    if (playStatus === END || playStatus === END_NOT_ALLOW_PLAY_BACK)
      return this.isMeeting || isLive(this.kind) || isFace(this.kind);
    return playStatus === END_PLAY_BACK && isFace(this.kind);
  }

  get tag(): string {
    if (this.isScheduled) return short(ClassLiveStatusText[this.type]);
    return this.isMeeting ? "班会" : short(PeriodType[this.kind]);
  }

  private get isBilled(): boolean {
    return this.course_type === NewCourseTypeEnum.BILLING_COURSE && isOto(this.periods_type);
  }

  get heading(): string {
    const { chapter_title, sub_name, title, teacher_name } = this;
    if (this.isMeeting) return this.meeting_name;
    if (this.isBilled && teacher_name) return teacher_name;
    const own = (this.isScheduled && sub_name) || title;
    return chapter_title ? `${chapter_title} ${own}` : own;
  }

  get subheading(): string {
    if (this.isMeeting) return "";
    const group = this.class?.name ? `${this.class.name}  |  ` : "";
    if (this.isBilled) return group + this.oto_desc;
    const grade = [this.classify_name, this.grade_name].filter(Boolean).join(" ");
    return group + (this.isScheduled ? grade : this.course_title);
  }

  get teacher(): string {
    if (this.isMeeting) return this.class_teacher_name;
    return this.isScheduled || isOto(this.kind) ? this.teacher_name : "";
  }

  /** Where it is held; nothing for a lesson that has files to show, or none to go to. */
  get place(): string {
    const { class_name, notes } = this;
    if (this.isMeeting || notes.length > 0 || !this.hasPlace) return "";
    if (class_name) return `上课教室：${class_name}`;
    return `上课地址：${fullAddress(this)}`;
  }

  private get hasPlace(): boolean {
    const isFaceToFace = this.class_type === TeachingType.FACE;
    const hasRoom = Boolean(this.class_name);
    switch (this.type) {
      case ClassLiveStatus.OTO_CLASS:
        return isFaceToFace || hasRoom;
      case ClassLiveStatus.OTD_CLASS:
        return false;
      case ClassLiveStatus.GROUP_CLASS:
      case 0:
        return isFaceToFace && hasRoom;
      default:
        return isFaceToFace;
    }
  }
}

const short = (kind = "") => kind.replaceAll("课", "");
