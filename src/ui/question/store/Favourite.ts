import type { Id } from "../../../core/beans";
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { makeStore } from "../../../core/makeStore";
import { CommonApi } from "../../../school/common/CommonApi";
import { CardItemBean } from "../../../school/practise/cardBeans";
import { QuestionBean } from "../../../school/practise/questionBeans";
import type { QuesApi } from "../QuesApi";

const PRACTICE_QUESTION = 3;

/** Whether the question on show is among the learner's favourites, and the way to change that. */
export class Favourite {
  /** The favourite's id, 0 for none. */
  id: Id = 0;
  private item = new CardItemBean();
  private question = new QuestionBean();

  constructor(private readonly quesApi: QuesApi | undefined) {
    makeStore(this);
  }

  /** Another question is on show. */
  watch(item: CardItemBean, question: QuestionBean): void {
    this.item = item;
    this.question = question;
    this.id = question.collect_id;
  }

  toggle = errand(async () => {
    const { id, item, question } = this;
    const ask = () => this.ask(item);
    if (id) {
      const cancelled = CommonApi.cancelCollect(id, PRACTICE_QUESTION);
      await orFound(cancelled, async () => (await ask()) === 0);
      this.set(question, 0);
    } else {
      const { question_id } = question;
      const added = CommonApi.AddCollect({ ques_id: question_id, type: PRACTICE_QUESTION });
      this.set(question, await orFound(added, ask));
    }
    showToast(id ? "取消收藏" : "收藏成功");
  });

  /** The learner may have gone on to another question meanwhile. */
  private set(question: QuestionBean, id: Id): void {
    question.collect_id = id;
    if (question === this.question) this.id = id;
  }

  /** The id as the school has it now. */
  private async ask(item: CardItemBean): Promise<Id> {
    const question = await this.quesApi?.questionApi(item);
    if (!question) throw question;
    return question.collect_id;
  }
}
