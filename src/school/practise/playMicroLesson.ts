import { NativeAction } from "../../core/host/NativeAction";
import { showFailure } from "../../core/http/showFailure";
import { isWeb } from "../../core/platform/platform";
import { routeTo } from "../../core/router/RouterManager";
import { PractiseApi } from "./PractiseApi";

/** Plays a micro-lesson over the whole screen. `onEnd` is called when the host's player has closed. */
export async function playMicroLesson(
  { id, title }: { id: number; title: string },
  onEnd?: () => void,
): Promise<void> {
  if (isWeb()) {
    routeTo("video", { chapter_id: id, course_id: 0, isSmallCourse: "1", title });
    return;
  }
  const record = await PractiseApi.getPlaySmallCourseToken(id).catch(showFailure);
  if (record) NativeAction.playFullScreenVideo({ ...record, progressTime: 0 }, onEnd);
}
