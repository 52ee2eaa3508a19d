import { type Id, type PlainRecord, readId } from "../../../core/beans";
import { Refusal } from "../../../core/http/Refusal";
import { makeStore } from "../../../core/makeStore";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import {
  PracticeType,
  PractiseTypeEnum,
  REPORTTYPE,
} from "../../../school/practise/practiseVocabulary";
import type { Options, QuesApi, Submission } from "../../../ui/question/QuesApi";
import { openReportOnce } from "./newReport";

export type ReportRoute =
  | "practiseRandom"
  | "practiseSpecial"
  | "practisePoint"
  | "practisePaperQuestion"
  | "practiseFreedomQuestion";

interface Mode {
  type: PracticeType;
  reportType: number;
  /** What a new report is opened with. None for a paper, whose report is opened on the page before. */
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
    source: ({ id }) => ({ practise_id: readId(id) }),
  },
  practisePoint: {
    type: PracticeType.POINT,
    reportType: PractiseTypeEnum.POINT,
    source: ({ id }) => ({ point_id: readId(id) }),
  },
  practiseFreedomQuestion: {
    type: PracticeType.FREE,
    reportType: PractiseTypeEnum.FREE,
    source: (params) => ({ ...attribute(params), freedom_rule_id: params.freedom_rule_id ?? "" }),
  },
  practisePaperQuestion: { type: PracticeType.PAPER, reportType: PractiseTypeEnum.PAPER },
};

/** One attempt at a practice. The school keeps a report of it, which is answered, handed in and read again. */
export class ReportQuestionStore {
  /** The report's id, 0 until there is one. */
  id: Id;
  private readonly mode: Mode;
  private readonly params: PlainRecord;
  private readonly openReport: () => Promise<Id | Refusal>;

  constructor(private readonly screen: ScreenProps<ReportRoute>) {
    this.mode = MODES[screen.route.name];
    this.params = globalRouter.getParams(screen);
    this.id = readId(this.params.report_id);
    const { reportType, source } = this.mode;
    this.openReport = source
      ? openReportOnce({ type: reportType, ...source(this.params) })
      : async () => 0;
    makeStore(this);
  }

  get type(): PracticeType {
    return this.mode.type;
  }

  get reportType(): number {
    return this.mode.reportType;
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

  /** Opens a new report where the page was opened without one. */
  async getReportId(): Promise<Id | Refusal> {
    const report = await this.openReport();
    if (!(report instanceof Refusal)) this.setId(report);
    return report;
  }

  private setId(id: Id): void {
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
      isTakenIn: async () =>
        (await PractiseApi.questionReportDetail(id, { isQuiet: true })).submit_time > 0,
      onSubmitted: () => {
        const { attr_val_id } = this.params as { attr_val_id?: string };
        globalRouter.replace("practiseReport", { id, attr_val_id });
      },
    };
  }
}

/** The questions of a report, to be answered. */
export const answersOf = (
  id: Id,
  screen: Pick<ScreenProps<"practiseTestQuestion" | ReportRoute>, "navigation">,
): QuesApi => ({
  cardApi: () => {
    // After a reload of the page the learner goes on with this report, at the same question.
    globalRouter.setParams(screen, { report_id: id, is_record: 1 });
    return PractiseApi.getRandomCard(id);
  },
  questionApi: ({ sort }, options) => PractiseApi.getRandomQues(id, sort, options),
  singleSubmit: PractiseApi.singleQuesSubmit,
});

/** Addresses carry flags as texts. */
const isSet = (flag: unknown) => Boolean(Number(flag));
