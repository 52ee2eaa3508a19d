import { useEffect, useState } from "react";
import { refusal } from "../../../core/http/refusal";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { CommonApi } from "../../../school/common/CommonApi";
import { WebPage } from "../../../ui/html/WebPage.web";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { LoadedView } from "../../../ui/states/LoadedView";

/** What a room may ask the learner for. */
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
    const { web_url } = await CommonApi.getPcRoomCode(course_id, chapter_id, query);
    if (web_url) return web_url;
    throw refusal("教室还没有开放，请稍后再试");
  };
  return wrapWithSafe(<LoadedView load={load}>{(uri) => <Room uri={uri} />}</LoadedView>);
}

/** The learner leaves the room when the session ends, and comes back to it after the sign-in. */
function Room({ uri }: { uri: string }) {
  const [isInside, setInside] = useState(true);
  useEffect(() => {
    setInside(true);
    return () => setInside(false);
  }, []);
  return isInside ? <WebPage source={{ uri }} allow={DEVICES} /> : null;
}
