import { useEffect } from "react";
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
    // From now on, since it opens only where the learner still is.
    void open(props.route.name, globalRouter.getParams(props));
  }, []);
  return <LoadingStateView />;
}

function open(page: string, params: RouteParams): Promise<void> {
  const { chapter_id, period_id, arrange_id, meeting_id, course_id, type, isSmallCourse } =
    params as Record<string, string | undefined>;
  const lesson = { chapterId: chapter_id, periodId: period_id, courseId: course_id };
  if (isSmallCourse === "1") return playMicroLesson({ id: Number(chapter_id), title: "" });
  if (page === "video") {
    const lessonKind = PeriodTypeEnum.VIDEO_CLASS;
    return NativePlayBridge.playNormalVideoORLive({ ...lesson, lessonKind });
  }
  const room = { arrangeId: arrange_id, meetingId: meeting_id };
  if (page === "livePlay") {
    const roomType = (Number(type) || RoomTypeEnum.OTHER) as RoomTypeEnum;
    return NativePlayBridge.playNormalVideoORLive({ ...lesson, ...room, roomType });
  }
  // The invitation to the app stands for one-to-one lessons, those of packages, and public ones.
  if (course_id) return NativePlayBridge.playOTOLiveMedia(course_id);
  const roomType = arrange_id ? RoomTypeEnum.OTOANDOTC : RoomTypeEnum.PUBLICCOURSE;
  return NativePlayBridge.playNormalVideoORLive({ ...lesson, ...room, roomType });
}
