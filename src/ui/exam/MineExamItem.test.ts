/*
 * Pins the wording of `examState` for finished, waiting, expired and open exams.
 */
import { plainToClass } from "../../core/beans";
import { MineExamBean } from "../../school/exam/examBeans";
import { examState } from "./MineExamItem";

// The second row fixes that equal scores pass, the third that waiting for review outranks expiry.
test.each([
  [{ test_status: 1, get_score: 59, pass_score: 60 }, "未通过"],
  [{ test_status: 3, get_score: 60, pass_score: 60 }, "已通过"],
  [{ test_status: 2, has_expired: 1 }, "待批阅"],
  [{ test_status: 0, has_expired: 1 }, "已过期"],
  [{ test_status: 0, has_expired: 2 }, "待提交"],
])("an exam with %o reads %p", (exam, text) => {
  expect(examState(plainToClass(MineExamBean, exam)).text).toBe(text);
});
