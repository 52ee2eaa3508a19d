import { IMAGE_MODAL_KEY, isModalOpen, showToast } from "../../../core/dialogs/dialogs";
import { stayHere } from "../../../core/errand";
import { orRefusal, Refusal } from "../../../core/http/Refusal";
import { reportFault } from "../../../core/http/reportFault";
import { showFailure } from "../../../core/http/showFailure";
import { makeStore } from "../../../core/makeStore";
import { globalRouter } from "../../../core/router/RouterManager";
import { itn } from "../../../core/text/dictionary";
import { YesOrNoEnum } from "../../../school/common/constants";
import { CardBean, CardItemBean } from "../../../school/practise/cardBeans";
import {
  ISDONE,
  PracticeModeKeyENUM,
  PracticeType,
} from "../../../school/practise/practiseVocabulary";
import { QuestionBean } from "../../../school/practise/questionBeans";
import { picks } from "../../upload/picks";
import { Answer } from "../kinds/Answer";
import { kindOf, type QuestionKind } from "../kinds/questionKinds";
import { PracticeHelper } from "../PracticeHelper";
import type { Options, QuesApi, Submission } from "../QuesApi";
import { isCollectAndErrorType, SheetModalKey } from "../questionVocabulary";
import { AnswerSaver } from "./AnswerSaver";
import { CardWalk } from "./CardWalk";
import { Favourite } from "./Favourite";
import { HandIn } from "./HandIn";
import { OneDialog } from "./OneDialog";
import { OwnGrades } from "./OwnGrades";
import { Panels } from "./Panels";
import { QuestionSource } from "./QuestionSource";
import { Sight } from "./Sight";
import { Steps } from "./Steps";
import { TimeLimit } from "./TimeLimit";
import { isNotTaken } from "./UnsavedAnswers";

/** The learner sees the option as chosen before the next question comes, ms. */
const LOOK = 100;
/** The question on show is drawn before the next one is fetched, ms. */
const DRAWING = 50;

/** What the page is given. */
export interface Mounting {
  options: Options;
  /** Missing where the page shows a single `question`; whoever shows it reads its `answer`. */
  quesApi?: QuesApi;
  submission?: Submission;
  question?: QuestionBean;
  answer?: Answer;
  /** Only questions that weren't answered right. */
  onlyShowError?: boolean;
}

type OnShow = Pick<QuestionStore, "activeCard" | "question" | "answer">;

/** An answering page: its card, the question on show with the learner's answer, and the ways between questions. */
export class QuestionStore {
  card = new CardBean();
  activeCard = new CardItemBean();
  question: QuestionBean;
  answer: Answer;
  /** The answer on show is being graded. */
  private isChecking = false;

  readonly options: Options;
  readonly isSelfCheck: boolean;
  readonly sight: Sight;
  readonly panels: Panels;
  readonly favourite: Favourite;
  readonly steps = new Steps();
  readonly limit: TimeLimit;
  readonly handIn: HandIn;
  private readonly source: QuestionSource | undefined;
  private readonly saver: AnswerSaver | undefined;
  private readonly ownGrades: OwnGrades;
  /** The learner has gone to another page. */
  private hasLeft = false;
  private advance: ReturnType<typeof setTimeout> | undefined;
  private opening: Promise<void> | undefined;
  /** The last question that was left untouched is on its way to the school. */
  private skipping: Promise<unknown> | undefined;

