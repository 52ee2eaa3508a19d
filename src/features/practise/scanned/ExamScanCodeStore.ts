/*
 * Holds a loaded paper, the place of the question being read and whether the card is open. The
 * question is derived from paper and place, so moving only changes the index.
 */
import { runInAction } from "mobx";
import type { Id } from "../../../core/beans";
import { showToast } from "../../../core/dialogs/dialogs";
import { makeStore } from "../../../core/makeStore";
import { itn } from "../../../core/text/dictionary";
import { ExamApi } from "../../../school/exam/ExamApi";
import type { ScannedExam } from "../../../school/exam/scannedExam";
import type { QuestionBean } from "../../../school/practise/questionBeans";

/** A paper that is read one question at a time. */
export class ExamScanCodeStore {
  exam: ScannedExam = { is_exchange: 0, questions: [], sections: [] };
  selectIndex = 0;
  isCardOpen = false;

  constructor(private readonly id: Id) {
    makeStore(this);
  }

  get question(): QuestionBean | undefined {
    return this.exam.questions[this.selectIndex];
  }

  async load(): Promise<ScannedExam> {
    const exam = await ExamApi.getAppExamDetail(this.id);
    // After an await the code no longer runs inside an action, so the change is wrapped in one.
    runInAction(() => (this.exam = exam));
    return exam;
  }

  setCardOpen(isOpen: boolean): void {
    this.isCardOpen = isOpen;
  }

  nextQuestion(): void {
    const { length } = this.exam.questions;
    // Without this an empty paper would count up, as 0 never equals -1.
    if (length === 0) return;
    if (this.selectIndex === length - 1) showToast("当前已是最后一题！");
    else this.selectIndex++;
  }

  prevQuestion(): void {
    if (this.selectIndex === 0) showToast(`${itn("thisIsTheFirstProblem")}！`);
    else this.selectIndex--;
  }

  /** A number on the card was chosen; places count from 0. */
  openQuestion(place: number): void {
    // With three questions 0 to 2 are accepted; another place leaves the question as it is, and
    // the card closes either way.
    if (place in this.exam.questions) this.selectIndex = place;
    this.isCardOpen = false;
  }
}
