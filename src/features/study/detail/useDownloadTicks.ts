import { useEffect, useReducer } from "react";
import { toRecord } from "../../../core/beans";
import { addNativeEventListener } from "../../../core/events/EventListenerHelper";
import { DOWNLOAD_USER_INFO as Key } from "../../../core/host/hostVocabulary";
import { isAndroid, isWeb } from "../../../core/platform/platform";
import type { PeriodBean } from "../../../school/course/outlineBeans";
import { useSeconds } from "../../../ui/kit/useSeconds";

/**
 * Redraws the component every second while a download of the lesson may run, since only the host knows its progress.
 * The iPhone host tells when a download begins; on Android it is redrawn all the time.
 */
export function useDownloadTicks({ id, lessonId, video_id }: PeriodBean): void {
  const [changes, redraw] = useReducer((count: number) => count + 1, Number(isAndroid()));
  useSeconds(changes > 0);
  useEffect(() => {
    if (isWeb()) return undefined;
    const host = addNativeEventListener("downLoadManagerPropertyChange", (data) => {
      const download = toRecord(data);
      const is = (key: string, value: unknown) => String(download[key]) === String(value);
      const isThisVideo = is(Key.SVL_DOWNLOAD_VIDEO_ID, video_id) && is(Key.SVL_CHAPTER_ID, id);
      if (isThisVideo || is(Key.SVL_COURSE_PERIOD_ID, lessonId)) redraw();
    });
    return () => host.remove();
  }, [id, lessonId, video_id]);
}
