import type { Id } from "../../core/beans";
import { errand } from "../../core/errand";
import { NativeAction } from "../../core/host/NativeAction";
import { isWeb } from "../../core/platform/platform";
import { routeTo } from "../../core/router/RouterManager";
import { WatchProgressReporter } from "../play/WatchProgressReporter";
import { PractiseApi } from "./PractiseApi";

/** Plays a micro-lesson over the whole screen. `onEnd` is called when the host's player has closed. */
export const playMicroLesson = errand(
  async (here, { id, title }: { id: Id; title: string }, onEnd?: () => void) => {
    if (isWeb()) {
      routeTo("video", { chapter_id: id, course_id: 0, isSmallCourse: "1", title });
      return;
    }
    const record = await PractiseApi.getPlaySmallCourseToken(id);
    here(() => {
      // The school doesn't keep how far it was watched, and the lesson before it mustn't go on in its place.
      WatchProgressReporter.stopUploadClearAccumulateTimer();
      NativeAction.playFullScreenVideo({ ...record, progressTime: 0 }, onEnd);
    });
  },
);
