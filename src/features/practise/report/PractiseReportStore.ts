import { aMoment } from "../../../core/aMoment";
import type { Id, PlainRecord } from "../../../core/beans";
import { errand, type Here } from "../../../core/errand";
import { makeStore } from "../../../core/makeStore";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import {
  PractiseReportBean,
  type RecommendedCourseBean,
} from "../../../school/practise/practiseBeans";
import { PractiseTypeEnum, REPORTTYPE } from "../../../school/practise/practiseVocabulary";
import { PracticeHelper } from "../../../ui/question/PracticeHelper";
import { onPractisePageForType } from "./onPractisePageForType";

/** Practises the questions of a report again. */
const AGAIN = 5;
const NO_FREE_USE = 2;

/** The result of a practice, and the ways on from it. */
export class PractiseReportStore {
  data = new PractiseReportBean();
  /** Courses that explain the paper. */
  courseData: readonly RecommendedCourseBean[] = [];

  constructor(
    private readonly id: Id,
    private readonly attr_val_id: Id,
  ) {
    makeStore(this);
  }

  get isPaper(): boolean {
    return this.data.type === PractiseTypeEnum.PAPER;
  }

  async getReportDetail(): Promise<PractiseReportBean> {
    const report = await PractiseApi.questionReportDetail(this.id);
    if (report.type === PractiseTypeEnum.PAPER)
      await aMoment(PractiseApi.PackageCourse(this.id).then(this.showCourses));
    return report;
  }

  show(data: PractiseReportBean): void {
    this.data = data;
  }

  private showCourses(courseData: readonly RecommendedCourseBean[]): void {
    this.courseData = courseData;
  }

  /** What a new practice of the same kind is opened with; none for papers and composed practices. */
  private get source(): PlainRecord | undefined {
    const { type, point_id, practise_id } = this.data;
    switch (type) {
      case PractiseTypeEnum.POINT:
        return { point_id };
      case PractiseTypeEnum.SPECIAL:
        return { practise_id };
      case PractiseTypeEnum.RANDOM:
        return { attr_val_id: this.attr_val_id };
      default:
        return undefined;
    }
  }

  get canContinue(): boolean {
    return this.source !== undefined;
  }

  /** Goes on with other questions of the same kind. */
  continuePractise = errand((here) =>
    this.practise(here, { type: this.data.type, ...this.source }),
  );

  /** Begins anew with the same questions. */
  rePractise = errand(async (here) => {
    const { id: report_id, point_id, is_can_do } = this.data;
    if (this.isPaper && is_can_do === NO_FREE_USE)
      PracticeHelper.showLimitToast({ type: PractiseTypeEnum.PAPER });
    else await this.practise(here, { type: AGAIN, report_id, point_id });
  });

  private async practise(here: Here, wanted: PlainRecord): Promise<void> {
    const { type } = this.data;
    if (!this.isPaper && !(await PracticeHelper.checkCount(here, type))) return;
    const report = await PractiseApi.getReport(wanted);
    here(() => {
      const report_id = PracticeHelper.checkReportId(report, type);
      // The next report goes on with the same subject.
      const attr_val_id = this.attr_val_id || undefined;
      if (report_id) onPractisePageForType(type, { report_id, attr_val_id });
    });
  }

  onAnalysis(isAll: boolean): void {
    const { id: report_id, type, wrong_num } = this.data;
    if (!isAll && wrong_num === 0) return;
    onPractisePageForType(type, {
      report_id,
      is_analysis: 1,
      report_type: isAll ? REPORTTYPE.ALLANALYSIS : REPORTTYPE.ERRORANALYSIS,
    });
  }
}
