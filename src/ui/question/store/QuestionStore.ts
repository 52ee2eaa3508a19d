import { makeAutoObservable, observableRef } from "mobx";
import { showToast } from "../../../core/dialogs/dialogs";
import { isEnvelope } from "../../../core/http/HttpClient";
import { orRefusal } from "../../../core/http/orRefusal";
import { showFailure } from "../../../core/http/showFailure";
import { globalRouter } from "../../../core/router/RouterManager";
import { itn } from "../../../core/text/dictionary";
import { YesOrNoEnum } from "../../../school/common/constants";
import { Answer } from "../../../school/practise/Answer";
import { CardBean, CardItemBean, CardSectionBean } from "../../../school/practise/cardBeans";
import {
  ANSWERSTATUS,
  ISDONE,
  PracticeModeKeyENUM,
  PracticeType,
  QuestionTypeKey,
} from "../../../school/practise/practiseVocabulary";
import { QuestionBean } from "../../../school/practise/questionBeans";
import { prepareHtml } from "../../html/CommonWebComponent";
import { picks } from "../../upload/picks";
import { PracticeHelper } from "../PracticeHelper";
import type { Options, QuesApi, Submission } from "../QuesApi";
import { isCollectAndErrorType, SheetModalKey } from "../questionVocabulary";
import { AnswerSaver } from "./AnswerSaver";
import { CardWalk } from "./CardWalk";
import { HandIn } from "./HandIn";
import { OneDialog } from "./OneDialog";
import { QuestionSource } from "./QuestionSource";
import { TimeLimit } from "./TimeLimit";

/** The learner sees the option as chosen before the next question comes, ms. */
const LOOK = 100;
/** A question stands before the next one is asked for, ms. */
const DRAWING = 50;
/** Shorter waits go unmentioned, ms. */
const PATIENCE = 400;

/** What the page is given. */
export interface Mounting {
  options: Options;
  /** Missing where the page shows one `question` by itself, whose `answer` its owner reads. */
  quesApi?: QuesApi;
  submission?: Submission;
  question?: QuestionBean;
  answer?: Answer;
  /** Only questions that weren't answered right. */
  onlyShowError?: boolean;
}

/** An answering page: its card, the question on show with the learner's answer, and the ways between questions. */
export class QuestionStore {
  card = new CardBean();
  activeCard = new CardItemBean();
  question: QuestionBean;
  answer: Answer;
  /** The favourite's id, 0 for none. */
  collectId = 0;
  /** The part of a paper that begins. */
  section = new CardSectionBean();
  sheet: SheetModalKey = SheetModalKey.CLOSE;
  /** The learner waits for the school. */
  isWaiting = false;

  /** What the learner has drawn on the scratch pad, by question. */
  readonly drawings = new Map<number, readonly string[]>();

