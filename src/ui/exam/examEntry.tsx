import type { Id } from "../../core/beans";
import { showAlert, showBottomModal } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { routeTo } from "../../core/router/RouterManager";
import { noteAttempt } from "../../school/exam/attempts";
import { ExamApi } from "../../school/exam/ExamApi";
import type { ExamConditionBean } from "../../school/exam/examBeans";
import { ExamFinishConditionEnum as Condition } from "../../school/exam/examVocabulary";
import { ExamCondition } from "./ExamCondition";

/** An exam can ask for courses first. */

interface Exam {
  id: Id;
  name?: string;
  test_title?: string;
}

const REFUSALS: Record<number, string> = {
  [Condition.NotBuy]: "请先报名课程，才能参与考试！",
  [Condition.CourseExpire]: "课程考试已过期，无法继续参加，请联系客服了解详情",
  [Condition.NotPublish]: "考试未发布",
  [Condition.CountLimit]: "考试次数已达上限",
  [Condition.NoStart]: "考试未开始",
  [Condition.isExpired]: "考试已过期，无法继续参加，请联系客服了解详情",
  [Condition.PublicExamNotBuy]: "公开考试未报名",
};

/** Tells why an exam can't be entered, or what to study first. */
export function refuseEntry(exam: Exam, condition: ExamConditionBean): void {
  const refusal = REFUSALS[condition.isFinishCondition];
  if (condition.isFinishCondition === Condition.NotComplete) show(exam, condition);
  else if (refusal) void showAlert(refusal);
}

const show = ({ name, test_title }: Exam, condition: ExamConditionBean) =>
  showBottomModal(<ExamCondition name={name || test_title} condition={condition} />);

/** Shows what an exam asks for; `courseId` is 0 outside a course. */
export const showCondition = errand(async (here, courseId: Id, exam: Exam) => {
  const condition = await ExamApi.getExamCondition(exam.id, courseId);
  here(() => show(exam, condition));
});

/** Enters an exam, if the learner may. `report_id` is the attempt to go on with, "0" for none. */
export const check = errand(async (here, courseId: Id, exam: Exam, report_id: string) => {
  const condition = await ExamApi.getExamCondition(exam.id, courseId);
  here(() => {
    if (condition.isFinishCondition !== Condition.Complete) {
      refuseEntry(exam, condition);
      return;
    }
    noteAttempt(report_id, exam.id);
    routeTo("practiseExamDetail", { id: exam.id, report_id });
  });
});
