import { atMost } from "../../../core/atMost";
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { HttpCodeEnum } from "../../../core/http/HttpCodeEnum";
import { followLearner, httpHooks } from "../../../core/http/httpHooks";
import { UnansweredChange } from "../../../core/http/lost/UnansweredChange";
import { isSessionOver, Refusal } from "../../../core/http/Refusal";
import { reportFault } from "../../../core/http/reportFault";
import { showFailure } from "../../../core/http/showFailure";
import { PracticeHelper } from "../PracticeHelper";
import type { Submission } from "../QuesApi";
import type { OneDialog } from "./OneDialog";
import type { QuestionClock } from "./QuestionClock";
import { isNotTaken } from "./UnsavedAnswers";

/** An answer has just failed to come, so the learner waits no longer than this (ms) for the next one. */
const PATIENCE = 5000;
/** When the time of all is over, a school may refuse some only because it is busy. They try again so late (ms). */
const BUSY = 3000;
const READING_TIME = 2000;
/** With these codes the school refuses for a reason. With others its server may have failed. */
const REFUSALS: readonly unknown[] = [HttpCodeEnum.ERROR_INTERCEPT, HttpCodeEnum.SHOW_ALERT];

interface Page {
  submission: Submission | undefined;
  clock: QuestionClock;
  dialog: OneDialog;
  /** Saves what isn't saved yet; false when the learner has to do something about it first. */
  save: () => Promise<boolean>;
  /** The work is in. */
  onDone: () => void;
  /** The school refuses the work because the free answers are used up. */
  onLimit: () => void;
  /** Shows that the learner has to wait. */
  cover: (work: Promise<void>) => Promise<void>;
}

/** Hands the work in, once. What fails can be tried again. */
export class HandIn {
  isDone = false;

  constructor(private readonly page: Page) {}

  /** The learner is asked first. `left` is the number of questions without an answer. */
  ask(left: number): void {
    const message = left > 0 ? `还有${left}道题未做，确认交卷吗？` : "确认要交卷吗？";
    this.page.dialog.show({ message, onConfirm: this.send });
  }

  send = errand(() => this.page.cover(this.sendNow()));

  private async sendNow(): Promise<void> {
    const { submission, save, onLimit } = this.page;
    if (!submission || this.isDone) return;
    const isSameLearner = followLearner();
    let isSent = false;
    try {
      if (!(await save())) return;
      isSent = true;
      if (await this.submit(submission, isSameLearner)) onLimit();
      else this.finish();
    } catch (failure) {
      // After the next sign-in the page hands in by itself.
      if (isSessionOver(failure)) showFailure(failure);
      else if (isSameLearner())
        await this.tellState(failure, isSent && failure instanceof UnansweredChange, isSameLearner);
    }
  }

  private async submit(submission: Submission, isSameLearner: () => boolean) {
    const { clock } = this.page;
    try {
      return await submission.submit(clock.used);
    } catch (failure) {
      if (!clock.isOver || !(failure instanceof Refusal) || isSessionOver(failure)) throw failure;
      if (await this.isTakenIn()) return null;
      await new Promise((resolve) => setTimeout(resolve, BUSY));
      if (!isSameLearner()) throw failure;
      return submission.submit(clock.used);
    }
  }

  /** Tells the learner whether the work is in, as far as the school has answered. */
  private async tellState(
    failure: unknown,
    isUnanswered: boolean,
    isSameLearner: () => boolean,
  ): Promise<void> {
    const isTakenIn = await this.isTakenIn();
    if (isTakenIn || !isSameLearner()) return;
    const isRefused = failure instanceof Refusal;
    const mayBeIn = isUnanswered && isTakenIn === undefined;
    const message = mayBeIn
      ? "没有收到回复，可能已经交卷"
      : `${isRefused ? "" : "网络不佳，"}还没有交卷`;
    reportFault(failure);
    const { isOver } = this.page.clock;
    if (isOver && isRefused && REFUSALS.includes(failure.code)) this.giveUp(failure.msg);
    else if (isOver) this.offerAgain(message);
    else if (isRefused) showFailure(failure);
    else showToast(`${message}，请稍后再试`);
  }

  /**
   * Whether the school has the work already: its answer was lost, or another device was quicker. The report follows.
   * Undefined when the school doesn't say.
   */
  async isTakenIn(): Promise<boolean | undefined> {
    const { submission } = this.page;
    if (!submission || this.isDone) return this.isDone;
    // A visitor would be led to the sign-in.
    if (!httpHooks.token()) return undefined;
    const isTakenIn = await submission
      .isTakenIn()
      // Many a school refuses to tell of work that isn't in.
      .catch((failure) => (isNotTaken(failure) ? false : undefined));
    if (isTakenIn) this.finish();
    return isTakenIn;
  }

  /** Whether the school answers at all. */
  isInReach = async (): Promise<boolean> => {
    const state = await atMost(PATIENCE, this.isTakenIn()).catch(() => undefined);
    return state !== undefined;
  };

  private finish(): void {
    if (this.isDone) return;
    const { submission, clock, onDone } = this.page;
    this.isDone = true;
    clock.stop();
    onDone();
    submission?.onTakenIn?.();
    if (clock.isFocused) submission?.onSubmitted();
  }

  /** The time is over, and the school takes the work no more: there is nothing left to do on this page. */
  private giveUp(reason = ""): void {
    showToast(`${reason.replace(/[。！.!]+$/, "") || "没有交卷"}，即将返回`);
    if (this.page.clock.isFocused) void PracticeHelper.leaveSoon(READING_TIME);
  }

  private offerAgain(message: string): void {
    this.page.dialog.show({
      message: `${message}。已作答的内容不会丢失，请稍后重新交卷`,
      cancelText: "稍后",
      confirmText: "重新交卷",
      onConfirm: this.send,
    });
  }

  /** The page is in front again, or covered. Work that went in meanwhile leads on to its report. */
  setFocus(isFocused: boolean): void {
    this.page.clock.setFocus(isFocused);
    if (isFocused && this.isDone) this.page.submission?.onSubmitted();
  }
}
