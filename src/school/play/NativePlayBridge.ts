import { type Id, type PlainRecord, plainToClass, readId } from "../../core/beans";
import { errand, type Here } from "../../core/errand";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { NativeAction } from "../../core/host/NativeAction";
import { openLink } from "../../core/host/openLink";
import { withLoadingDialog } from "../../core/host/withLoadingDialog";
import { NoAnswer } from "../../core/http/NoAnswer";
import { routeTo } from "../../core/router/RouterManager";
import { checkEmpty } from "../../core/text/checkEmpty";
import { CommonApi } from "../common/CommonApi";
import { PlayBackProgress } from "../common/commonBeans";
import { isAudio, isSmallGroup, isVideo } from "../course/courseLabels";
import type { PeriodTypeEnum } from "../course/periodVocabulary";
import { globalStore } from "../globalStore";
import { firstRecord } from "./firstRecord";
import { LESSON_WATCHED, RoomTypeEnum } from "./playVocabulary";
import { isFastDoubleClick } from "./timingGuards";
import { WatchProgressReporter } from "./WatchProgressReporter";

/**
 * Opens a lesson that may be played: in the host's rooms and its video player, or, in a browser, on the pages that
 * stand in for them.
 */

/** With this a browser asks for a room. */
export interface WebRoomQuery {
  /** A `RoomTypeEnum` value. */
  type?: number;
  arrange_id?: Id;
  meeting_id?: Id;
}

export interface WebLesson {
  course_id: Id;
  chapter_id?: Id;
  period_id?: Id;
  query?: WebRoomQuery;
  /** Learners speak up in it, which the phone app does better. */
  isForApp?: boolean;
}

const toText = (value: unknown) => String(value ?? "");

/** The `type` of a room's token that stands for a recorded video. */
const RECORDED = 2;

/** The host calls it when a room has closed. The pages below show what has become of the lesson. */
const showState = () => sendEvent(LESSON_WATCHED);

let starts = 0;

/** An errand that opens a lesson. Of several that were started while the school is slow, the last one opens. */
function opening<Args extends unknown[]>(work: (here: Here, ...args: Args) => Promise<void>) {
  // With its number each start is an errand of its own: one that joined an earlier start would no longer be the last.
  const open = errand((here, start: number, ...args: Args) =>
    work((act) => (start === starts ? here(act) : undefined), ...args),
  );
  return (...args: Args) => open(++starts, ...args);
}

/** Drops the second of two quick taps, anywhere in the app. */
const guarded =
  <Args extends unknown[]>(open: (...args: Args) => Promise<void>) =>
  async (...args: Args): Promise<void> => {
    if (!isFastDoubleClick()) await open(...args);
  };

/** Whether the school has a phone app. A link may open a lesson before the settings come. */
async function hasAppToOffer(): Promise<boolean> {
  const { configStore } = globalStore;
  await configStore.known();
  return configStore.configs.other_setting?.app_download_on === 1;
}

/** Gives what opens the lesson, once the loading dialog has gone. */
type Prepared = Promise<() => void>;

/** Plays a video from where the learner left it. */
async function prepareVideo(chapterId: Id, video: PlainRecord): Prepared {
  const progressTime = await WatchProgressReporter.getStart(readId(chapterId)).catch(() => 0);
  return () => {
    // Until then another film may go on in the small window.
    WatchProgressReporter.stopUploadClearAccumulateTimer();
    NativeAction.playFullScreenVideo({ ...video, progressTime });
  };
}

/** The record that the host wants, of all that the school sends with a room code; later sources win. */
function roomRecord(reply: PlainRecord, chapterId: Id, periodId: Id): PlainRecord {
  const user = firstRecord(reply.user_info);
  const record = {
    ...firstRecord(reply.token_info),
    user_name: user?.user_name,
    chapter_id: chapterId || 0,
    periods_id: periodId || 0,
    double_speed_play: reply.double_speed_play,
    enable_live_sell: reply.enable_live_sell,
    course_id: reply.course_id,
    course_type: reply.periods_type,
    live_type: reply.live_type,
    ...firstRecord(reply.room_info),
    user_number: toText(user?.user_number),
  };
  return Object.fromEntries(Object.entries(record).filter(([, value]) => !checkEmpty(value)));
}

