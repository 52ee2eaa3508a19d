import type { Id } from "../../core/beans";
import { showConfirm, showToast } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { orRenew } from "../../core/http/lost/lostAnswers";
import { routeTo } from "../../core/router/RouterManager";
import { ScheduleApi } from "./ScheduleApi";
import { arrangeKind } from "./scheduleVocabulary";

/** What a learner does about an arranged lesson, in the schedule as in the calendar. */

interface Lesson {
  type: number;
  student_times_id: Id;
}

/** Opens what the learner says of the lesson, or the teacher. */
export function openComment(
  { type, student_times_id: id }: Lesson,
  role: "student" | "teacher",
  title?: string,
): void {
  routeTo("scheduleComment", { id, role, type: arrangeKind(type), title });
}

export const askForLeave = errand(
  async (_, { type, student_times_id }: Lesson, onDone: () => void) => {
    if (!(await showConfirm({ title: "", message: "请假后不能取消，确定请假吗？" }))) return;
    await orRenew(ScheduleApi.onLeave({ type: arrangeKind(type), student_times_id }));
    onDone();
    showToast("请假成功！");
  },
);
