import { isWeb } from "../../../core/platform/platform";
import {
  isDoubleTeacher,
  isFace,
  isImgTxt,
  isLive,
  isStudyPlayBackEnd,
  showStudyPlayBackView,
} from "../../../school/course/courseLabels";
import type { PeriodBean } from "../../../school/course/outlineBeans";
import { globalStore } from "../../../school/globalStore";

/** What the row of a lesson shows, both in a course and in a class. */

/** Lessons to read, and those in a classroom. */
const isFilmless = ({ periods_type }: PeriodBean) => isImgTxt(periods_type) || isFace(periods_type);

export const isTrial = (lesson: PeriodBean) => !isFilmless(lesson) && lesson.is_try_see !== 0;

/** Whether the lesson takes place at a fixed time. Its row then shows that and the teachers. */
export const hasTime = ({ periods_type }: PeriodBean) =>
  isFace(periods_type) || isLive(periods_type) || isDoubleTeacher(periods_type);

/** The first two names, with "等" behind them, or the only one. */
export function teachersText(lesson: PeriodBean): string {
  const names = lesson.teachers;
  return names.length > 1 ? `${names[0]}${names[1]} 等` : (names[0] ?? "");
}

/** A lesson with two teachers, once its rooms have closed, offers the playback of each. */
export const hasRooms = ({ periods_type, play_type, min_play_type }: PeriodBean) =>
  isDoubleTeacher(periods_type) &&
  (showStudyPlayBackView(play_type) || showStudyPlayBackView(min_play_type));

/** One of the two rooms of a lesson with two teachers. */
export type TeacherRoom = "big" | "small";

export const hasPlayback = ({ play_type, min_play_type }: PeriodBean, room: TeacherRoom): boolean =>
  isStudyPlayBackEnd(room === "big" ? play_type : min_play_type);

/** Whether the film can be downloaded. Schools can switch that off, and browsers can't do it. */
export function isDownloadable(lesson: PeriodBean): boolean {
  const isOffered = String(globalStore.configStore.configs.course_setting?.is_cached ?? 1) === "1";
  return isOffered && !isWeb() && !isFilmless(lesson) && lesson.is_download !== 2;
}
