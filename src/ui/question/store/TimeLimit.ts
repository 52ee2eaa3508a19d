import { schoolNow, timeManager } from "../../../core/dates/timeManager";
import { showToast } from "../../../core/dialogs/dialogs";
import { PracticeType } from "../../../school/practise/practiseVocabulary";
import { PracticeHelper } from "../PracticeHelper";
import type { Options } from "../QuesApi";
import type { OneDialog } from "./OneDialog";
import { QuestionClock } from "./QuestionClock";

/** An exam ends so many seconds early, which it takes to hand in. */
const END = 2;
const FIVE_MINUTES = 300;
const HALF_AN_HOUR = 1800;
const WARNING_TIME = 3000;
/** Who notices so many seconds late that a homework was due has slept over it, or was in another app. */
const SLEPT = 5;
/** What the learner is given to read that the time is over, in ms. */
const READING_TIME = { practice: 2000, homework: 1500 };

interface Page {
  options: Options;
  dialog: OneDialog;
  /** Each answer is revealed at once: the work counts as an exercise, not as an exam. */
  isExercise: () => boolean;
  /** Asks the school whether it has the work already. */
  askSchool: () => Promise<unknown>;
  /** Saves what isn't saved, while the learner reads that the time is over. */
  save: () => void;
  /** Hands the work in. */
  onOver: () => void;
}

/** How long the learner may answer: by the paper's own limit, until the exam closes, or until the homework is due. */
export class TimeLimit {
  readonly clock = new QuestionClock(() => this.check());
  /** When the homework is due, in Unix seconds. */
  private deadline: number | undefined;
  /** The homework was due before the learner came, or came back. */
  isTooLate = false;
  private isWarned = false;
  /** After a sleep over the end: whether the school has answered; undefined before it is asked. */
  private hasAnswered: boolean | undefined;

  constructor(private readonly page: Page) {}

  /** The first question says how much time there is. */
  begin(limit_time: number, answer_time: number, homeworkDeadline: number): void {
    if (this.clock.isRunning || this.clock.isOver) return;
    const { type, accessEndTime } = this.page.options;
    if (type === PracticeType.HOMEWORK) {
      this.deadline = homeworkDeadline;
      this.isTooLate = homeworkDeadline <= schoolNow();
      this.clock.begin({ used: 0 });
      return;
    }
    this.clock.begin({
      used: answer_time,
      left: limit_time ? limit_time - answer_time : undefined,
      closesAt: accessEndTime || undefined,
    });
  }

  /** Each second. */
  private check(): void {
    const { clock, deadline } = this;
    const left = deadline === undefined ? clock.left - END : Math.ceil(deadline - schoolNow());
    if (left > 0) {
      this.hasAnswered = undefined;
      this.isTooLate = false;
    } else if (deadline !== undefined && this.hasAnswered === undefined)
      this.isTooLate ||= left < -SLEPT;
    if (left <= 0) this.end();
    else if (deadline === undefined) this.warnOfEnd();
    else if (left <= HALF_AN_HOUR)
      this.warn(`距离作业提交截止时间只剩${Math.floor(left / 60)}分钟，请注意答题时间`);
  }

  private warnOfEnd(): void {
    const { isFocused, left } = this.clock;
    // Between two ticks two seconds may pass, and the exact one be left out.
    const isNear = left === FIVE_MINUTES || left === FIVE_MINUTES - 1;
    if (isFocused && isNear)
      this.warn(`本场${this.page.isExercise() ? "练习" : "考试"}时间剩余5分钟，请尽快作答`);
  }

  private warn(message: string): void {
    if (!this.isWarned) this.page.dialog.show({ message }, WARNING_TIME);
    this.isWarned = true;
  }

  private readonly hear = () => {
    this.hasAnswered = true;
    // The learner may have left the page, whose clock then stands still.
    if (this.clock.isRunning) this.check();
  };

  /** Goes on even when the learner leaves the page meanwhile. */
  private end(): void {
    const { clock, deadline, page } = this;
    if (timeManager.unsure && !this.hasAnswered) {
      // Perhaps the clock of the device was set: then the school's answer gives the time back.
      if (this.hasAnswered === undefined) void page.askSchool().then(this.hear);
      this.hasAnswered = false;
      return;
    }
    if (deadline === undefined) {
      // An answer may have given it back since the last tick.
      clock.catchUp();
      if (clock.left > END) return;
    }
    // A page that lies above this one would be closed in its place.
    if (this.isTooLate && !clock.isFocused) return;
    clock.finish();
    if (this.isTooLate) {
      showToast("作业截止日期已过，即将返回");
      void PracticeHelper.leaveSoon(READING_TIME.homework);
      return;
    }
    // Another device may hand the work in first.
    page.save();
    if (deadline === undefined) {
      const work = page.isExercise() ? "练习" : "考试";
      showToast(`${work}已结束，即将跳转${work}成绩单`);
      setTimeout(page.onOver, READING_TIME.practice);
    } else {
      showToast("作业截止提交时间已到，系统已为您自动提交作业");
      setTimeout(page.onOver, READING_TIME.homework);
    }
  }
}
