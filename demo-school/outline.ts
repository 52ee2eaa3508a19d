import { asFilm, asPeriod } from "./aliases.ts";
import { existing, lessonsOf } from "./cards.ts";
import { formatTime } from "./clock.ts";
import type { Course, Lesson } from "./data/courses.ts";
import type { Call } from "./router.ts";

/** How the app sees the lessons of a course: all of it, or what one learner has made of it. */

const FACE = 7;
const TWO_TEACHERS = 16;

/** All lessons share one film, however long they say they are. */
export const FILM_SECONDS = 20;

/** 0 for lessons without a date, 1 not begun, 2 running, 4 over with a playback, 5 over without. */
export function playType({ start_play, end_play, has_no_replay }: Lesson, now: number): number {
  if (!start_play) return 0;
  if (now < start_play) return 1;
  if (now <= end_play) return 2;
  return has_no_replay ? 5 : 4;
}

/** Per cent of a lesson that the learner has watched. */
export function lessonRate({ data, learner }: Call, lesson: Lesson): number {
  const position = data.progress[`${learner?.id}-${lesson.id}`]?.furthest ?? 0;
  return Math.min(100, Math.round((position / FILM_SECONDS) * 100));
}

export function courseRate(call: Call, courseId: number): string {
  const rates = lessonsOf(call, courseId).map((lesson) => lessonRate(call, lesson));
  const sum = rates.reduce((total, rate) => total + rate, 0);
  return rates.length ? (sum / rates.length).toFixed(2) : "0.00";
}

function lessonRow(call: Call, lesson: Lesson) {
  const { data, now } = call;
  const { id, periods_type, start_play, end_play, materials, has_small_room } = lesson;
  const state = playType(lesson, now);
  return {
    id,
    // Schools write it under either name.
    [id % 2 ? "period_id" : "periods_id"]: asPeriod.of(id),
    periods_title: lesson.title,
    title: data.chapters[lesson.chapter_id]?.title ?? "",
    classify_name: data.courses[lesson.course_id]?.title ?? "",
    periods_type,
    course_type: periods_type === TWO_TEACHERS || periods_type === FACE ? periods_type : 0,
    periods_length: lesson.minutes,
    play_type: state,
    // Whether there is a small room, and its state.
    min_class: has_small_room ? 1 : 0,
    min_play_type: has_small_room ? state : 0,
    live_status: state && state - 1,
    start_play: start_play ? formatTime(start_play).slice(5) : "",
    end_play: start_play ? formatTime(end_play).slice(11) : "",
    teachers: existing(data.teachers, [lesson.teacher_id]).map(({ real_name }) => ({
      teacher_name: real_name,
    })),
    content: periods_type === FACE ? lesson.content : "",
    is_try_see: lesson.is_try_see,
    video_id: asFilm.of(id),
    is_download: state === 1 || state === 2 ? 2 : 1,
    progress_rate: lessonRate(call, lesson),
    datum: materials.map((material) => ({
      datum_id: material.id,
      file_name: material.file_name,
      file_url: material.file_url,
    })),
  };
}

/** Chapters with their lessons; a course of a single chapter has lessons alone. */
export function outlineOf(call: Call, course: Course) {
  const rows = (lessons: Lesson[]) => lessons.map((lesson) => lessonRow(call, lesson));
  const lessons = lessonsOf(call, course.id);
  const chapters = Object.values(call.data.chapters).filter(
    ({ course_id }) => course_id === course.id,
  );
  if (chapters.length < 2) return { chapters: [], periods: rows(lessons) };
  return {
    chapters: chapters.map(({ id, title }) => ({
      id,
      title,
      child: rows(lessons.filter(({ chapter_id }) => chapter_id === id)),
    })),
    periods: [],
  };
}
