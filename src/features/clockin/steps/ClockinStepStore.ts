import { reaction, runInAction } from "mobx";
import { type Id, type PlainRecord, toRecord } from "../../../core/beans";
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { makeStore } from "../../../core/makeStore";
import { StorageHelper } from "../../../core/storage/StorageHelper";
import { checkEmpty } from "../../../core/text/checkEmpty";
import { itn } from "../../../core/text/dictionary";
import { YesOrNoExEnum } from "../../../school/common/constants";
import { unsentKey } from "../../../school/session/unsentWork";
import { Answer } from "../../../ui/question/kinds/Answer";
import { kindOf } from "../../../ui/question/kinds/questionKinds";
import { ClockinApi, type PunchAnswer } from "../ClockinApi";
import { ClockinBean, ClockinStatusEnum, ClockinStepBean } from "../clockinBeans";

/** How many seconds of a film make a punch. */
const ENOUGH = 120;

/** Punches on their way to the school, by the key of their page. A page that opens meanwhile waits for them. */
const onTheirWay = new Map<string, Promise<unknown>>();

/** A challenge that the learner takes part in: the step on show, and what is done for the next punch. */
export class ClockinStepStore {
  clockin = new ClockinBean();
  step = new ClockinStepBean();
  /** Seconds for which films have played on this page. */
  playTime = 0;
  /** How many seconds of `playTime` went into punches. */
  private spentTime = 0;
  /** By the id of the question. */
  private answers: ReadonlyMap<Id, Answer> = new Map();
  /** The step that the school has just taken, until the challenge has loaded again. */
  private punched: ClockinStepBean | undefined;
  /** Where the device keeps what isn't punched yet; another one for every learner. */
  key = "";
  private clock: ReturnType<typeof setInterval> | undefined;

  constructor(private readonly id: Id) {
    makeStore(this);
  }

  async load() {
    const key = unsentKey(`clockin_${this.id}`);
    await onTheirWay.get(key);
    const [clockin, kept] = await Promise.all([
      ClockinApi.getClockinInfo(this.id),
      key === this.key ? this.unpunched : StorageHelper.get(key),
    ]);
    return { clockin, key, kept: toRecord(kept) };
  }

  take({ clockin, key, kept }: Awaited<ReturnType<typeof this.load>>): void {
    const steps = clockin.rabbit_activity;
    const items = steps.flatMap(({ item_detail }) => item_detail);
    const isSame = key === this.key;
    const answerOf = (item: (typeof items)[number]) => {
      if (item.is_question !== YesOrNoExEnum.NO) return new Answer(item);
      const written = isSame && this.answers.get(item.id);
      if (written) return written;
      item.user_answer = kept[item.id] ?? item.user_answer;
      return new Answer(item);
    };
    this.answers = new Map(items.map((item) => [item.id, answerOf(item)]));
    if (!isSame) this.playTime = Number(kept.watched) || 0;
    this.key = key;
    this.clockin = clockin;
    const shown = this.punched ? undefined : steps.find(({ id }) => id === this.step.id);
    this.step = shown ?? steps[0] ?? new ClockinStepBean();
    this.punched = undefined;
  }

  /** Keeps what isn't punched yet over a lost connection, a reload and a sign-in. Returns what stops it. */
  keep(): () => void {
    return reaction(() => this.unpunched, this.write);
  }

  private write(): Promise<void> {
    const { key, unpunched } = this;
    return checkEmpty(unpunched)
      ? StorageHelper.deleteItem(key)
      : StorageHelper.save(key, unpunched);
  }

  /** The answers by the id of their question, and the seconds `watched`. */
  private get unpunched(): PlainRecord {
    const unpunched: PlainRecord = {};
    for (const step of this.clockin.rabbit_activity) {
      if (this.isDone(step)) continue;
      for (const { id, is_question } of step.item_detail) {
        const text = is_question === YesOrNoExEnum.NO && this.answers.get(id)?.text;
        if (text) unpunched[id] = text;
      }
    }
    const watched = this.playTime - this.spentTime;
    if (watched > 0) unpunched.watched = watched;
    return unpunched;
  }

  answerOf(itemId: Id): Answer | undefined {
    return this.answers.get(itemId);
  }

  isDone(step: ClockinStepBean): boolean {
    return step.isDone || step === this.punched;
  }

  get doneCount(): number {
    return this.clockin.rabbit_activity.filter(this.isDone).length;
  }

  changeItem(step: ClockinStepBean): void {
    this.step = step;
  }

  get canPunch(): boolean {
    const { status, is_take, rabbit_activity } = this.clockin;
    const isOpen = status === ClockinStatusEnum.Process && is_take === YesOrNoExEnum.NO;
    const next = rabbit_activity.find((step) => !this.isDone(step));
    return isOpen && !this.punched && this.step === next;
  }

  /** What the button says; nothing for a challenge that was cancelled. */
  get buttonTitle(): string | undefined {
    const { status } = this.clockin;
    if (this.isDone(this.step)) return "已打卡";
    if (this.canPunch) return itn("clockinPunchNow");
    if (status === ClockinStatusEnum.NotBegin) return "活动未开始";
    return status === ClockinStatusEnum.Cancel ? undefined : "未打卡";
  }

  punch = errand(async () => {
    const answers = this.canPunch ? this.collect() : undefined;
    if (!answers) return;
    const { key } = this;
    const taken = this.send(this.step, answers);
    const end = () => onTheirWay.delete(key);
    onTheirWay.set(key, taken.then(end, end));
    await taken;
    showToast("打卡成功");
    await this.load().then(this.take, () => {});
  });

  /** Ends when the school has taken the punch and the device keeps nothing of it any more. */
  private async send(step: ClockinStepBean, answers: PunchAnswer[]): Promise<void> {
    const { playTime } = this;
    await orFound(ClockinApi.submitTake(answers, step.id), async () => {
      const { rabbit_activity } = await ClockinApi.getClockinInfo(this.id);
      return rabbit_activity.find(({ id, isDone }) => id === step.id && isDone);
    });
    runInAction(() => {
      this.punched = step;
      this.spentTime = playTime;
    });
    await this.write();
  }

  /** What goes to the school. The learner is told what is still missing. */
  private collect(): PunchAnswer[] | undefined {
    const { step, playTime } = this;
    if (step.isVideo) {
      if (playTime >= ENOUGH)
        return step.item_detail
          .slice(0, 1)
          .map(({ id }) => ({ activity_item_detail_id: id, user_answer: playTime }));
      showToast("至少观看2分钟");
      return undefined;
    }
    const answers: PunchAnswer[] = [];
    for (const [index, item] of step.item_detail.entries()) {
      const answer = this.answers.get(item.id);
      const { Input, isOneTap } = kindOf(item);
      if (!answer || (Input && answer.isEmpty)) {
        showToast(`请回答第${index + 1}题`);
        return undefined;
      }
      const user_answer = isOneTap ? Number(answer.text) : answer.text;
      answers.push({ activity_item_detail_id: item.id, user_answer });
    }
    return answers;
  }

  /** A film plays. */
  play(): void {
    this.clock ??= setInterval(this.countSecond, 1000);
  }

  private countSecond(): void {
    this.playTime += 1;
  }

  pause(): void {
    clearInterval(this.clock);
    this.clock = undefined;
  }
}
