import type { Id } from "../../../core/beans";
import { showToast } from "../../../core/dialogs/dialogs";
import { NoAnswer } from "../../../core/http/NoAnswer";
import { Refusal } from "../../../core/http/Refusal";
import { YesOrNoEnum } from "../../../school/common/constants";
import { globalStore } from "../../../school/globalStore";
import { CardItemBean } from "../../../school/practise/cardBeans";
import { QuestionBean } from "../../../school/practise/questionBeans";
import { unsentKey } from "../../../school/session/unsentWork";
import { Answer, isSameAnswer } from "../kinds/Answer";
import type { Options, QuesApi } from "../QuesApi";
import { type OwnAnswer, partsOf } from "./layAnswer";
import { type Submit, submitTo } from "./submitTo";
import { isNotTaken, NotTaken, UnsavedAnswers } from "./UnsavedAnswers";

const { YES } = YesOrNoEnum;

/** Homework has another field for a question's id. */
const idOf = ({ ques_id, question_id }: QuestionBean): Id => ques_id || question_id;

interface Answered {
  activeCard: CardItemBean;
  question: QuestionBean;
  answer: Answer;
}

function nothing(): Answered {
  const question = new QuestionBean();
  return { activeCard: new CardItemBean(), question, answer: new Answer(question) };
}

/** Brings the answer on show to the school, and keeps it on the device until it is there. */
export class AnswerSaver {
  private readonly unsaved: UnsavedAnswers;
  private onShow = nothing();
  /** The answers that the school has refused, in any question. */
  private refused: OwnAnswer[] = [];

  constructor(
    private readonly quesApi: QuesApi,
    private readonly isInReach: () => Promise<boolean>,
    private readonly options: Options,
    private readonly usedTime: () => number,
    /** Whether a confirmed answer is revealed. */
    private readonly isExercise: () => boolean,
  ) {
    this.unsaved = UnsavedAnswers.at(unsentKey(`answers_${options.type}_${options.report_id}_`));
  }

  /** Tells an answer that the school doesn't take from one that can't reach it. */
  private readonly submit: Submit = async (answer) => {
    try {
      return await submitTo(this.quesApi, answer);
    } catch (failure) {
      if (!(failure instanceof NoAnswer) || !(await this.isInReach())) throw failure;
      throw new NotTaken();
    }
  };

  /** Asks for a question. An answer that was on its way by then is newer than the one that comes with it. */
  readonly questionApi: QuesApi["questionApi"] = async (item, options) => {
    const own = this.unsaved.all;
    const question = await this.quesApi.questionApi(item, options);
    const { user_answer, attachments } = own[idOf(question)] ?? question;
    return Object.assign(question, !this.isRevealed(question) && { user_answer, attachments });
  };

  private isRevealed({ is_confirm }: QuestionBean): boolean {
    return this.isExercise() && is_confirm === YES;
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
  watch(activeCard: CardItemBean, question: QuestionBean): Answer {
    const answer = new Answer(question);
    const kept = this.isRevealed(question) ? undefined : this.unsaved.all[idOf(question)];
    if (kept) {
      const { isTouched, before = [] } = kept;
      Object.assign(answer, partsOf(question, kept), { isTouched });
      answer.before = [...before, answer.asStored];
    }
    this.onShow = { activeCard, question, answer };
    return answer;
  }

  /** The school has refused the answer twice. It stays on the device, and the learner goes on without it. */
  get isGivenUp(): boolean {
    return this.isRefusedAgain(this.record(0));
  }

  private isRefusedAgain(answer: OwnAnswer): boolean {
    const isSame = (other: OwnAnswer) =>
      other.question_id === answer.question_id && isSameAnswer(other, answer);
    return this.refused.filter(isSame).length > 1;
  }

  private record(is_confirm: number, { activeCard, question, answer } = this.onShow): OwnAnswer {
    return {
      report_id: this.options.report_id ?? 0,
      question_id: idOf(question),
      ...answer.asStored,
      answer_time: this.usedTime(),
      is_confirm: question.is_confirm === YES ? YES : is_confirm,
      sort: activeCard.sort,
      ques_type: question.ques_type,
      isTouched: answer.isTouched,
      before: answer.before,
    };
  }

  /** The learner has changed an answer. Its question may have left the page while a picture was uploaded. */
  keep(answered = this.onShow): void {
    answered.answer.isTouched = true;
    this.unsaved.keep(this.record(0, answered));
  }

  /** Saves what was touched, and when it `isWanted` also what wasn't. Gives the refusal when there was one. */
  async save(is_confirm = 0, isWanted = false): Promise<Refusal | null> {
    let isDue = isWanted;
    const { onShow } = this;
    const { answer } = onShow;
    // The learner may go on writing while an answer is on its way.
    while (isDue || (answer.isTouched && !this.isGivenUp)) {
      isDue = false;
      const record = this.record(is_confirm, onShow);
      answer.noteSending();
      try {
        const outcome = await this.unsaved.submit(record, this.submit);
        if (outcome instanceof Refusal) return outcome;
        this.refused = this.refused.filter((one) => one.question_id !== record.question_id);
        // The other device may have handed in, too.
        if (outcome === "newer") void this.isInReach();
        if (isSameAnswer(answer.asStored, record)) answer.isTouched = false;
      } catch (failure) {
        if (isNotTaken(failure)) this.refused.push(record);
        if (!isNotTaken(failure) || !this.isRefusedAgain(record)) throw failure;
        if (answer.isTouched) showToast("答案没能保存，交卷时再次提交");
      }
    }
    return null;
  }

  /** Sends the answers while the learner does something else. */
  sendBehind(): void {
    // After a sign-out they wait on the device.
    if (!globalStore.accountStore.isLogin) return;
    this.onShow.answer.noteSending();
    const tell = (failure: unknown) =>
      failure instanceof Refusal || showToast("网络不佳，答案已存在本机，下次进入时自动保存");
    this.unsaved.send(this.submit).then(({ refusal }) => refusal && tell(refusal), tell);
  }
}
