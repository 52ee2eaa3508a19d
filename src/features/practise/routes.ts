import type { Id } from "../../core/beans";

/** What the answering screens of all graded modes may be opened with. */
interface ReportParams {
  /** Without one the screen begins a new report. */
  report_id?: Id;
  /** 1 goes on with an unfinished report. */
  is_record?: number;
  /** 1 shows a report that was handed in, with its analysis. */
  is_analysis?: number;
  /** One of `REPORTTYPE`. */
  report_type?: number;
}

declare module "../../core/router/routes" {
  interface Routes {
    practise: object;
    practisePaper: { attr_val_id?: Id };
    /** `type` is 1 for the whole score, 2 for what a teacher has marked, 3 for the rest; 1 shows the scores. */
    practiseRank: { report_id: Id; type: number; showAnswerRule?: 0 | 1; isFromHomework?: 0 | 1 };
    practisePaperDetail: { id: Id };
    practisePaperInfo: { package_id: Id; exam_id: Id };
    practisePaperQuestion: ReportParams & { limit_time?: number };
    practiseTestQuestion: { report_id: Id; id?: Id; is_record?: number; is_analysis?: number };
    practiseRandom: ReportParams & { attr_val_id?: Id; type?: number };
    practiseMistake: { attr_val_id?: Id };
    practiseMistakeQuestion: { id?: Id; is_all?: number; data_type?: number };
    practiseCollection: { attr_val_id?: Id };
    practiseCollectionQuestion: { id?: Id; is_all?: number };
    practiseRecord: object;
    practiseReport: { id: Id; attr_val_id?: Id };
    practiseSpecial: ReportParams & { id?: Id };
    practisePoint: ReportParams & { id?: Id };
    practiseFreedom: { attr_val_id?: Id; useRule?: number };
    practiseFreedomQuestion: ReportParams & { attr_val_id?: Id; freedom_rule_id?: Id };
    /** 1 opens on the exams that anybody may sign up for. */
    practiseExamMine: { isPublic?: 0 | 1 };
    /** `report_id` is an attempt to go on with, "0" for none. */
    practiseExamDetail: { id: Id; report_id?: Id; jumpToHome?: "1"; share_source?: Id };
    practiseExamReport: { id: Id };
    practiseExamRecord: { id: Id };
    PractiseScanCode: { question_id: Id };
    ExamScanCode: { exam_id: Id };
    /** `recommend` is a section of the home page. */
    homeExamList: { recommend?: Id };
    practiseEmpty: Record<never, never>;
    point: { bank_id: Id };
  }
}
