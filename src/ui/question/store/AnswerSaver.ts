import { showToast } from "../../../core/dialogs/dialogs";
import { NoAnswer } from "../../../core/http/NoAnswer";
import { Refusal } from "../../../core/http/Refusal";
import { globalStore } from "../../../school/globalStore";
import { CardItemBean } from "../../../school/practise/cardBeans";
import { QuestionBean } from "../../../school/practise/questionBeans";
import { unsentKey } from "../../../school/session/unsentWork";
import { Answer, isSameAnswer, type StoredAnswer } from "../kinds/Answer";
import type { Options } from "../QuesApi";
import { idOf, type Submit } from "./LatestAnswers";
import { type OwnAnswer, partsOf } from "./layAnswer";
import { isNotTaken, NotTaken, UnsavedAnswers } from "./UnsavedAnswers";

interface Answered {
  activeCard: CardItemBean;
  question: QuestionBean;
  answer: Answer;
}

function nothing(): Answered {
  const question = new QuestionBean();
  return { activeCard: new CardItemBean(), question, answer: new Answer(question) };
}

/** Tells an answer that the school doesn't take from one that can't reach it. */
const orRefuse =
  (submit: Submit, isInReach: () => Promise<boolean>): Submit =>
  async (answer) => {
    try {
      return await submit(answer);
    } catch (failure) {
      if (!(failure instanceof NoAnswer) || !(await isInReach())) throw failure;
      throw new NotTaken();
    }
  };

/** Brings the answer on show to the school, and keeps it on the device until it is there. */
export class AnswerSaver {
  private readonly submit: Submit;
  private readonly unsaved: UnsavedAnswers;
  private onShow = nothing();
  /** The answers that the school has refused, in any question. */
  private readonly refused: OwnAnswer[] = [];
  /** The answer on show, if the school has refused it twice. */
  private givenUp: StoredAnswer | undefined;

  constructor(
    submit: Submit,
    private readonly isInReach: () => Promise<boolean>,
    private readonly options: Options,
    private readonly usedTime: () => number,
  ) {
    this.submit = orRefuse(submit, isInReach);
    this.unsaved = UnsavedAnswers.at(unsentKey(`answers_${options.type}_${options.report_id}_`));
  }

  /** Answers of an earlier visit go out first. True when the school has refused one. */
  async sendOld(): Promise<boolean> {
    const { isSaved, refusal } = await this.unsaved.sendOld(this.submit);
    if (isSaved) showToast("上次没来得及保存的答案已经保存");
    return refusal !== undefined;
  }

  /** Before the work goes in. What the school refuses twice holds back neither the other answers nor the work. */
  async sendAll(): Promise<void> {
    const { refusal } = await this.unsaved.send(this.submit, true);
    if (refusal && (await this.unsaved.send(this.submit, true)).refusal)
      showToast("有答案没能保存，请联系老师");
  }

  /** The time is over. The work goes in a moment later, or from another device at once. */
  sendAtEnd(): void {
    this.unsaved.send(this.submit, true).catch(() => {});
  }

  forget(): void {
    this.unsaved.forget();
  }

  /** A question is shown with the answer that the school has, or a newer one that it doesn't take. */
  watch(activeCard: CardItemBean, question: QuestionBean, isLocked: boolean): Answer {
    const answer = new Answer(question);
    const kept = isLocked ? undefined : this.unsaved.of(idOf(question));
    if (kept)
      Object.assign(answer, partsOf(question, kept), { before: [...(kept.before ?? []), kept] });
    this.onShow = { activeCard, question, answer };
    this.givenUp = undefined;
    return answer;
  }

  /** The school has refused the answer twice. It stays on the device, and the learner goes on without it. */
  get isGivenUp(): boolean {
    const { givenUp, onShow } = this;
    return givenUp !== undefined && isSameAnswer(givenUp, onShow.answer.asStored);
  }

  private record(is_confirm: number, { activeCard, question, answer } = this.onShow): OwnAnswer {
    return {
      report_id: this.options.report_id ?? 0,
      question_id: idOf(question),
      ...answer.asStored,
      answer_time: this.usedTime(),
      is_confirm: question.is_confirm || is_confirm,
      sort: activeCard.sort,
      before: answer.before,
    };
  }

  /** The learner has changed an answer. Its question may have left the page while a picture was uploaded. */
  keep(answered = this.onShow): void {
    const record = this.record(0, answered);
    if (answered.answer.isChanged) this.unsaved.keep(record);
    else this.unsaved.drop(record.question_id);
  }

  /** Saves what has changed, and when it `isWanted` also what has not. Gives the refusal when there was one. */
  async save(is_confirm = 0, isWanted = false): Promise<Refusal | null> {
    let isDue = isWanted;
    const { answer } = this.onShow;
    // The learner may go on writing while an answer is on its way.
    while (isDue || (answer.isChanged && !this.isGivenUp)) {
      isDue = false;
      const record = this.record(is_confirm);
      const sent = answer.asStored;
      answer.before = [...answer.before, sent];
      try {
        const outcome = await this.unsaved.submit(record, this.submit);
        if (outcome instanceof Refusal) return outcome;
        // The other device may have handed in, too.
        if (outcome === "newer") void this.isInReach();
        answer.before = [sent];
      } catch (failure) {
        if (!this.isRefusedAgain(record, failure)) throw failure;
        this.givenUp = sent;
        if (answer.isChanged) showToast("答案没能保存，交卷时再次提交");
      }
    }
    return null;
  }

  private isRefusedAgain(answer: OwnAnswer, failure: unknown): boolean {
    if (!isNotTaken(failure)) return false;
    const isAgain = this.refused.some(
      (other) => other.question_id === answer.question_id && isSameAnswer(other, answer),
    );
    this.refused.push(answer);
    return isAgain;
  }

  /** Sends the answers while the learner does something else. */
  sendBehind(): void {
    // After a sign-out they wait on the device.
    if (!globalStore.accountStore.isLogin) return;
    const tell = (failure: unknown) =>
      failure instanceof Refusal || showToast("网络不佳，答案已存在本机，下次进入时自动保存");
    this.unsaved.send(this.submit).then(({ refusal }) => refusal && tell(refusal), tell);
  }
}
