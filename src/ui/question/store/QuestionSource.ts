import { aMoment } from "../../../core/aMoment";
import { type PlainRecord, plainToClass } from "../../../core/beans";
import { orRefusal, type Refusal } from "../../../core/http/Refusal";
import { YesOrNoEnum } from "../../../school/common/constants";
import { CardItemBean } from "../../../school/practise/cardBeans";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import { type QuestionBean, readQuestion } from "../../../school/practise/questionBeans";
import { prepareHtml } from "../../html/CommonWebComponent";
import type { Options, QuesApi } from "../QuesApi";
import { fetchPictures, fragmentsOf } from "../usePictures";

/** Fetches questions, and the one that comes next while the learner still thinks about this one. */
export class QuestionSource {
  /** Each question's analysis comes along, for pages that reveal it as soon as an answer is confirmed. */
  needsAnalysis = false;
  private ahead: { item: CardItemBean; reply: Promise<QuestionBean> } | undefined;
  /** The first question of a new report, which needn't wait for the card. */
  private first: Promise<QuestionBean> | undefined;

  constructor(
    private readonly quesApi: Pick<QuesApi, "questionApi">,
    private readonly options: Options,
    /** Whether a confirmed answer is revealed. */
    private readonly isExercise: () => boolean,
  ) {}

  prepareFirst(): void {
    this.first = this.quesApi.questionApi(plainToClass(CardItemBean, { sort: 1 }));
    this.first.catch(() => {});
  }

  prepare(item: CardItemBean | undefined): void {
    if (!item || this.ahead?.item === item) return;
    const reply = this.fetch(item);
    reply.then(prepareContent, () => {});
    this.ahead = { item, reply };
  }

  /** Resolves to the refusal where the free answers are used up. */
  async get(item: CardItemBean): Promise<QuestionBean | Refusal> {
    const { ahead } = this;
    if (ahead?.item === item) {
      this.ahead = undefined;
      const reply = await ahead.reply.catch(() => null);
      // After a failure or a refusal it is asked for again, now that the learner wants it.
      if (reply) return reply;
    }
    return orRefusal(this.fetch(item));
  }

  private questionOf(item: CardItemBean): Promise<QuestionBean> {
    const { first } = this;
    this.first = undefined;
    const ask = () => this.quesApi.questionApi(item);
    return first && item.sort === 1 ? first.catch(ask) : ask();
  }

  private async fetch(item: CardItemBean): Promise<QuestionBean> {
    const asked = this.questionOf(item);
    if (!this.needsAnalysis) return asked;
    const { report_id = 0 } = this.options;
    const analysis = PractiseApi.singleAnalysis(item.question_id, report_id);
    analysis.catch(() => {});
    const question = await asked;
    const complete = (fields: PlainRecord) =>
      Object.assign(question, readQuestion({ ...question, ...fields }));
    const completed = analysis.then(complete);
    // A question can be answered without it, but an answer would be called wrong.
    if (!this.isExercise() || question.is_confirm !== YesOrNoEnum.YES) await aMoment(completed);
    else if (question.right_answer) await completed.catch(() => {});
    else await completed;
    return question;
  }
}

/** Fetches pictures and markup while the learner is still busy with the question before. */
function prepareContent(question: QuestionBean): void {
  prepareHtml(fragmentsOf(question));
  void fetchPictures(question);
}
