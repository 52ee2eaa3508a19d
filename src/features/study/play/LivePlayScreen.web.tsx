import { useEffect, useState } from "react";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { CommonApi } from "../../../school/common/CommonApi";
import { WebPage } from "../../../ui/html/WebPage.web";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { LoadedView } from "../../../ui/states/LoadedView";
import { LessonInApp } from "./LessonInApp.web";

/** What a room may use. */
const DEVICES = "autoplay; camera; microphone; fullscreen; display-capture";

/** The school's web room: a lesson that runs, or its playback. */
export default function LivePlayScreen(props: ScreenProps<"livePlay">) {
  const load = async () => {
    const {
      course_id = 0,
      chapter_id = 0,
      type,
      arrange_id,
      meeting_id,
    } = globalRouter.getParams(props);
    const query = { type, arrange_id, meeting_id };
    return (await CommonApi.getPcRoomCode(course_id, chapter_id, query)).web_url;
  };
  return wrapWithSafe(
    <LoadedView staysOnReturn load={load}>
      {/* Not every school has rooms for browsers. */}
      {(uri) => (uri ? <Room uri={uri} /> : <LessonInApp />)}
    </LoadedView>,
  );
}

/** The room closes when the session ends, and opens again after the sign-in. */
function Room({ uri }: { uri: string }) {
  const [isInside, setInside] = useState(true);
  useEffect(() => {
    setInside(true);
    return () => setInside(false);
  }, []);
  return isInside ? <WebPage source={{ uri }} allow={DEVICES} /> : null;
}