  constructor(private readonly mounting: Mounting) {
    const { options, quesApi, submission, question = new QuestionBean() } = mounting;
    this.options = options;
    this.question = question;
    this.answer = mounting.answer ?? new Answer(question);
    this.card.mode = options.mode ?? this.card.mode;
    this.isSelfCheck = isCollectAndErrorType(options.type);
    this.sight = new Sight(!quesApi || Boolean(options.isAnalysis));
    this.panels = new Panels(this.sight);
    this.favourite = new Favourite(quesApi);
    const dialog = new OneDialog();
    this.limit = new TimeLimit({
      options,
      dialog,
      isExercise: () => this.isExercise,
      askSchool: () => this.handIn.isInReach(),
      save: () => this.saver?.sendAtEnd(),
      onOver: () => void this.handIn.send(),
    });
    const { clock } = this.limit;
    this.handIn = new HandIn({
      submission,
      clock,
      dialog,
      save: () => this.saveAll(),
      onDone: () => this.saver?.forget(),
      onLimit: () => this.here(() => PracticeHelper.showLimitOf(options.type)),
      cover: this.steps.cover,
    });
    this.ownGrades = new OwnGrades(quesApi);
    if (quesApi) {
      const isExercise = () => this.isExercise;
      const { isInReach } = this.handIn;
      if (quesApi.singleSubmit && !options.isAnalysis)
        this.saver = new AnswerSaver(quesApi, isInReach, options, () => clock.used, isExercise);
      this.source = new QuestionSource(this.saver ?? quesApi, options, isExercise);
    }
    makeStore(this);
  }

  get walk(): CardWalk {
    return new CardWalk(this.card, this.mounting.onlyShowError === true);
  }

  get kind(): QuestionKind {
    return kindOf(this.question);
  }

  /** Answers are revealed one by one. */
  get isExercise(): boolean {
    return this.card.mode === PracticeModeKeyENUM.TEST;
  }

  /** The app itself has graded the answer. */
  get isDone(): boolean {
    return this.ownGrades.answerTo(this.activeCard) !== undefined;
  }

  /** The right answer shows, and the learner's can't be changed any more. */
  get isRevealed(): boolean {
    return Boolean(this.options.isAnalysis) || this.isDone || this.isConfirmed;
  }

  /** The answer can't be changed now. */
  get isLocked(): boolean {
    return this.isRevealed || this.isChecking || this.limit.clock.isOver;
  }

  /** A question has come. */
  get isOpen(): boolean {
    return this.activeCard.sort > 0;
  }

  get isConfirmed(): boolean {
    return this.isExercise && this.question.is_confirm === YesOrNoEnum.YES;
  }

  // Loading

  /** Fetches the card and the first question, once though the page asks twice. */
  load(): Promise<void> {
    this.opening ??= this.begin().finally(this.endOpening);
    return this.opening;
  }

  private endOpening(): void {
    this.opening = undefined;
  }

