import { asSent, beanList, noFile, noId } from "../../core/beans";
import { ClassLiveStatus, ClassLiveStatusText, TeachingType } from "../course/courseVocabulary";
import type { PeriodTypeEnum } from "../course/periodVocabulary";
import { CoursewareBean } from "../study/CoursewareBean";
import { TimesStatus } from "./scheduleVocabulary";

/** A lesson that the school has arranged for the learner. Times are in Unix seconds. */
export class ArrangedLessonBean {
  id = noId();
  /** A `ClassLiveStatus` value; none for a lesson of a class. */
  type = 0;
  /** A `TeachingType` value, which may be missing. */
  class_type = 0;
  /** A `TimesStatus` value. */
  times_status = 0;
  attend_status = 0;
  /** What the learner and the teacher say of it. */
  s_remark = "";
  t_remark = "";
  /** 1 when leave may be asked for. */
  is_leave = 0;
  student_times_id = noId();
  arrange_id = noId();
  course_type: PeriodTypeEnum = 0;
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
  /** The only file of a lesson of a class. */
  notes_url = noFile();
  notes_name = "";
  /** 0 while there are messages that the learner hasn't read. */
  is_read = 1;
  room_video_id = asSent();

  get isOneToOne(): boolean {
    return this.type === ClassLiveStatus.OTO_CLASS;
  }

  get isOfClass(): boolean {
    return !this.isOneToOne && this.type !== ClassLiveStatus.OTD_CLASS;
  }

  get isFace(): boolean {
    return this.class_type === TeachingType.FACE;
  }

  get isCancelled(): boolean {
    return this.times_status === TimesStatus.CANCELLED;
  }

  get kind(): string {
    const kind = this.isOfClass ? ClassLiveStatus.GROUP_CLASS : this.type;
    return ClassLiveStatusText[kind] ?? "";
  }

  get title(): string {
    return [this.chapter_title, this.subject_name].filter(Boolean).join(" ");
  }

  get files(): CoursewareBean[] {
    const { id, notes_url: ware_url, notes_name: ware_filename } = this;
    if (!this.isOfClass || !ware_url) return this.notes;
    return [Object.assign(new CoursewareBean(), { id, ware_url, ware_filename })];
  }

  /** Where it is held; nothing for a lesson that has files to show. */
  get places(): string[] {
    const { province, city, distinct, address } = this;
    if (this.files.length > 0) return [];
    const places: string[] = [];
    const hasRoom = this.isOneToOne || (this.isOfClass && this.isFace);
    if (this.class_name && hasRoom) places.push(`上课教室：${this.room_name}`);
    const street = province + city + distinct + address;
    if (this.isFace && !this.isOfClass && street) places.push(`上课地点：${street}`);
    return places;
  }
}
