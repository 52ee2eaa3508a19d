import { isRecord } from "../../../core/beans";
import { isEnvelope, type ResponseEnvelope } from "../../../core/http/HttpClient";
import { HttpCodeEnum } from "../../../core/http/HttpCodeEnum";
import { NoAnswer, NoEnvelope } from "../../../core/http/NoAnswer";
import { StorageHelper } from "../../../core/storage/StorageHelper";
import type { SavedAnswer } from "../../../school/practise/PractiseApi";

interface Outcome {
  isSaved: boolean;
  /** Why the school hasn't taken an answer. */
  refusal?: unknown;
}

/**
 * The answers of a report that the school doesn't have yet, kept on the device. They outlive a dead network, a reload and
 * a closed app, and go out when the report is opened again. Each stands by itself there: another tab may keep some, too.
 */
export class UnsavedAnswers {
  private answers: Record<string, SavedAnswer> = {};
  private isRead = false;

  /** `key` begins the names of the report's answers, and of no others. */
  constructor(private readonly key: string) {}

  keep(answer: SavedAnswer): void {
    this.answers[answer.question_id] = answer;
    void StorageHelper.save(`${this.key}${answer.question_id}`, answer);
  }

  of(questionId: number): SavedAnswer | undefined {
    return this.answers[questionId];
  }

  drop(questionId: number): void {
    if (!(questionId in this.answers)) return;
    delete this.answers[questionId];
    void StorageHelper.deleteItem(`${this.key}${questionId}`);
  }

  /** The school has the answer, unless the learner has changed it since. */
  settle({ question_id, user_answer, attachments }: SavedAnswer): void {
    const kept = this.answers[question_id];
    if (kept?.user_answer === user_answer && kept.attachments === attachments)
      this.drop(question_id);
  }

  /** Sends all, also those of an earlier visit. What is refused stays. Rejects while the school is out of reach. */
  async send(submit: (answer: SavedAnswer) => Promise<ResponseEnvelope | null>): Promise<Outcome> {
    if (!this.isRead) {
      const stored = await StorageHelper.getAll((key) => key.startsWith(this.key));
      for (const answer of stored.filter(isAnswer)) this.answers[answer.question_id] ??= answer;
      this.isRead = true;
    }
    const outcome: Outcome = { isSaved: false };
    const sendOne = async (answer: SavedAnswer) => {
      try {
        // Who has no free answers left keeps it until there are some.
        if (await submit(answer)) return;
        this.settle(answer);
        outcome.isSaved = true;
      } catch (failure) {
        if (!isRefusal(failure)) throw failure;
        outcome.refusal = failure;
      }
    };
    // The end of an exam leaves no time for one after the other.
    await Promise.all(Object.values(this.answers).map(sendOne));
    return outcome;
  }

  /** The work is in, and the school takes no more answers. */
  forget(): void {
    this.answers = {};
    void StorageHelper.deleteAll((key) => key.startsWith(this.key));
  }
}

const isAnswer = (value: unknown): value is SavedAnswer =>
  isRecord(value) && "question_id" in value;

/** The school has answered, but hasn't taken the work: it is in already, or there is a fault on one of the two sides. */
export const isRefusal = (failure: unknown): boolean =>
  (failure instanceof NoAnswer && failure.cause instanceof NoEnvelope) ||
  (isEnvelope(failure) && failure.code !== HttpCodeEnum.LOGIN_TIME_OUT);
