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
import { orRefusal, refusalOf } from "../../core/http/Refusal";
import { checkEmpty } from "../../core/text/checkEmpty";
import { readCard, readSections } from "./cardBeans";
import {
  ModuleSettingBean,
  PaperInfoBean,
  PaperPackageBean,
  PaperVipPriceBean,
  PractiseBottomBean,
  PractiseCollectionBean,
  PractiseMistakeBean,
  PractiseReportBean,
  PractiseTopBean,
  QuesInfoBean,
  RecommendedCourseBean,
  RecordBean,
  RuleDataBean,
} from "./practiseBeans";
import { ScantronType } from "./practiseVocabulary";
import { readFirstQuestion, readQuestion } from "./questionBeans";

/**
 * The question bank. Where the free answers of a kind are used up, a call resolves to the refusal, and
 * `PracticeHelper` tells the learner.
 */

/** One answer on its way to the school. */
export interface SavedAnswer {
  report_id: Id;
  question_id: Id;
  user_answer: string;
  /** Seconds used so far. */
  answer_time: number;
  /** 1 reveals the right answer where the learner checks each one. */
  is_confirm: number;
  /** JSON text of a list of files. */
  attachments: string;
}

export const PractiseApi = {
  // Answering

  /** Opens a report and resolves to its id; 0 when there is nothing to practise. */
  getReport: (kind: PlainRecord) =>
    orRefusal(Http.postToChange("/api/app/practice/report", kind).then(readId)),

  /** `status` says which questions an analysis is about, a `REPORTTYPE` value. */
  getRandomCard: async (report_id: Id, status?: number) =>
    readCard(
      await Http.postToRead("/api/app/practice/scantron", {
        type: status ? ScantronType.ISANALYSIS : ScantronType.ANSWER,
        report_id,
        status: status ?? "",
      }),
    ),

  /** `page` is the question's number on the card. */
  getRandomQues: async (reportId: Id, page = 1, options?: HttpOptions) =>
    readFirstQuestion(
      await Http.get(path`api/app/practice/question/${reportId}`, { page }, options),
    ),

  getRandomQuesAnalysis: async (page: number, report_id: Id, type: number) =>
    readFirstQuestion(
      await Http.postToRead("api/app/practice/analysis", { page, report_id, type }),
    ),

  /** The right answer and all that explains it, to be laid over the question. */
  singleAnalysis: async (question_id: Id, report_id: Id) =>
    toRecord(await Http.postToRead("api/app/practice/getOneAnalysis", { question_id, report_id })),

  singleQuesSubmit: (answer: SavedAnswer) =>
    refusalOf(Http.postToChange("api/app/practice/storeQuestion", answer)),

  /** Hands a report in. */
  quesSubmit: (report: { answer_time: number; id: Id }) =>
    refusalOf(Http.postToChange("api/app/practice/storeReport", report)),

  quesSign: (mark: { report_id: Id; question_id: Id; is_sign: number }) =>
    Http.postToChange("api/app/practice/sign", mark, {}, { showLoading: true }),

  /** The path says "practise" here alone. */
  storeReportMode: (report_id: Id, mode: number) =>
    Http.postToChange("api/app/practise/storeReportMode", { report_id, mode }),

  checkUserAnswerCount: (type: Id) =>
    refusalOf(Http.get("api/app/question/checkUserAnswerCount", { type }, { showLoading: true })),

  quesFeedBack: (report: { ques_id: Id; error_type: string; error_description: string }) =>
    Http.post("api/app/question/error/record", report),

  // Mistakes and favourites

  /** `typeId` is a knowledge point, 0 stands for all. */
  collectCard: async (typeId: Id = 0) =>
    readCard(await Http.get("api/app/collect/quesCard", { type: 3, type_id: typeId })),

  collectQuestion: async (ques_id: Id) =>
    readQuestion(await Http.postToRead("api/app/myExam/quesDetail", { ques_id })),

  ErrorCard: async (group: PlainRecord) =>
    readCard(await Http.postToRead("api/app/myExam/errorCard", group)),

  /** Counts an answered mistake against the free answers. */
  ErrorCount: () => refusalOf(Http.postToChange("api/app/question/error/setErrorCount")),

  /** Takes a question off the learner's mistakes. */
  removeError: (ques_id: Id) =>
    refusalOf(Http.postToChange("api/app/myExam/quesRemove", { ques_id })),

  /** A `NoOrYesEnum` value: whether a mistake leaves the list once it is answered right. */
  getRemoveConfig: async () =>
    Number(toRecord(await Http.get("api/app/myExam/rightRemove")).auto_remove_qb_wrong),
  setRemoveConfig: (auto_remove_qb_wrong: number) =>
    Http.postToChange("api/app/myExam/rightRemove", { auto_remove_qb_wrong }),

  getMistakeData: async (type: number) =>
    plainToClass(
      PractiseMistakeBean,
      await Http.postToRead("api/app/myExam/errorRecord", { type }),
    ),
  getCollectionData: async () =>
    plainToClass(
      PractiseCollectionBean,
      await Http.get("api/app/collect/quesByPoint", { type: 3 }),
    ),
  clearCollection: () => Http.postToChange("api/app/collect/quesClear", { type: 3 }),

  // The practice home

  /** The modes that the school has switched on or off; nothing when it has decided on none. */
  async getPracticeSetting(): Promise<ModuleSettingBean[] | undefined> {
    const reply = toRecord(await Http.get("api/app/config/practice_setting"));
    const setting = toRecord(reply.practice_setting);
    return checkEmpty(setting) ? undefined : listOf(ModuleSettingBean, setting.module_setting);
  },

  getPractiseTopList: async (query: PlainRecord = {}) =>
    plainToClass(PractiseTopBean, await Http.get("api/app/special/first", query)),
  getPractiseBottomList: (query: PlainRecord = {}) => getTree("api/app/special/second", query),
  getPractisePointList: (query: PlainRecord = {}) => getTree("api/app/point/pointList", query),

  getRecordList: async (query: PlainRecord = {}) =>
    pageOf(RecordBean, await Http.postToRead("api/app/practice/record", query)),

  // Papers

  getPaperList: async (query: PlainRecord = {}) =>
    pageOf(PaperPackageBean, await Http.get("api/app/practice/package", query)),
  getPaperListDetail: async (id: Id) =>
    recordOf(PaperPackageBean, await Http.get(path`api/app/practice/package/${id}`), { id }),
  getPaperDetail: async (paper: { package_id: Id; exam_id: Id; report_id: Id }) =>
    recordOf(PaperInfoBean, await Http.postToRead("api/app/practice/exam", paper), {
      id: paper.exam_id,
    }),
  /** What a package costs on each level of membership. */
  paperVipDiscount: async (id: Id) =>
    listOf(PaperVipPriceBean, await Http.get(path`api/app/practice/discount/${id}`)),

  // Reports

  async questionReportDetail(id: Id, options?: HttpOptions): Promise<PractiseReportBean> {
    const reply = toRecord(await Http.get(path`api/app/practice/detail/${id}`, {}, options));
    const report = recordOf(PractiseReportBean, reply, { id });
    report.sections = readSections(reply.answer_sheet);
    return report;
  },
  /** Courses that explain the paper of a report. */
  PackageCourse: async (reportId: Id) =>
    listOf(RecommendedCourseBean, await Http.get(path`api/app/practice/recommend/${reportId}`)),

  // Papers that the learner composes

  getQuestionInfo: async (query: { source: number; attr_val_id: Id }) =>
    plainToClass(QuesInfoBean, await Http.get("api/app/freedom/getQuestionInfo", query)),
  /** 2 when there is a last rule that the learner may take again, 1 when it is to be taken. */
  isExistRemedied: async () => Number(await Http.get("api/app/freedom/IsExistRemedied")) || 0,
  getLastFreedRule: async () =>
    plainToClass(RuleDataBean, await Http.get("api/app/freedom/getLastFreedRule")),
  /** Resolves to the new rule's id. */
  freedomAdd: async (rule: PlainRecord) =>
    readId(await Http.postToChange("api/app/freedom/add", rule)),

  // Videos

  /** What the host's player takes for a micro-lesson. */
  getPlaySmallCourseToken: async (id: Id = 0) =>
    toRecord(await Http.get(path`api/app/smallCourse/getPlayToken/${id}`)),
};

const getTree = (address: string, query: PlainRecord) =>
  orRefusal(Http.get(address, query).then((reply) => listOf(PractiseBottomBean, reply)));
