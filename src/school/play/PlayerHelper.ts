import { type Id, readId } from "../../core/beans";
import { isWeb } from "../../core/platform/platform";
import { routeTo } from "../../core/router/RouterManager";
import {
  isAudio,
  isDoubleTeacher,
  isFace,
  isImgTxt,
  isOto,
  isPublic,
  isPublicCourse,
  isVideo,
} from "../course/courseLabels";
import { PlayStatus } from "../course/courseVocabulary";
import { type NewCourseTypeEnum, PeriodTypeEnum } from "../course/periodVocabulary";
import { NativePlayBridge } from "./NativePlayBridge";
import { RoomTypeEnum } from "./playVocabulary";

/** Decides where a lesson opens once it may be played. */

/** The rooms of a lesson with two teachers. The "1" of public courses means neither. */
export type Room = "" | "big" | "small" | "1";

/** What decides where a lesson opens. The records of the study centre and of the calendar each have some of it. */
export interface PlayLesson {
  id?: Id;
  period_id?: Id;
  periods_id?: Id;
  course_id?: Id;
  course_basis_id?: Id;
  periods_title?: string;
  periods_type?: PeriodTypeEnum;
  play_type?: number;
  live_status?: number;
  min_class?: number;
  min_play_type?: number;
  content?: string;
}

/** The course of a lesson. A public class is a course with one lesson, and has the kind of that, too. */
export interface PlayCourse {
  id?: Id;
  course_id?: Id;
  course_type?: NewCourseTypeEnum;
  periods_type?: PeriodTypeEnum;
}

/** Ends when the lesson is open; nothing where no room had to be asked for. */
type Opening = Promise<void> | undefined;

const WITHOUT_LIVE_STATE: number[] = [
  PeriodTypeEnum.VIDEO_CLASS,
  PeriodTypeEnum.AUDIO_CLASS,
  PeriodTypeEnum.SYSTEM_CLASS,
  PeriodTypeEnum.PICTURE_CLASS,
];

const isFilm = (kind: PeriodTypeEnum) => isVideo(kind) || isAudio(kind);

function playInBrowser(lesson: PlayLesson, course: PlayCourse, room: Room): Opening {
  const { id = 0, periods_type: kind = 0, live_status = Number.NaN } = lesson;
  const course_id = course.course_id || course.id || 0;
  if (isFilm(kind)) {
    routeTo("video", { chapter_id: id, course_id, title: lesson.periods_title });
    return undefined;
  }
  if (isOto(kind)) {
    // Outlines in the catalogue tell only the play state, which counts from 1.
    const status = live_status || Math.max(0, (lesson.play_type ?? 0) - 1);
    return NativePlayBridge.webPlayOto(lesson.course_basis_id || course_id, status);
  }

  const play_type = lesson.play_type || (live_status <= 1 ? PlayStatus.LOADING : 0);
  const isInSmallRoom = isDoubleTeacher(kind) && room !== "big";
  // Browsers ask for a public class by its course alone; the phone app, if it takes over, by its period.
  const isAlone = isPublic(course.periods_type ?? 0);
  return NativePlayBridge.webPlay({
    course_id,
    chapter_id: isAlone ? 0 : id,
    period_id: readId(lesson.period_id) || lesson.periods_id || (isAlone ? id : 0),
    query: { type: isInSmallRoom ? RoomTypeEnum.SMALLROOM : RoomTypeEnum.OTHER },
    isForApp:
      play_type === PlayStatus.LOADING &&
      (isPublicCourse(course.course_type ?? 0) || isPublic(kind)),
  });
}

function playOnPhone(lesson: PlayLesson, course: PlayCourse, room: Room): Opening {
  const { id = 0, periods_type: kind = 0 } = lesson;
  const { course_id, course_type = 0 } = course;
  if (isOto(kind)) {
    const ownId = lesson.course_basis_id || course_id || course.id;
    return NativePlayBridge.playOTOLiveMedia(String(ownId));
  }
  const request =
    isPublicCourse(course_type) && !isFilm(kind)
      ? {
          chapterId: 0,
          periodId: String(lesson.periods_id || readId(lesson.period_id) || id),
          roomType: RoomTypeEnum.PUBLICCOURSE,
        }
      : {
          chapterId: String(id),
          roomType: room === "small" ? RoomTypeEnum.SMALLROOM : RoomTypeEnum.OTHER,
        };
  const own = { courseId: course_id, lessonKind: kind, meetingId: 0 };
  return NativePlayBridge.playNormalVideoORLive({ ...own, ...request });
}

export const PlayerHelper = {
  /** Whether lessons of a kind are live at some time. */
  showPlayType: (kind: PeriodTypeEnum) => !WITHOUT_LIVE_STATE.includes(kind),

  /** Over, without a playback. */
  noPlayBcak: (playType: number) =>
    playType === PlayStatus.END || playType === PlayStatus.END_NOT_ALLOW_PLAY_BACK,

  /** Whether learners must choose between the playbacks of the big and the small room. */
  showPlaybackAboutShuangshi: ({ periods_type, min_class, min_play_type, play_type }: PlayLesson) =>
    isDoubleTeacher(periods_type ?? 0) &&
    ((min_class === 1 && min_play_type === PlayStatus.END_PLAY_BACK) ||
      play_type === PlayStatus.END_PLAY_BACK),

  play(lesson: PlayLesson, course: PlayCourse, room: Room = ""): Opening {
    const { periods_type = 0, content = "" } = lesson;
    if (isFace(periods_type) || isImgTxt(periods_type)) {
      const text = isFace(periods_type) ? content : "";
      if (text || isImgTxt(periods_type))
        routeTo("studyPictureCourse", { chapter_id: lesson.id ?? 0, content: text });
      return undefined;
    }
    if (isWeb()) return playInBrowser(lesson, course, room);
    return playOnPhone(lesson, course, room);
  },
};
