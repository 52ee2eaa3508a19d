/*
 * Binds the shared conversation page to one lesson: it takes the lesson's id from the route and
 * hands the page the calls that load, send and delete messages, and the cell that draws them.
 */
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStore } from "../../../school/globalStore";
import { ScheduleApi } from "../../../school/schedule/ScheduleApi";
import { CommunicatePage } from "../../../ui/communicate/CommunicatePage";
import { ScheduleCommunicateCell } from "./ScheduleCommunicateCell";

/** What learner and teacher write to each other about an arranged lesson. */
export default function ScheduleCommunicateScreen(props: ScreenProps<"scheduleCommunicate">) {
  // A route without an `id` gives 0, which then goes into the subject and the requests.
  const { id = 0 } = globalRouter.getParams(props);
  const { accountStore } = globalStore;
  // The callbacks read `accountStore.user_id` when they run, so a request carries the id that
  // holds at that moment.
  return (
    <CommunicatePage
      subject={`lesson ${id}`}
      onFetch={() => ScheduleApi.getChatList(id, accountStore.user_id)}
      onSend={(draft) => ScheduleApi.submitChatInfo(id, accountStore.user_id, draft)}
      onDelete={ScheduleApi.delete}
      Cell={ScheduleCommunicateCell}
    />
  );
}
