import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { Button } from "../../../ui/kit/Button";
import { FooterButton } from "../../../ui/page/FooterButton";
import type { TeacherDetailStore } from "./TeacherDetailStore";

/** The ways to book a lesson with the teacher. */
export const BookingButtons = observer(function BookingButtons({
  store: { id, head, isBilling, isPeriods },
}: {
  store: TeacherDetailStore;
}) {
  const bookPeriods = () =>
    globalRouter.push("PeriodsTeacherDetail", {
      teacher_id: head.inviteTeacher?.teacher_id ?? id,
    });
  const bookLesson = () => globalRouter.push("appointment_plan", { id });

  if (isBilling && isPeriods) {
    return (
      <FooterButton>
        <View style={styles.buttons}>
          <Button type="ghost" style={styles.button} onPress={bookPeriods}>
            课时约课
          </Button>
          <Button type="primary" style={styles.button} onPress={bookLesson}>
            计费约课
          </Button>
        </View>
      </FooterButton>
    );
  }
  if (isPeriods) return <FooterButton title="立即预约" onSubmit={bookPeriods} />;
  if (isBilling && globalStore.configStore.getSwitch("oto")) {
    return <FooterButton title="立即预约" onSubmit={bookLesson} />;
  }
  return null;
});

const styles = ScaledStyleSheet.create({
  buttons: { flexDirection: "row", gap: 12, paddingHorizontal: 16 },
  button: { flex: 1, height: 44, borderRadius: 22 },
});
