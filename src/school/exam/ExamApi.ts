import { beanList, type Id, plainToClass } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";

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
};