interface Lesson {
  chapterId?: Id;
  periodId?: Id;
  roomType?: RoomTypeEnum;
  arrangeId?: Id;
  meetingId?: Id;
  courseId?: Id;
  lessonKind?: PeriodTypeEnum;
}

async function prepareOnPhone({
  chapterId = "",
  periodId = "",
  roomType = RoomTypeEnum.OTHER,
  arrangeId,
  meetingId,
  courseId,
  lessonKind = 0,
}: Lesson): Prepared {
  if (courseId && (isAudio(lessonKind) || isVideo(lessonKind))) {
    const video = await CommonApi.getVideoParams(readId(chapterId), readId(courseId));
    const own = { chapter_id: chapterId, periods_id: periodId };
    const user_number = toText(video.user_number);
    return prepareVideo(chapterId, { ...video, ...own, user_number });
  }

  const reply = await CommonApi.getAppStudentRoomCode({
    chapter_id: chapterId,
    periods_id: periodId,
    type: roomType,
    arrange_id: arrangeId,
    meeting_id: meetingId,
  });
  const token = firstRecord(reply.token_info);
  if (!token || !firstRecord(reply.user_info)) throw new NoAnswer("The room has no token");
  const room = roomRecord(reply, chapterId, periodId);
  if (Number(token.type) === RECORDED) return prepareVideo(chapterId, room);
  return () =>
    NativeAction.playSVLLiveOrPlayBackMedia(
      room,
      {
        isLive: token.sub_type === "zhibo",
        isSmallGroup: isSmallGroup(Number(reply.periods_type)),
        isSelling: Boolean(Number(reply.enable_live_sell)),
      },
      showState,
    );
}

async function openInBrowser(
  here: Here,
  { course_id, chapter_id = 0, period_id = 0, query = {}, isForApp = false }: WebLesson,
): Promise<void> {
  const isMeeting = query.type === RoomTypeEnum.CLASSMEETING;
  const ids = { course_id: isMeeting ? 0 : course_id, chapter_id: isMeeting ? 0 : chapter_id };
  await CommonApi.getPcRoomCode(ids.course_id, ids.chapter_id, { ...query });
  const isInApp = (isForApp || query.type === RoomTypeEnum.OTOANDOTC) && (await hasAppToOffer());
  here(() => {
    if (isInApp) {
      const arrange_id = query.arrange_id ?? "";
      routeTo("playMiddle", { chapter_id: ids.chapter_id, period_id, arrange_id });
    } else {
      routeTo("livePlay", { ...ids, period_id, ...query });
    }
  });
}

async function openOneToOne(here: Here, courseId: Id, liveStatus: number): Promise<void> {
  if ((liveStatus === 0 || liveStatus === 1) && (await hasAppToOffer())) {
    here(() => routeTo("playMiddle", { course_id: courseId }));
    return;
  }
  const room = await CommonApi.getWebLiveRoomCode(courseId);
  here(() => openLink(room.web_url));
}

export const NativePlayBridge = {
  /** The live room or the playback of a one-to-one lesson. */
  playOTOLiveMedia: guarded(
    opening(async (here, courseId: string) => {
      const room = await CommonApi.getLiveRoomCode(courseId);
      here(() =>
        NativeAction.playOTOLiveOrPlayBackMedia(room, room.sub_type !== "huifang", showState),
      );
    }),
  ),

  /** Any other lesson. */
  playNormalVideoORLive: guarded(
    opening(async (here, lesson: Lesson) => {
      here(await withLoadingDialog(prepareOnPhone(lesson)));
    }),
  ),

  /** Reports the playback of a one-to-one lesson. */
  commitPlayBackProgress(progress: unknown): void {
    const { course_basis_id, course_periods_id, total_time, last_time, current_time } =
      plainToClass(PlayBackProgress, progress);
    CommonApi.getAppCoursePlayBack({
      course_basis_id,
      course_periods_id,
      total_time,
      last_time,
      current_time,
    }).catch(() => {});
  },

  /** Opens a one-to-one lesson in a browser; the live status 0 and 1 stand for one that isn't over. */
  webPlayOto: guarded(opening(openOneToOne)),

  /** Any other lesson. */
  webPlay: guarded(opening(openInBrowser)),
};