  readonly options: Options;
  readonly isSelfCheck: boolean;
  readonly limit: TimeLimit;
  readonly handIn: HandIn;
  private readonly source: QuestionSource | undefined;
  private readonly saver: AnswerSaver | undefined;
  private moving: Promise<void> | null = null;
  private isLeft = false;
  private advance: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly mounting: Mounting) {
    const { options, quesApi, submission, question = new QuestionBean() } = mounting;
    this.options = options;
    this.question = question;
    this.answer = mounting.answer ?? new Answer(question);
    this.card.mode = options.mode ?? this.card.mode;
    this.isSelfCheck = isCollectAndErrorType(options.type);
    const dialog = new OneDialog();
    this.limit = new TimeLimit({
      options,
      dialog,
      isExercise: () => this.isExercise,
      onOver: () => void this.handIn.send(true),
    });
    const { clock } = this.limit;
    this.handIn = new HandIn({
      submission,
      clock,
      dialog,
      save: () => this.save(),
      onLimit: () => PracticeHelper.showLimitOf(options.type),
      cover: (work) => this.cover(work),
    });
    if (quesApi) this.source = new QuestionSource(quesApi, options);
    if (quesApi?.singleSubmit && !options.isAnalysis)
      this.saver = new AnswerSaver(quesApi.singleSubmit, options, () => clock.used);
    makeAutoObservable<this, "mounting" | "source" | "saver" | "moving" | "isLeft" | "advance">(
      this,
      {
        card: observableRef,
        activeCard: observableRef,
        question: observableRef,
        answer: observableRef,
        section: observableRef,
        options: false,
        drawings: false,
        limit: false,
        handIn: false,
        mounting: false,
        source: false,
        saver: false,
        moving: false,
        isLeft: false,
        advance: false,
      },
      { autoBind: true },
    );
  }

  get walk(): CardWalk {
    return new CardWalk(this.card, this.mounting.onlyShowError === true);
  }

  /** Answers are revealed one by one. */
  get isExercise(): boolean {
    return this.card.mode === PracticeModeKeyENUM.TEST;
  }

  /** The app itself has graded the answer. */
  get isDone(): boolean {
    return this.activeCard.answer !== undefined;
  }

  /** The right answer shows, and the learner's can't be changed any more. */
  get isRevealed(): boolean {
    return Boolean(this.options.isAnalysis) || this.isDone || this.isConfirmed;
  }

  get isConfirmed(): boolean {
    return this.isExercise && this.question.is_confirm === YesOrNoEnum.YES;
  }

  // Loading

  /** Fetches the card and the first question. */
  async load(): Promise<void> {
    const { quesApi, options } = this.mounting;
    if (!quesApi) return;
    prepareHtml().catch(() => {});
    await this.saver?.sendOld();
    if (this.saver && !options.isContinue) this.source?.prepareFirst();
    const card = await orRefusal(quesApi.cardApi());
    this.setCard(isEnvelope(card) ? new CardBean() : card);
    const first = this.walk.first(options);
    if (!first) {
      showToast("请配置答题卡~");
      globalRouter.goBack();
      return;
    }
    await this.open(first);
    const isStart = !options.isContinue && !options.isAnalysis;
    if (isStart && this.card.sections.length > 1) this.introduce();
  }

  private setCard(card: CardBean): void {
    this.card = card;
    if (!this.source || !this.saver) return;
    const { practise_module } = card;
    this.source.needsAnalysis =
      practise_module.includes(String(PracticeModeKeyENUM.TEST)) ||
      (this.options.type === PracticeType.POINT && practise_module !== "");
  }

  private async open(item: CardItemBean): Promise<void> {
    const question = await this.source?.get(item);
    if (isEnvelope(question)) this.leaveAtLimit();
    else if (question) this.show(item, question);
  }

  private show(item: CardItemBean, question: QuestionBean): void {
    this.activeCard = item;
    this.question = question;
    this.answer = item.answer ?? new Answer(question);
    this.collectId = question.collect_id;
    this.saver?.watch(question, this.answer);
    setTimeout(this.prepareNext, DRAWING);
    if (this.saver) this.limit.begin(question.limit_time, question.answer_time, this.card.end_time);
  }

  private prepareNext(): void {
    if (!this.isLeft) this.source?.prepare(this.walk.neighbour(this.activeCard, 1));
  }

  // Answering

  /** A tap on an option. */
  choose(id: number): void {
    const { question, answer } = this;
    if (this.isRevealed) return;
    if (question.isMultiple) answer.toggle(id);
    else answer.choose(id);
    this.noteAnswer();
    if (question.isMultiple || !this.source) return;
    if (this.isSelfCheck) {
      this.check();
      return;
    }
    clearTimeout(this.advance);
    this.advance = setTimeout(this.onNextQuestion, LOOK);
  }

  fill(index: number, text: string): void {
    if (this.isRevealed) return;
    this.answer.fill(index, text);
    this.noteAnswer();
  }

  write(part: Parameters<Answer["write"]>[0]): void {
    if (this.isRevealed) return;
    this.answer.write(part);
    this.noteAnswer();
  }

  private noteAnswer(): void {
    if (!this.saver) return;
    const isShort = this.question.ques_type === QuestionTypeKey.BRIEFANSWER;
    this.activeCard.setStatus(isShort && this.answer.isEmpty ? ISDONE.NODONE : ISDONE.DONE);
    // A picture may arrive after the learner has left.
    if (this.isLeft) this.saver.leave();
    else this.saver.keep();
  }

  /** Grades the answer, where the school keeps no report. */
  check(): void {
    this.move(async () => {
      const { activeCard, answer, isRevealed } = this;
      const { ErrorCount, removeError } = this.mounting.quesApi ?? {};
      if (isRevealed) return;
      if (await ErrorCount?.()) {
        this.leaveAtLimit();
        return;
      }
      activeCard.grade(answer);
      if (answer.status === ANSWERSTATUS.RIGHT)
        removeError?.(activeCard.question_id, true).catch(() => {});
    });
  }

  /** The learner takes the question off the mistakes. */
  removeError(): void {
    const { removeError } = this.mounting.quesApi ?? {};
    removeError?.(this.question.question_id, false).catch(showFailure);
  }

  /** Reveals the right answer. */
  confirm(): void {
    this.move(this.confirmNow);
  }

  private async confirmNow(): Promise<void> {
    if (await this.save(YesOrNoEnum.YES)) await this.open(this.activeCard);
  }

  /** False when the learner has no free answers left. */
  private async save(is_confirm = 0): Promise<boolean> {
    const refusal = await this.saver?.save(is_confirm);
    if (refusal) this.leaveAtLimit();
    return !refusal;
  }

  /** The free answers are used up. */
  private leaveAtLimit(): void {
    PracticeHelper.showLimitOf(this.options.type, () => globalRouter.goBack());
  }

  // Moving

  onNextQuestion(): void {
    this.move(async () => {
      const { question, activeCard } = this;
      const next = this.walk.neighbour(activeCard, 1);
      if (question.isSingle && this.isExercise && this.saver && !this.isRevealed) {
        await this.confirmNow();
      } else if (!next && this.isSelfCheck && !this.isDone) {
        showToast("当前已是最后一题！");
      } else if (await this.save(question.isSingle ? YesOrNoEnum.YES : 0)) {
        if (!next) {
          this.setModal(SheetModalKey.CARD);
          return;
        }
        await this.open(next);
        if (this.activeCard === next && this.walk.entersSection(activeCard, next)) this.introduce();
      }
    });
  }

  onPrevQuestion(): void {
    const previous = this.walk.neighbour(this.activeCard, -1);
    if (previous) this.jumpQuestion(previous);
    else showToast(`${itn("thisIsTheFirstProblem")}！`);
  }

  /** The card leads on as soon as the answer before is saved. */
  jumpQuestion(item: CardItemBean): void {
    this.moveLater(async () => {
      if ((await this.save()) && item !== this.activeCard) await this.open(item);
    });
  }

  /** The learner wants to hand in. */
  submitNotice(): void {
    this.moveLater(async () => {
      if (await this.save())
        this.handIn.ask(this.card.items.filter(({ status }) => status === ISDONE.NODONE).length);
    });
  }

  private moveLater(steps: () => Promise<void>): void {
    void Promise.resolve(this.moving).then(() => this.move(steps));
  }

  /** One at a time: what is tapped meanwhile counts for nothing. */
  private move(steps: () => Promise<void>): void {
    if (this.moving || !picks.areDone()) return;
    clearTimeout(this.advance);
    this.moving = this.cover(steps().catch(this.tellFailure)).finally(() => {
      this.moving = null;
    });
  }

  private async cover(work: Promise<void>): Promise<void> {
    const patience = setTimeout(() => this.setWaiting(true), PATIENCE);
    try {
      await work;
    } finally {
      clearTimeout(patience);
      this.setWaiting(false);
    }
  }

  private tellFailure(failure: unknown): void {
    if (isEnvelope(failure) || !this.saver) showFailure(failure);
    else showToast("网络不佳，已作答的内容不会丢失，请稍后再试");
  }

  private setWaiting(isWaiting: boolean): void {
    this.isWaiting = isWaiting;
  }

  // The drawer, the favourite and the mode

  private introduce(): void {
    this.section = this.card.sectionOf(this.activeCard) ?? new CardSectionBean();
    this.setModal(SheetModalKey.PAPAERINFO);
  }

  setModal(sheet: SheetModalKey): void {
    this.sheet = sheet;
  }

  /** The learner may have gone on to another question meanwhile. */
  setCollectId(question: QuestionBean, collectId: number): void {
    question.collect_id = collectId;
    if (question === this.question) this.collectId = collectId;
  }

  /** The learner has left. What isn't saved yet still goes out. */
  dispose(): void {
    this.isLeft = true;
    clearTimeout(this.advance);
    this.handIn.setFocus(false);
    this.limit.clock.stop();
    if (!this.handIn.isDone) this.saver?.leave();
  }
}
