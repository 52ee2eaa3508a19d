import { schoolNow } from "../../../core/dates/timeManager";
import { showToast } from "../../../core/dialogs/dialogs";
import { PracticeType } from "../../../school/practise/practiseVocabulary";
import { PracticeHelper } from "../PracticeHelper";
import type { Options } from "../QuesApi";
import type { OneDialog } from "./OneDialog";
import { QuestionClock } from "./QuestionClock";

const FIVE_MINUTES = 300;
const HALF_AN_HOUR = 1800;
const WARNING_TIME = 3000;
/** What the learner is given to read that the time is over, in ms. */
const READING_TIME = { practice: 2000, homework: 1500 };

interface Page {
  options: Options;
  dialog: OneDialog;
  /** Each answer is revealed at once: the work counts as an exercise, not as an exam. */
  isExercise: () => boolean;
  /** Saves what isn't saved and hands the work in. */
  onOver: () => void;
}

/** How long the learner may answer: by the paper's own limit, until the exam closes, or until the homework is due. */
export class TimeLimit {
  readonly clock = new QuestionClock({
    onTick: () =>
      this.deadline === undefined ? this.warnOfEnd() : this.checkDeadline(this.deadline),
    onEnd: () =>
      this.end(
        this.page.isExercise()
          ? "练习已结束，即将跳转练习成绩单"
          : "考试已结束，即将跳转考试成绩单",
        "practice",
      ),
  });
  /** When the homework is due, in Unix seconds. */
  private deadline: number | undefined;
  /** The homework was due before the learner came. */
  isTooLate = false;
  private isWarned = false;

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

  private warnOfEnd(): void {
    const { isDown, isFocused, time } = this.clock;
    // Between two ticks two seconds may pass, and the exact one be left out.
    const isNear = time === FIVE_MINUTES || time === FIVE_MINUTES - 1;
    if (!isDown || !isFocused || !isNear || this.isWarned) return;
    this.isWarned = true;
    this.warn(`本场${this.page.isExercise() ? "练习" : "考试"}时间剩余5分钟，请尽快作答`);
  }

  private checkDeadline(deadline: number): void {
    const left = Math.ceil(deadline - schoolNow());
    if (this.isTooLate) {
      this.clock.finish();
      showToast("作业截止日期已过，即将返回");
      void PracticeHelper.leaveSoon(READING_TIME.homework);
    } else if (left <= 0) {
      this.clock.finish();
      this.end("作业截止提交时间已到，系统已为您自动提交作业", "homework");
    } else if (left <= HALF_AN_HOUR && !this.isWarned) {
      this.isWarned = true;
      const minutes = Math.floor(left / 60);
      this.warn(`距离作业提交截止时间只剩${minutes}分钟，请注意答题时间`);
    }
  }

  private warn(message: string): void {
    this.page.dialog.show({ message }, WARNING_TIME);
  }

  /** Goes on even when the learner has left the page meanwhile. */
  private end(text: string, kind: keyof typeof READING_TIME): void {
    showToast(text);
    setTimeout(this.page.onOver, READING_TIME[kind]);
  }
}
