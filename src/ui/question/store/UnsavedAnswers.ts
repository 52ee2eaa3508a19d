import { type Id, isRecord } from "../../../core/beans";
import { followLearner } from "../../../core/http/httpHooks";
import { MAY_COME_WITHIN } from "../../../core/http/lost/UnansweredChange";
import { NoAnswer } from "../../../core/http/NoAnswer";
import { isSessionOver, Refusal } from "../../../core/http/Refusal";
import { stopwatch } from "../../../core/stopwatch";
import { StorageHelper } from "../../../core/storage/StorageHelper";
import { globalStore } from "../../../school/globalStore";
import type { Learner } from "../../../school/Learner";
import { isSameAnswer } from "../kinds/Answer";
import type { OwnAnswer } from "./layAnswer";
import type { Submit } from "./submitTo";

interface Sent {
  answer: OwnAnswer;
  end: ReturnType<Submit>;
}

interface Outcome {
  isSaved: boolean;
  /** Why the school hasn't taken an answer. */
  refusal?: unknown;
}

/**
 * The answers of a report that the school doesn't have yet, kept on the device. They outlive a dead network, a reload and
 * a closed app, and go out when the report is opened again. Each has its own entry: another tab may keep some, too.
 */
export class UnsavedAnswers {
  private answers: Record<string, OwnAnswer> = {};
  private readonly onTheirWay = new Set<Sent>();
  /** How long ago (ms) an answer to a question, by its id, was sent into silence: the school may still take it. */
  private readonly unsettled = new Map<Id, () => number>();

  /** `key` begins the names of the report's answers, and of no others. */
  constructor(private readonly key: string) {}

  /** One instance for all pages of a report: it may be left and opened again while an answer is on its way. */
  static at(key: string): UnsavedAnswers {
    const { learner } = globalStore;
    const reports = reportsOf.get(learner) ?? new Map<string, UnsavedAnswers>();
    reportsOf.set(learner, reports);
    const answers = reports.get(key) ?? new UnsavedAnswers(key);
    reports.set(key, answers);
    return answers;
  }

  keep(answer: OwnAnswer): void {
    this.answers[answer.question_id] = answer;
    void StorageHelper.save(`${this.key}${answer.question_id}`, answer);
  }

  /** All as they are now, by their questions. */
  get all(): Readonly<Record<Id, OwnAnswer>> {
    return { ...this.answers };
  }

  /** What has been kept since, here or in another tab, stays. */
  private async clear(answer: OwnAnswer): Promise<void> {
    const key = `${this.key}${answer.question_id}`;
    const stored = await StorageHelper.get(key);
    const isNewer = answer.question_id in this.answers;
    if (!isNewer && isAnswer(stored) && isSameAnswer(stored, answer))
      await StorageHelper.deleteItem(key);
  }

  /**
   * Sends an answer once others to the same question have ended: held up, they would arrive last and stay. One that
   * `isLast` needn't wait: the hand-in follows, and then the school takes no more.
   */
  submit(record: OwnAnswer, send: Submit, isLast = false): ReturnType<Submit> {
    const answer = this.confirmed(record);
    const others = isLast ? [] : this.othersThan(answer);
    const sent = { answer, end: this.sendAfter(others, answer, send) };
    const forget = () => void this.onTheirWay.delete(sent);
    sent.end.then(forget, forget);
    this.onTheirWay.add(sent);
    return sent.end;
  }

  /** What was confirmed once stays so however often it goes out: the learner may have seen the right answer. */
  private confirmed(answer: OwnAnswer): OwnAnswer {
    const kept = this.answers[answer.question_id];
    if (!kept || kept === answer || !isSameAnswer(kept, answer)) return answer;
    if (kept.is_confirm >= answer.is_confirm) return { ...answer, is_confirm: kept.is_confirm };
    this.keep(answer);
    return answer;
  }

  private othersThan(answer: OwnAnswer): Sent[] {
    return [...this.onTheirWay].filter(
      (sent) =>
        sent.answer.question_id === answer.question_id && !isSameAnswer(sent.answer, answer),
    );
  }

  private async sendAfter(others: Sent[], answer: OwnAnswer, send: Submit): ReturnType<Submit> {
    const isSameLearner = followLearner();
    await Promise.allSettled(others.map(({ end }) => end));
    if (!isSameLearner()) throw new NoAnswer("The learner has signed out");
    const refusal = await send(answer).catch((failure: unknown) => {
      if (failure instanceof NoAnswer) this.unsettled.set(answer.question_id, stopwatch());
      throw failure;
    });
    // A learner without free answers keeps the answer on the device until there are some.
    if (!(refusal instanceof Refusal)) this.settle(answer);
    return refusal;
  }

  /** The school has the answer, unless the learner has changed it since. */
  private settle(answer: OwnAnswer): void {
    const kept = this.answers[answer.question_id];
    if (!kept || !isSameAnswer(kept, answer)) return;
    // Another one may still arrive after this one, which is kept and sent again, with the work at the latest.
    const passed = this.unsettled.get(answer.question_id);
    if (this.othersThan(answer).length > 0 || (passed && passed() < MAY_COME_WITHIN)) return;
    delete this.answers[answer.question_id];
    void this.clear(answer);
  }

  /** Sends those of earlier visits, except where another answer to the same question is still on its way. */
  async sendOld(send: Submit): Promise<Outcome> {
    await this.load();
    // Another device may have answered since.
    for (const answer of Object.values(this.answers)) this.keep({ ...answer, isTouched: false });
    const free = Object.values(this.answers).filter((answer) => !this.othersThan(answer).length);
    return this.sendEach(free, send);
  }

  /**
   * Sends all, before the work goes in also those that another tab has kept. What is refused stays. Rejects while the
   * school is out of reach.
   */
  async send(send: Submit, areLast = false): Promise<Outcome> {
    if (areLast) await this.load();
    return this.sendEach(Object.values(this.answers), send, areLast);
  }

  private async load(): Promise<void> {
    const stored = await StorageHelper.getAll((key) => key.startsWith(this.key));
    // Another tab may have kept a newer one.
    for (const answer of stored.filter(isAnswer)) this.answers[answer.question_id] = answer;
  }

  private async sendEach(answers: OwnAnswer[], send: Submit, areLast = false): Promise<Outcome> {
    const outcome: Outcome = { isSaved: false };
    const sendOne = async (answer: OwnAnswer) => {
      try {
        if ((await this.submit(answer, send, areLast)) === null) outcome.isSaved = true;
      } catch (failure) {
        if (!isNotTaken(failure)) throw failure;
        outcome.refusal = failure;
      }
    };
    // The end of an exam leaves no time for one after the other.
    await Promise.all(answers.map(sendOne));
    return outcome;
  }

  /** The work is in, and the school takes no more answers. */
  forget(): void {
    this.answers = {};
    void StorageHelper.deleteAll((key) => key.startsWith(this.key));
  }
}

const reportsOf = new WeakMap<Learner, Map<string, UnsavedAnswers>>();

const isAnswer = (value: unknown): value is OwnAnswer => isRecord(value) && "question_id" in value;

/** The school answers, but not to this answer: the line isn't to blame. */
export class NotTaken extends NoAnswer {}

/** The school has answered, but hasn't taken the work: it is in already, or there is a fault on one of the two sides. */
export const isNotTaken = (failure: unknown): boolean =>
  failure instanceof NotTaken || (failure instanceof Refusal && !isSessionOver(failure));