  private async begin(): Promise<void> {
    const { quesApi, options } = this.mounting;
    if (!quesApi) return;
    const here = stayHere();
    // The work may have been handed in on another device. The page opens without waiting to hear of it.
    if (this.saver && options.isContinue) void this.handIn.isTakenIn();
    if ((await this.saver?.sendOld()) && (await this.handIn.isTakenIn())) return;
    if (this.saver && !options.isContinue) this.source?.prepareFirst();
    const card = await orRefusal(quesApi.cardApi());
    this.setCard(card instanceof Refusal ? new CardBean() : card);
    const first = this.walk.first(options);
    if (!first) {
      here(() => {
        showToast("请配置答题卡~");
        globalRouter.goBack();
      });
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
    if (question instanceof Refusal) {
      this.leaveAtLimit();
      if (!this.isOpen) throw question;
    }
    // The learner may have changed the answer before while this question was on its way.
    else if (question && (await this.save()) && !this.staysFrom(item)) this.show(item, question);
  }

  /** A learner who is adding a picture or a file stays at their question, and so does one who has left meanwhile. */
  private staysFrom(item: CardItemBean): boolean {
    if (!this.isOpen || item === this.activeCard) return false;
    return this.hasLeft || isModalOpen(IMAGE_MODAL_KEY) || !picks.areDone();
  }

  private show(item: CardItemBean, question: QuestionBean): void {
    clearTimeout(this.advance);
    this.sight.change();
    this.activeCard = item;
    this.question = question;
    this.answer =
      this.saver?.watch(item, question) ?? this.ownGrades.answerTo(item) ?? new Answer(question);
    this.favourite.watch(item, question);
    setTimeout(this.prepareNext, DRAWING);
    if (this.saver && !this.handIn.isDone)
      this.limit.begin(question.limit_time, question.answer_time, this.card.end_time);
    // The learner has gone back while it was on its way: a clock that runs would move the page below.
    if (this.hasLeft) this.limit.clock.pause();
  }

  private prepareNext(): void {
    if (!this.hasLeft) this.source?.prepare(this.walk.neighbour(this.activeCard, 1));
  }

  // Answering

  /** A tap on an option. */
  choose(id: number): void {
    const { kind, answer } = this;
    if (this.isLocked || this.sight.isUnseen) return;
    if (kind.isOneTap) answer.choose(id);
    else answer.toggle(id);
    this.noteAnswer();
    if (!kind.isOneTap || !this.source) return;
    if (this.isSelfCheck) {
      void this.check();
      return;
    }
    clearTimeout(this.advance);
    this.advance = setTimeout(this.goNext, LOOK);
  }

  fill(index: number, text: string): void {
    if (this.isLocked) return;
    this.answer.fill(index, text);
    this.noteAnswer();
  }

  /**
   * Changes the written part of an answer. Once a picture is uploaded, another question may be on show: it belongs to
   * the one `on` which it was chosen. After the hand-in it is left out, and also once the learner has left: they may have
   * come back and written on since.
   */
  write(part: Parameters<Answer["write"]>[0], on: OnShow = this): void {
    if (this.handIn.isDone) return;
    if (this.hasLeft) {
      showToast(`离开时${part.files ? "附件" : "图片"}还在上传，没有加入答案，请重新添加`);
      return;
    }
    if (on.activeCard !== this.activeCard) {
      on.answer.write(part);
      on.activeCard.setStatus(ISDONE.DONE);
      this.saver?.keep(on);
      this.saver?.sendBehind();
      return;
    }
    if (this.isRevealed) return;
    this.answer.write(part);
    this.noteAnswer();
  }

  private noteAnswer(): void {
    if (!this.saver) return;
    const isCleared = this.kind.isMarked && this.answer.isEmpty;
    this.activeCard.setStatus(isCleared ? ISDONE.NODONE : ISDONE.DONE);
    this.saver.keep();
  }

  /** Grades the answer, where the school keeps no report. */
  check(): Promise<void> {
    return this.move(() => this.lock(this.checkNow));
  }

  private async checkNow(): Promise<void> {
    const { activeCard, answer, isRevealed } = this;
    if (!isRevealed && !(await this.ownGrades.grade(activeCard, answer))) this.leaveAtLimit();
  }

  /** The answer can't be changed while it is being graded. */
  private async lock(work: () => Promise<void>): Promise<void> {
    this.setChecking(true);
    try {
      await work();
    } finally {
      this.setChecking(false);
    }
  }

  private setChecking(isChecking: boolean): void {
    this.isChecking = isChecking;
  }

  /** The learner takes the question off the mistakes. */
  removeError(): Promise<unknown> | undefined {
    return this.mounting.quesApi?.removeError?.(this.question.question_id, false);
  }

  /** Reveals the right answer. */
  confirm(): Promise<void> {
    return this.move(this.confirmNow);
  }

  private confirmNow(): Promise<void> {
    return this.lock(async () => {
      if ((await this.save(YesOrNoEnum.YES, true)) && !this.saver?.isGivenUp)
        await this.open(this.activeCard);
    });
  }

  /** False when the learner has no free answers left. */
  private async save(is_confirm = 0, isWanted = false): Promise<boolean> {
    const refusal = await this.saver?.save(is_confirm, isWanted);
    if (refusal) this.leaveAtLimit();
    return !refusal;
  }

  /** Saves the answer before the learner goes on. One that takes a single tap is confirmed with it, unless it was skipped. */
  private async saveStep(): Promise<boolean> {
    const { kind, answer } = this;
    if (this.isRevealed) return true;
    const isConfirmed = kind.isOneTap && !answer.isEmpty;
    const saved = this.save(isConfirmed ? YesOrNoEnum.YES : 0, kind.isOneTap);
    if (answer.isTouched) return saved;
    // Only the hand-in waits for an answer that nobody has touched.
    this.skipping = saved.catch(() => this.handIn.isTakenIn());
    return true;
  }

  private async saveAll(): Promise<boolean> {
    if (!this.limit.clock.isOver) {
      await this.skipping;
      if (!(await this.save())) return false;
    }
    await this.saver?.sendAll();
    return true;
  }

  /** The free answers are used up. */
  private leaveAtLimit(): void {
    this.here(() => PracticeHelper.showLimitOf(this.options.type, () => globalRouter.goBack()));
  }

  /** Does nothing when the learner has gone to another page meanwhile. */
  private here(act: () => void): void {
    if (this.limit.clock.isFocused) act();
  }

  // Moving

  onNextQuestion(): Promise<void> | undefined {
    return this.sight.isUnseen ? undefined : this.goNext();
  }

  private goNext(): Promise<void> {
    return this.move(async () => {
      const { kind, activeCard, saver } = this;
      const next = this.walk.neighbour(activeCard, 1);
      if (kind.isOneTap && this.isExercise && saver && !this.isRevealed) {
        await this.confirmNow();
        // An answer that the school doesn't take is never revealed.
        if (!saver.isGivenUp) return;
      } else if (!next && this.isSelfCheck && !this.isDone) {
        showToast("当前已是最后一题！");
        return;
      } else if (!(await this.saveStep())) return;
      if (!next) {
        this.panels.show(SheetModalKey.CARD);
        return;
      }
      await this.open(next);
      if (this.activeCard === next && this.walk.entersSection(activeCard, next)) this.introduce();
    });
  }

  private introduce(): void {
    this.panels.introduce(this.card.sectionOf(this.activeCard));
  }

  onPrevQuestion(): Promise<void> | undefined {
    if (this.sight.isUnseen) return undefined;
    const previous = this.walk.neighbour(this.activeCard, -1);
    if (previous) return this.jumpQuestion(previous);
    showToast(`${itn("thisIsTheFirstProblem")}！`);
    return undefined;
  }

  /** The card leads on as soon as the answer before is saved. */
  jumpQuestion(item: CardItemBean): Promise<void> {
    return this.moveLater(async () => {
      if ((await this.save()) && item !== this.activeCard) await this.open(item);
    });
  }

  /** The learner wants to hand in. */
  submitNotice(): Promise<void> {
    return this.moveLater(async () => {
      if (await this.save())
        this.handIn.ask(this.card.items.filter(({ status }) => status === ISDONE.NODONE).length);
    });
  }

  private async moveLater(steps: () => Promise<void>): Promise<void> {
    await this.steps.current;
    await this.move(steps);
  }

  /** One step at a time: a tap during another step is ignored. */
  private async move(steps: () => Promise<void>): Promise<void> {
    if (this.limit.clock.isOver) {
      // The time is over: all that can still be done is to hand in.
      if (!this.limit.isTooLate) await this.handIn.send();
      return;
    }
    if (this.steps.current || !picks.areDone()) return;
    clearTimeout(this.advance);
    await this.steps.take(() => steps().catch(this.tellFailure));
  }

  private async tellFailure(failure: unknown): Promise<void> {
    if (this.saver && isNotTaken(failure) && (await this.handIn.isTakenIn())) return;
    if (failure instanceof Refusal || !this.saver) {
      showFailure(failure);
      return;
    }
    reportFault(failure);
    showToast("网络不佳，已作答的内容不会丢失，请稍后再试");
  }

  // Coming and going

  /** The learner is here, perhaps again after a new sign-in. */
  enter(): void {
    this.hasLeft = false;
    this.limit.clock.resume();
    if (this.isOpen) void this.goOn();
  }

  /** The session had ended under the learner. Meanwhile the school may have taken the work in. */
  private async goOn(): Promise<void> {
    const { clock, isTooLate } = this.limit;
    if (clock.isOver && !isTooLate) await this.handIn.send();
    else if (!(await this.handIn.isTakenIn())) this.saver?.sendBehind();
  }

  /** The learner has left. What isn't saved yet still goes out. */
  dispose(): void {
    this.hasLeft = true;
    clearTimeout(this.advance);
    this.handIn.setFocus(false);
    this.limit.clock.pause();
    if (!this.handIn.isDone) this.saver?.sendBehind();
    // Otherwise a step under way would send it again, perhaps after a newer one of the next visit.
    this.answer.isTouched = false;
  }
}
