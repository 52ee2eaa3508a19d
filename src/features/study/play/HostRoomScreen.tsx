import { useEffect } from "react";
import { readId } from "../../../core/beans";
import { globalRouter } from "../../../core/router/RouterManager";
import type { RouteParams } from "../../../core/router/routes";
import type { ScreenProps } from "../../../core/router/routeTable";
import { PeriodTypeEnum } from "../../../school/course/periodVocabulary";
import { NativePlayBridge } from "../../../school/play/NativePlayBridge";
import { RoomTypeEnum } from "../../../school/play/playVocabulary";
import { playMicroLesson } from "../../../school/practise/playMicroLesson";
import { LoadingStateView } from "../../../ui/states/LoadingStateView";

/** A link from a browser's page for a lesson: opens the same lesson in the host, and leaves. */
export default function HostRoomScreen(props: ScreenProps<"video" | "livePlay" | "playMiddle">) {
  useEffect(() => {
    globalRouter.goBack();
    // After going back: the lesson opens only if the learner is still on the page where it was asked for.
    void open(props.route.name, globalRouter.getParams(props));
  }, []);
  return <LoadingStateView />;
}

function open(page: string, params: RouteParams): Promise<void> {
  const { chapter_id, period_id, arrange_id, meeting_id, course_id, type, isSmallCourse } =
    params as Record<string, string | undefined>;
  if (isSmallCourse === "1") return playMicroLesson({ id: readId(chapter_id), title: "" });
  const lesson = {
    chapterId: readId(chapter_id) ? chapter_id : 0,
    periodId: period_id,
    courseId: course_id,
  };
  if (page === "video") {
    const lessonKind = PeriodTypeEnum.VIDEO_CLASS;
    return NativePlayBridge.playNormalVideoORLive({ ...lesson, lessonKind });
  }
  // The invitation to the app names the course of a one-to-one lesson alone.
  if (page === "playMiddle" && course_id) return NativePlayBridge.playOTOLiveMedia(course_id);

  const room = { arrangeId: arrange_id, meetingId: meeting_id };
  const asked = Number(type) as RoomTypeEnum;
  let roomType = asked || RoomTypeEnum.OTHER;
  if (arrange_id) roomType = asked || RoomTypeEnum.OTOANDOTC;
  else if (!meeting_id && !lesson.chapterId) roomType = RoomTypeEnum.PUBLICCOURSE;
  return NativePlayBridge.playNormalVideoORLive({ ...lesson, ...room, roomType });
}
