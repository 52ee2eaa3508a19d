import { useEffect, useState } from "react";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { CommonApi } from "../../../school/common/CommonApi";
import { WebPage } from "../../../ui/html/WebPage.web";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { ErrorStateView } from "../../../ui/states/ErrorStateView";
import { LoadingStateView } from "../../../ui/states/LoadingStateView";
import { reasonOf } from "./reasonOf";

/** What a room may ask the learner for. */
const DEVICES = "autoplay; camera; microphone; fullscreen; display-capture";

/** The school's web room: a lesson that runs, or its playback. */
export default function LivePlayScreen(props: ScreenProps<"livePlay">) {
  const [room, setRoom] = useState<{ address?: string; failure?: string }>({});
  const enter = async () => {
    setRoom({});
    const {
      course_id = 0,
      chapter_id = 0,
      type,
      arrange_id,
      meeting_id,
    } = globalRouter.getParams(props);
    try {
      const query = { type, arrange_id, meeting_id };
      const { web_url } = await CommonApi.getPcRoomCode(course_id, chapter_id, query);
      setRoom(web_url ? { address: web_url } : { failure: "教室还没有开放，请稍后再试" });
    } catch (refusal) {
      setRoom({ failure: reasonOf(refusal) });
    }
  };
  useEffect(() => void enter(), []);

  if (room.failure) {
    return wrapWithSafe(
      <ErrorStateView isNetError={false} errorText={room.failure} onPress={enter} />,
    );
  }
  return wrapWithSafe(
    room.address ? (
      <WebPage source={{ uri: room.address }} allow={DEVICES} />
    ) : (
      <LoadingStateView />
    ),
  );
}
