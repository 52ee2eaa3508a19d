import { observable } from "mobx";
import { makeStore } from "../../../core/makeStore";
import type { CardItemBean } from "../../../school/practise/cardBeans";
import { ANSWERSTATUS } from "../../../school/practise/practiseVocabulary";
import type { Answer } from "../kinds/Answer";
import type { QuesApi } from "../QuesApi";

/** The answers that the app itself has graded, where the school keeps no report. They live as long as the page. */
export class OwnGrades {
  private readonly answers = observable.map<CardItemBean, Answer>([], { deep: false });

  constructor(private readonly quesApi: QuesApi | undefined) {
    makeStore(this);
  }

  answerTo(item: CardItemBean): Answer | undefined {
    return this.answers.get(item);
  }

  /** False when the learner has no free answers left. */
  async grade(item: CardItemBean, answer: Answer): Promise<boolean> {
    if (await this.quesApi?.ErrorCount?.()) return false;
    this.keep(item, answer);
    if (answer.status === ANSWERSTATUS.RIGHT)
      void this.quesApi?.removeError?.(item.question_id, true);
    return true;
  }

  private keep(item: CardItemBean, answer: Answer): void {
    this.answers.set(item, answer);
    item.setStatus(answer.status);
  }
}
