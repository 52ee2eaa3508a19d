import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { CommunicateApi, type LessonParties } from "../../school/appointment/CommunicateApi";
import { globalStore } from "../../school/globalStore";
import { CommunicatePage } from "../../ui/communicate/CommunicatePage";

/** What learner and teacher write to each other about a booked one-to-one lesson. */
export default function CommunicateScreen(props: ScreenProps<"communicate">) {
  const { id = 0, teacher_id = 0 } = globalRouter.getParams(props);
  // Read at each request: a visitor may sign in while the page is open.
  const parties = (): LessonParties => ({
    oto_course_id: id,
    teacher_id,
    user_id: globalStore.accountStore.user_id,
  });
  return (
    <CommunicatePage
      subject={`one-to-one lesson ${id} ${teacher_id}`}
      needsText
      onFetch={() => CommunicateApi.getInfo(parties())}
      onSend={(draft) => CommunicateApi.submit(parties(), draft)}
      onDelete={CommunicateApi.delete}
    />
  );
}
