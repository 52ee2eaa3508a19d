/*
 * Offers up to two ways to book, each with its own route and its own id. The store's flags decide
 * which buttons stand at the foot of the page, and a teacher with neither flag gets none.
 */
import { observer } from "mobx-react-lite";
import { routeTo } from "../../../core/router/RouterManager";
import { globalStore } from "../../../school/globalStore";
import { BarButton, FooterButton } from "../../../ui/page/FooterButton";
import type { TeacherDetailStore } from "./TeacherDetailStore";

/** The ways to book a lesson with the teacher. */
export const BookingButtons = observer(function BookingButtons({
  store: { id, periodsId, isBilling, isPeriods },
}: {
  store: TeacherDetailStore;
}) {
  // The two routes take different ids: a teacher with id 1 and an inviteTeacher.teacher_id of 42
  // opens PeriodsTeacherDetail with 42, but appointment_plan with 1.
  const bookPeriods = () => routeTo("PeriodsTeacherDetail", { teacher_id: periodsId });
  const bookLesson = () => routeTo("appointment_plan", { id });

  if (isBilling && isPeriods) {
    return (
      <FooterButton>
        <BarButton type="ghost" onPress={bookPeriods}>
          课时约课
        </BarButton>
        <BarButton type="primary" onPress={bookLesson}>
          计费约课
        </BarButton>
      </FooterButton>
    );
  }
  if (isPeriods) return <FooterButton title="立即预约" onSubmit={bookPeriods} />;
  // Paid lessons alone also need the "oto" switch; with it off, control falls through to null.
  if (isBilling && globalStore.configStore.getSwitch("oto")) {
    return <FooterButton title="立即预约" onSubmit={bookLesson} />;
  }
  return null;
});
