import type { Id } from "../../core/beans";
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
import { NewCourseTypeEnum, PeriodTypeEnum } from "../course/periodVocabulary";
import { ShopTypeEnum } from "../order/orderVocabulary";
import { NativePlayBridge, type OnVideo, type WebRoomQuery } from "./NativePlayBridge";
import { RoomTypeEnum } from "./playVocabulary";

/** Decides where a lesson opens once it may be played. */

/** The rooms of a lesson with two teachers; public courses name a room of their own, which stands for none. */
export type Room = "" | "big" | "small" | "1";

/** What the way to a room or player reads of a lesson; the study centre, the calendar and the schedule each have some. */
export interface PlayLesson {
  id?: Id;
  period_id?: Id;
  periods_id?: Id;
  course_id?: Id;
  course_basis_id?: Id;
  arrange_id?: Id;
  periods_title?: string;
  periods_type?: number;
  course_type?: number;
  /** With how many learners a lesson of a package is held. */
  type?: number;
  play_type?: number;
  live_status?: number;
  min_class?: number;
  min_play_type?: number;
  content?: string;
}

/** The course of a lesson. Its `course_type` holds the kind of the lesson. */
export interface PlayCourse {
  id?: Id;
  course_id?: Id;
  course_type?: number;
  periods_type?: number;
}

/** Ends when the lesson is open; nothing where no room had to be asked for. */
type Opening = Promise<void> | undefined;

const WITHOUT_LIVE_STATE: number[] = [
  PeriodTypeEnum.VIDEO_CLASS,
  PeriodTypeEnum.AUDIO_CLASS,
  PeriodTypeEnum.SYSTEM_CLASS,
  PeriodTypeEnum.PICTURE_CLASS,
];

/** What a browser asks a lesson's room for with. */
function getParams(lesson: PlayLesson, room: Room, kind: number | undefined): WebRoomQuery {
  switch (kind) {
    case PeriodTypeEnum.DOUBLE_TEACHER_CLASS:
      return { type: room === "big" ? RoomTypeEnum.OTHER : RoomTypeEnum.SMALLROOM };
    case ShopTypeEnum.PERIODS_PACKAGE:
      return {
        type: lesson.type === 1 || lesson.type === 2 ? RoomTypeEnum.OTOANDOTC : RoomTypeEnum.CLASS,
        arrange_id: lesson.arrange_id || lesson.id,
      };
    case NewCourseTypeEnum.PUBLIC_COURSE:
      return { type: RoomTypeEnum.PUBLICCOURSE };
    case PeriodTypeEnum.ALL:
      return { type: RoomTypeEnum.CLASSMEETING, meeting_id: lesson.id };
    default:
      return { type: RoomTypeEnum.OTHER };
  }
}

function webPlayChoose(lesson: PlayLesson, room: Room, course: PlayCourse): Opening {
  const kind = lesson.periods_type ?? 0;
  const course_id = course.course_id || course.id || 0;
  const chapter_id = lesson.id ?? 0;
  if (isVideo(kind) || isAudio(kind)) {
    routeTo("video", { chapter_id, course_id, title: lesson.periods_title });
    return undefined;
  }
  return NativePlayBridge.webPlay({
    course_id,
    chapter_id: isPublic(course.periods_type ?? 0) ? 0 : chapter_id,
    period_id: lesson.period_id || lesson.periods_id,
    play_type: lesson.play_type,
    course_type: course.course_type,
    live_status: lesson.live_status,
    // Not every course tells the kind of its lessons; the caller has put that of this lesson into `course_type`.
    query: getParams(lesson, room, course.periods_type || course.course_type),
    period_info: { ...lesson },
  });
}

function playNativeVideoORLive(lesson: PlayLesson, room: Room, onVideo?: OnVideo): Opening {
  const kind = lesson.periods_type ?? 0;
  if (isOto(kind))
    return NativePlayBridge.playOTOLiveMedia(String(lesson.course_basis_id || lesson.course_id));
  const own = { courseId: lesson.course_id, lessonKind: kind, meetingId: 0 };
  const request = isPublicCourse(lesson.course_type ?? 0)
    ? {
        chapterId: 0,
        periodId: String(lesson.periods_id || lesson.period_id || lesson.id),
        roomType: RoomTypeEnum.PUBLICCOURSE,
      }
    : {
        chapterId: String(lesson.id),
        roomType: room === "small" ? RoomTypeEnum.SMALLROOM : RoomTypeEnum.OTHER,
      };
  return NativePlayBridge.playNormalVideoORLive({ ...own, ...request, onVideo });
}

export const PlayerHelper = {
  /** Whether lessons of a kind are live at some time. */
  showPlayType: (kind: number) => !WITHOUT_LIVE_STATE.includes(kind),

  /** Over, without a playback. */
  noPlayBcak: (playType: number) =>
    playType === PlayStatus.END || playType === PlayStatus.END_NOT_ALLOW_PLAY_BACK,

  /** Whether learners must choose between the playbacks of the big and the small room. */
  showPlaybackAboutShuangshi: ({ course_type, min_class, min_play_type, play_type }: PlayLesson) =>
    isDoubleTeacher(course_type ?? 0) &&
    ((min_class === 1 && min_play_type === PlayStatus.END_PLAY_BACK) ||
      play_type === PlayStatus.END_PLAY_BACK),

  play(lesson: PlayLesson, course: PlayCourse, room: Room = "", onVideo?: OnVideo): Opening {
    const { periods_type = 0, content = "", live_status = Number.NaN } = lesson;
    if (isFace(periods_type) || isImgTxt(periods_type)) {
      const text = isFace(periods_type) ? content : "";
      if (text || isImgTxt(periods_type))
        routeTo("studyPictureCourse", { chapter_id: lesson.id ?? 0, content: text });
      return undefined;
    }
    if (isWeb()) {
      const play_type = lesson.play_type || (live_status <= 1 ? PlayStatus.LOADING : 0);
      return webPlayChoose({ ...lesson, play_type }, room, course);
    }
    const course_type = isPublicCourse(course.course_type ?? 0)
      ? NewCourseTypeEnum.PUBLIC_COURSE
      : lesson.course_type;
    return playNativeVideoORLive(
      { ...lesson, course_id: course.course_id, course_type },
      room,
      onVideo,
    );
  },
};
