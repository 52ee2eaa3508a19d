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
    practiseRank: AnyParams;
    practisePaperDetail: { id: Id };
    practisePaperInfo: { package_id: Id; exam_id: Id };
    practisePaperQuestion: ReportParams & { limit_time?: number };
    practiseTestQuestion: AnyParams;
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
    practiseExamMine: AnyParams;
    practiseExamDetail: AnyParams;
    practiseExamReport: AnyParams;
    practiseExamRecord: AnyParams;
    PractiseScanCode: { question_id: Id };
    ExamScanCode: { exam_id: Id };
    homeExamList: AnyParams;
    practiseEmpty: AnyParams;
    point: { bank_id: Id };
  }
}
