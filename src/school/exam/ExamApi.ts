import {
  type Id,
  listOf,
  type PlainRecord,
  pageOf,
  plainToClass,
  readId,
  recordOf,
  toRecord,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import type { HttpOptions } from "../../core/http/HttpClient";
import { path } from "../../core/http/path";
import { CertBean } from "../course/CertificateBean";
import { type QuestionBean, readQuestion } from "../practise/questionBeans";
import { ExamHomeBean } from "./ExamHomeBean";
import {
  ExamAttemptBean,
  ExamConditionBean,
  ExamInfoBean,
  ExamReportBean,
  MineExamBean,
  PointRankBean,
  readExamPaper,
} from "./examBeans";
import { readScannedExam } from "./scannedExam";

const limit = 15;

export const ExamApi = {
  // Finding an exam

  /** `recommend` is a section of the home page, "0" for all. */
  getTestPublicList: async (query: PlainRecord) =>
    pageOf(ExamHomeBean, await Http.get("api/app/test/testPublicList", query)),

  /** `status` is 0 for all, 1 to be sat, 2 to be marked, 3 done, 4 over. */
  getMineExam: async (status: number, is_hidden: number, page: number) =>
    pageOf(
      MineExamBean,
      await Http.get("api/app/test/userTest", { status, is_hidden, page, limit }),
    ),
  /** Those that anybody may sign up for. */
  getMinePublicExam: async (status: number, page: number) =>
    pageOf(MineExamBean, await Http.get("api/app/test/userPublicTest", { status, page, limit })),

  // Before an exam

  getExamInfoDetail: async (examId: Id) =>
    recordOf(ExamInfoBean, await Http.get(path`api/app/test/testPublicInfo/${examId}`), {
      id: examId,
    }),

  /** Whether the learner may enter an exam; `courseId` is 0 outside a course. */
  getExamCondition: async (examId: Id, courseId: Id) =>
    plainToClass(
      ExamConditionBean,
      await Http.get(path`/api/app/test/doTest/${examId}/${courseId}`),
    ),

  /** Signs the learner up for an exam that costs nothing. */
  getApplyPublicTest: (examId: Id) =>
    Http.getToChange(path`api/app/test/applyPublicTest/${examId}`),

  // Sitting it. `PractiseApi` has the questions, and takes the answers.

  /** Resolves to the id of the attempt's report, 0 when there is none. */
  createReport: async (test_id: Id) =>
    readId(await Http.postToChange("/api/app/practice/report", { type: 7, test_id, data_type: 2 })),

  /** When the exam ends for everybody, Unix seconds; 0 for never. */
  async getExamDetail(examId: Id): Promise<number> {
    const reply = await Http.get(path`/api/app/test/entranceTest/${examId}`);
    return Number(toRecord(reply).access_end_time) || 0;
  },

  // Afterwards

  getReport: async (report_id: Id, options?: HttpOptions) =>
    recordOf(
      ExamReportBean,
      await Http.get("/api/app/testDetail/getTestReport", { report_id }, options),
      { id: report_id },
    ),

  getTestRecrod: async (test_id: Id) =>
    listOf(ExamAttemptBean, await Http.get("/api/app/testDetail/getTestReportRecord", { test_id })),

  getExamReport: async (reportId: Id) =>
    readExamPaper(await Http.get(path`/api/app/testDetail/report/${reportId}`)),

  /** A `RuleStatusEnum` value: whether the learner may see the score. */
  async getTestConfig(examId: Id): Promise<number> {
    const reply = await Http.get(path`api/app/getTestConfig/${examId}`);
    return Number(toRecord(reply).show_answer_rule) || 0;
  },

  /** The certificates that an exam has brought the learner. */
  getExamCert: async (examId: Id) =>
    listOf(CertBean, toRecord(await Http.get(path`/api/app/test/cert/${examId}`)).cert),

  /** `type` is 1 for the whole score, 2 for what a teacher has marked, 3 for the rest. */
  getTestScoreRanking: async (report_id: Id, type: Id) =>
    plainToClass(
      PointRankBean,
      await Http.get("api/app/testDetail/testScoreRanking", { report_id, type }),
    ),
  getHomeworkScoreRanking: async (report_id: Id, type: Id) =>
    plainToClass(
      PointRankBean,
      await Http.postToRead("api/app/user/homework/scoreRank", { report_id, type }),
    ),

  // What printed codes lead to: a question, and a whole paper

  async getAppQuestionDetail(question_id: Id): Promise<QuestionBean> {
    const question = readQuestion(await Http.postToRead("api/app/questionCode", { question_id }));
    question.question_id ||= readId(question_id);
    return question;
  },
  getAppExamDetail: async (exam_id: Id) =>
    readScannedExam(await Http.postToRead("api/app/examCode", { exam_id })),
  /** Unlocks it with the code that is printed beside. */
  exchangeQuestionCode: (question_id: Id, exchange_number: string) =>
    Http.postToChange("api/app/exchangeQuestionCode", { question_id, exchange_number }),
  exchangeExamCode: (exam_id: Id, exchange_number: string) =>
    Http.postToChange("api/app/exchangeExamCode", { exam_id, exchange_number }),
};
