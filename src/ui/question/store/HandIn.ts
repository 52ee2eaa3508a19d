import { isEnvelope } from "../../../core/http/HttpClient";
import { showFailure } from "../../../core/http/showFailure";
import { oneAtATime } from "../../../core/oneAtATime";
import type { Submission } from "../QuesApi";
import type { OneDialog } from "./OneDialog";
import type { QuestionClock } from "./QuestionClock";

interface Page {
  submission: Submission | undefined;
  clock: QuestionClock;
  dialog: OneDialog;
  /** Saves the answer on show; false when the school refuses it. */
  save: () => Promise<boolean>;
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
    this.page.dialog.show({ message, onConfirm: () => void this.send() });
  }

  /** With `isOver` because there is no time left. */
  send = oneAtATime((isOver?: boolean) => this.page.cover(this.sendNow(isOver === true)));

  private async sendNow(isOver: boolean): Promise<void> {
    const { submission, clock, save, onLimit } = this.page;
    if (!submission || this.isDone) return;
    try {
      if (!(await save())) return;
      if (await submission.submit(clock.used)) {
        onLimit();
        return;
      }
      this.isDone = true;
      clock.stop();
      if (clock.isFocused) submission.onSubmitted();
    } catch (failure) {
      if (isOver && !isEnvelope(failure)) this.offerAgain();
      else showFailure(failure);
    }
  }

  private offerAgain(): void {
    this.page.dialog.show({
      message: "网络不佳，还没有交卷。已作答的内容不会丢失，请稍后重新交卷",
      confirmText: "重新交卷",
      onConfirm: () => void this.send(true),
    });
  }

  /** The page is in front again, or covered. Work that went in meanwhile leads on to its report. */
  setFocus(isFocused: boolean): void {
    this.page.clock.setFocus(isFocused);
    if (isFocused && this.isDone) this.page.submission?.onSubmitted();
  }
}
