import {
  asSent,
  beanList,
  type Id,
  noFile,
  noId,
  numberOrNone,
  readId,
  textList,
} from "../../core/beans";
import { firstLetters } from "../../core/text/firstLetters";
import { PeriodTypeEnum } from "./periodVocabulary";

/** The outline of a course, on its page in the catalogue and in the study centre. Times are texts to show. */

/** A file that belongs to a lesson. */
export class DatuBean {
  datum_id = noId();
  file_name = "";
  file_url = noFile();
}

export class PeriodBean {
  /** What room and play requests call the chapter. */
  id = noId();
  /** The lesson itself, under one name or the other; `lessonId` gives it. */
  period_id = asSent();
  periods_id = noId();
  /** The course that a one-to-one lesson belongs to. */
  course_basis_id = noId();
  periods_title = "";
  /** The chapter, and the subject. */
  title = "";
  classify_name = "";
  periods_type: PeriodTypeEnum = 0;
  /** The kind as the outline reports it: 16 has two teachers, 7 is held in a classroom. */
  course_type = 0;
  /** A `PlayStatus` value. */
  play_type = 0;
  live_status = numberOrNone();
  /** The small room of a lesson with two teachers: 1 when there is one, and its `play_type`. */
  min_class = 0;
  min_play_type = 0;
  /** Minutes. */
  periods_length = 0;
  start_play = "";
  end_play = "";
  teachers = textList("teacher_name");
  /** 0 for a lesson that can't be tried; records that don't say count as trials. */
  is_try_see = numberOrNone();
  /** HTML, of a lesson in a classroom. */
  content = "";
  datum = beanList(DatuBean);

  // The learner's own part in it.
  video_id = asSent();
  /** 2 forbids the download. */
  is_download = 0;
  /** Per cent watched. */
  progress_rate = asSent(0);
  /** 1 when leave may be asked for, 2 when not; 0 shows nothing of leave. */
  leave_allow = 0;
  /** A `LeaveStatusEnum` value. */
  leave_status = 0;
  /** 1 when the class teacher decides on leave. */
  is_approve = 0;

  get lessonId(): Id {
    return readId(this.period_id) || this.periods_id;
  }

  /** Who teaches the lesson, as its row has room for it. */
  teacherName(): string {
    const hasTwo = this.course_type === PeriodTypeEnum.DOUBLE_TEACHER_CLASS;
    return firstLetters(hasTwo ? this.teachers.join(",") : (this.teachers[0] ?? ""), 10);
  }
}

export class ChapterBean {
  id = noId();
  title = "";
  child = beanList(PeriodBean);
}

/** An outline has lessons, or chapters that hold them. */
export interface Outline {
  chapters: ChapterBean[];
  periods: PeriodBean[];
}
