import { beanList, type Id, plainToClass } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { readQuestion } from "../practise/questionBeans";
import { readScannedExam } from "./scannedExam";

/** A course that must be studied before an exam. */
export class RequiredCourseBean {
  course_id = 0;
  title = "";
  /** A `PeriodTypeEnum` value. */
  course_type = 0;
  /** Per cent to study; 0 when owning the course is enough. */
  rate = 0;
  /** 1 when the learner may open its page. */
  isCanBuy = 0;
}

export class ExamConditionBean {
  /** An `ExamFinishConditionEnum` value. */
  isFinishCondition = -1;
  /** 1 for all of the courses, otherwise any of them. */
  conditionType = 0;
  conditionDetail = beanList(RequiredCourseBean);
  testTitle = "";
}

export const ExamApi = {
  /** Whether the learner may enter an exam; `courseId` is 0 outside a course. */
  getExamCondition: async (examId: Id, courseId: Id) =>
    plainToClass(
      ExamConditionBean,
      await Http.get(path`/api/app/test/doTest/${examId}/${courseId}`),
    ),

  // What printed codes lead to: a question, and a whole paper

  getAppQuestionDetail: async (question_id: Id) =>
    readQuestion(await Http.post("api/app/questionCode", { question_id })),
  getAppExamDetail: async (exam_id: Id) =>
    readScannedExam(await Http.post("api/app/examCode", { exam_id })),
  /** Unlocks it with the code that is printed beside. */
  exchangeQuestionCode: (question_id: Id, exchange_number: string) =>
    Http.post("api/app/exchangeQuestionCode", { question_id, exchange_number }),
  exchangeExamCode: (exam_id: Id, exchange_number: string) =>
    Http.post("api/app/exchangeExamCode", { exam_id, exchange_number }),
};
