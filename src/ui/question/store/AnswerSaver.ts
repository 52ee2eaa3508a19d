import { showToast } from "../../../core/dialogs/dialogs";
import { NoAnswer } from "../../../core/http/NoAnswer";
import { Refusal } from "../../../core/http/Refusal";
import { globalStore } from "../../../school/globalStore";
import type { SavedAnswer } from "../../../school/practise/PractiseApi";
import { QuestionBean } from "../../../school/practise/questionBeans";
import { unsentKey } from "../../../school/session/unsentWork";
import { Answer } from "../kinds/Answer";
import type { Options } from "../QuesApi";
import { isNotTaken, NotTaken, type Submit, UnsavedAnswers } from "./UnsavedAnswers";

interface Answered {
  question: QuestionBean;
  answer: Answer;
}

const contentOf = ({ text, attachments }: Answer) => JSON.stringify([text, attachments]);

const answerOf = ({ user_answer, attachments }: SavedAnswer) => ({ user_answer, attachments });

/** Homework has another field for a question's id. */
const idOf = ({ ques_id, question_id }: QuestionBean) => ques_id || question_id;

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
  private question = new QuestionBean();
  private answer = new Answer(this.question);
  /** What the school has, or is getting. */
  private saved = contentOf(this.answer);
  private isOnItsWay = false;
  /** The answers that the school has refused, in any question. */
  private readonly refused = new Set<string>();
  /** The content of the answer on show that the school has refused twice. */
  private givenUp = "";

  constructor(
    submit: Submit,
    isInReach: () => Promise<boolean>,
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

  forget(): void {
    this.unsaved.forget();
  }

  /** A question is shown with the answer that the school has, or a newer one that it doesn't take. */
  watch(question: QuestionBean, isLocked: boolean): Answer {
    const stored = new Answer(question);
    const kept = isLocked ? undefined : this.unsaved.of(idOf(question));
    this.question = question;
    // The school may have either of the two, so this one is sent again.
    this.saved = kept ? "" : contentOf(stored);
    this.givenUp = "";
    this.answer = kept ? new Answer(Object.assign(question, answerOf(kept))) : stored;
    return this.answer;
  }

  /** The school has refused the answer twice. It stays on the device, and the learner goes on without it. */
  get isGivenUp(): boolean {
    return contentOf(this.answer) === this.givenUp;
  }

  private get isChanged(): boolean {
    return contentOf(this.answer) !== this.saved;
  }

  private record(
    is_confirm: number,
    { question, answer }: Answered = { question: this.question, answer: this.answer },
  ): SavedAnswer {
    return {
      report_id: this.options.report_id ?? 0,
      question_id: idOf(question),
      user_answer: answer.text,
      answer_time: this.usedTime(),
      is_confirm: question.is_confirm || is_confirm,
      attachments: answer.attachments,
    };
  }

  /** The learner has changed the answer. */
  keep(): void {
    const record = this.record(0);
    // Also while it is being sent: that may fail.
    if (this.isChanged || this.isOnItsWay) this.unsaved.keep(record);
    else this.unsaved.drop(record.question_id);
  }

  /** Saves what has changed, and when it `isWanted` also what has not. Gives the refusal when there was one. */
  async save(is_confirm = 0, isWanted = false): Promise<Refusal | null> {
    let isDue = isWanted;
    // The learner may go on writing while an answer is on its way.
    while (isDue || (this.isChanged && !this.isGivenUp)) {
      isDue = false;
      const record = this.record(is_confirm);
      const before = this.saved;
      const content = contentOf(this.answer);
      this.saved = content;
      this.isOnItsWay = true;
      try {
        const refusal = await this.unsaved.submit(record, this.submit);
        if (refusal) {
          this.saved = before;
          return refusal;
        }
      } catch (failure) {
        // Without its answer the school may still have taken it.
        this.saved = content === before ? before : "";
        if (!this.isRefusedAgain(record, failure)) throw failure;
        this.givenUp = content;
        if (this.isChanged) showToast("答案没能保存，交卷时再次提交");
      } finally {
        this.isOnItsWay = false;
      }
    }
    return null;
  }

  private isRefusedAgain(answer: SavedAnswer, failure: unknown): boolean {
    if (!isNotTaken(failure)) return false;
    const key = JSON.stringify([answer.question_id, answerOf(answer)]);
    const isAgain = this.refused.has(key);
    this.refused.add(key);
    return isAgain;
  }

  /** A picture has been uploaded for a question that is no longer on show. */
  keepLate(answered: Answered): void {
    this.unsaved.keep(this.record(0, answered));
    this.sendBehind();
  }

  /** The page closes. */
  leave(): void {
    if (this.isChanged) this.unsaved.keep(this.record(0));
    this.sendBehind();
  }

  /** Sends the answers while the learner does something else. */
  private sendBehind(): void {
    // After a sign-out they wait on the device.
    if (!globalStore.accountStore.isLogin) return;
    const tell = (failure: unknown) =>
      failure instanceof Refusal || showToast("网络不佳，答案已存在本机，下次进入时自动保存");
    this.unsaved.send(this.submit).then(({ refusal }) => refusal && tell(refusal), tell);
  }
}
