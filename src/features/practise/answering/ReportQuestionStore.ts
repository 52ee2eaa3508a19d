import { makeAutoObservable } from "mobx";
import type { PlainRecord } from "../../../core/beans";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import {
  PracticeType,
  PractiseTypeEnum,
  REPORTTYPE,
} from "../../../school/practise/practiseVocabulary";
import { PracticeHelper } from "../../../ui/question/PracticeHelper";
import type { Options, QuesApi, Submission } from "../../../ui/question/QuesApi";

export type ReportRoute =
  | "practiseRandom"
  | "practiseSpecial"
  | "practisePoint"
  | "practisePaperQuestion"
  | "practiseFreedomQuestion";

interface Mode {
  type: PracticeType;
  reportType: number;
  /** What a new report is asked for. A paper's report is made on the page before. */
  source?: (params: PlainRecord) => PlainRecord;
}

const attribute = ({ attr_val_id = "" }: PlainRecord) => ({ attr_val_id });

const MODES: Record<ReportRoute, Mode> = {
  practiseRandom: {
    type: PracticeType.RANDOM,
    reportType: PractiseTypeEnum.RANDOM,
    source: attribute,
  },
  practiseSpecial: {
    type: PracticeType.SPECIAL,
    reportType: PractiseTypeEnum.SPECIAL,
    source: ({ id }) => ({ practise_id: Number(id) }),
  },
  practisePoint: {
    type: PracticeType.POINT,
    reportType: PractiseTypeEnum.POINT,
    source: ({ id }) => ({ point_id: Number(id) }),
  },
  practiseFreedomQuestion: {
    type: PracticeType.FREE,
    reportType: PractiseTypeEnum.FREE,
    source: (params) => ({ ...attribute(params), freedom_rule_id: params.freedom_rule_id ?? "" }),
  },
  practisePaperQuestion: { type: PracticeType.PAPER, reportType: PractiseTypeEnum.PAPER },
};

/** A practice that the school keeps a report of: one attempt, which is answered, handed in and read again. */
export class ReportQuestionStore {
  /** The report's id, 0 until there is one. */
  id: number;
  private readonly mode: Mode;
  private readonly params: PlainRecord;

  constructor(private readonly screen: ScreenProps<ReportRoute>) {
    this.mode = MODES[screen.route.name];
    this.params = globalRouter.getParams(screen);
    this.id = Number(this.params.report_id) || 0;
    makeAutoObservable<this, "mode" | "params" | "screen">(
      this,
      { mode: false, params: false, screen: false },
      { autoBind: true },
    );
  }

  get type(): PracticeType {
    return this.mode.type;
  }

  get options(): Options {
    const { is_analysis, is_record } = this.params;
    return {
      type: this.type,
      report_id: this.id,
      isAnalysis: isSet(is_analysis),
      isContinue: isSet(is_record),
    };
  }

  /** Opens a report for a learner who came without one. */
  async getReportId(): Promise<void> {
    const { source, reportType } = this.mode;
    if (this.id || !source) return;
    const report = await PractiseApi.getReport({ type: reportType, ...source(this.params) });
    this.setId(PracticeHelper.checkReportId(report, reportType, true));
  }

  private setId(id: number): void {
    this.id = id;
  }

  get quesApi(): QuesApi {
    const { id } = this;
    if (this.options.isAnalysis) {
      const scope = Number(this.params.report_type) || REPORTTYPE.ALLANALYSIS;
      return {
        cardApi: () => PractiseApi.getRandomCard(id, scope),
        questionApi: ({ sort }) => PractiseApi.getRandomQuesAnalysis(sort, id, scope),
      };
    }
    return answersOf(id, this.screen);
  }

  get submission(): Submission {
    const { id } = this;
    return {
      submit: (answer_time) => PractiseApi.quesSubmit({ answer_time, id }),
      isTakenIn: async () => (await PractiseApi.questionReportDetail(id)).submit_time > 0,
      onSubmitted: () => {
        const { attr_val_id } = this.params as { attr_val_id?: string };
        globalRouter.replace("practiseReport", { id, attr_val_id });
      },
    };
  }
}

/** The questions of a report, to be answered. */
export const answersOf = (
  id: number,
  screen: Pick<ScreenProps<"practiseTestQuestion" | ReportRoute>, "navigation">,
): QuesApi => ({
  cardApi: () => {
    // A reload of the page goes on with the report, and where the learner was.
    globalRouter.setParams(screen, { report_id: id, is_record: 1 });
    return PractiseApi.getRandomCard(id);
  },
  questionApi: ({ sort }) => PractiseApi.getRandomQues(id, sort),
  singleSubmit: PractiseApi.singleQuesSubmit,
});

/** Addresses carry flags as texts. */
const isSet = (flag: unknown) => Boolean(Number(flag));
