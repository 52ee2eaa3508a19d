/*
 * Turns the route parameters of one attempt into what the question page works with: its options,
 * the source of its questions and the way to hand it in. The constructor reads the parameters
 * once, load then adds the end of the exam, and the getters derive the rest from those fields. An
 * attempt that is read again takes its card and its questions from one shared request for the
 * paper; any other gets them from answersOf.
 */
import { runInAction } from "mobx";
import { type Id, readId } from "../../../core/beans";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { makeStore } from "../../../core/makeStore";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { isAttemptAt } from "../../../school/exam/attempts";
import { ExamApi } from "../../../school/exam/ExamApi";
import type { ExamPaper } from "../../../school/exam/examBeans";
import { ExamDetailRefreshKey } from "../../../school/exam/examVocabulary";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import { PracticeType } from "../../../school/practise/practiseVocabulary";
import { QuestionBean } from "../../../school/practise/questionBeans";
import type { Options, QuesApi, Submission } from "../../../ui/question/QuesApi";
import { answersOf } from "../answering/ReportQuestionStore";

/** One attempt at an exam: answered against the clock, or read again once the school shows it. */
export class TestQuestionStore {
  private accessEndTime = 0;
  private readonly id: Id;
  private readonly examId: Id;
  private readonly isAnalysis: boolean;
  private readonly isContinue: boolean;
  private paper?: Promise<ExamPaper>;

  constructor(private readonly screen: ScreenProps<"practiseTestQuestion">) {
    const { report_id, id, is_record, is_analysis } = globalRouter.getParams(screen);
    this.id = readId(report_id);
    this.examId = readId(id);
    // Number comes first because Boolean("0") would be true: "0" and a missing parameter both
    // become false, "1" becomes true.
    this.isContinue = Boolean(Number(is_record));
    this.isAnalysis = Boolean(Number(is_analysis));
    makeStore(this);
  }

  /**
   * Loads when the exam ends, before anything can be answered. If that fails, or if it may be another exam, only the
   * paper's time limit counts.
   */
  async load(): Promise<void> {
    // Begins the request early. A failure can be ignored here because loadPaper forgets it, so
    // cardApi asks again and reports its own failure.
    if (this.isAnalysis) this.loadPaper().catch(() => {});
    // Whoever reads a paper again hasn't come from an exam's page.
    if (!this.examId) return;
    const [accessEndTime, isItsExam] = await Promise.all([
      ExamApi.getExamDetail(this.examId).catch(() => 0),
      isAttemptAt(this.examId, this.id).catch(() => false),
    ]);
    // Both answers are needed: if isAttemptAt says no or fails, the end stays 0 even though the
    // exam's detail has come.
    runInAction(() => (this.accessEndTime = isItsExam ? accessEndTime : 0));
  }

  get options(): Options {
    return {
      type: PracticeType.TEST,
      report_id: this.id,
      accessEndTime: this.accessEndTime,
      isAnalysis: this.isAnalysis,
      isContinue: this.isContinue,
    };
  }

  get quesApi(): QuesApi {
    const { id } = this;
    if (this.isAnalysis) {
      return {
        cardApi: async () => (await this.loadPaper()).card,
        questionApi: async ({ sort }) => {
          const { questions } = await this.loadPaper();
          // A sort that the paper lacks gives an empty bean, so the caller never gets undefined.
          return questions.find((question) => question.sort === sort) ?? new QuestionBean();
        },
      };
    }
    return answersOf(id, this.screen);
  }

  /** The answer card and all questions come in one answer. */
  private loadPaper(): Promise<ExamPaper> {
    // The promise is kept, not its result, so calls made while it is pending share one request. A
    // failure clears it before it is thrown on; otherwise every later call would get the same
    // failure.
    this.paper ??= ExamApi.getExamReport(this.id).catch((failure) => {
      this.paper = undefined;
      throw failure;
    });
    return this.paper;
  }

  get submission(): Submission {
    const { id } = this;
    return {
      submit: (answer_time) => PractiseApi.quesSubmit({ answer_time, id }),
      // A submit_time above 0 is the sign that the school has the answers.
      isTakenIn: async () => (await ExamApi.getReport(id, { isQuiet: true })).submit_time > 0,
      onTakenIn: () => sendEvent(ExamDetailRefreshKey, true),
      // Replaces the question page, so that going back from the report doesn't lead into the
      // finished attempt.
      onSubmitted: () => globalRouter.replace("practiseExamReport", { id }),
    };
  }
}
