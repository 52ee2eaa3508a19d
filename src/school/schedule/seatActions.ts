import type { Id } from "../../core/beans";
import { showConfirm, showToast } from "../../core/dialogs/dialogs";
import { showFailure } from "../../core/http/showFailure";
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

export async function askForLeave(
  { type, student_times_id }: Lesson,
  onDone: () => void,
): Promise<void> {
  if (!(await showConfirm({ title: "", message: "请假后不能取消，确定请假吗？" }))) return;
  try {
    await ScheduleApi.onLeave({ type: arrangeKind(type), student_times_id });
  } catch (failure) {
    showFailure(failure);
    return;
  }
  showToast("请假成功！");
  onDone();
}
