import { isRecord } from "../../../core/beans";
import { isEnvelope, type ResponseEnvelope } from "../../../core/http/HttpClient";
import { HttpCodeEnum } from "../../../core/http/HttpCodeEnum";
import { StorageHelper } from "../../../core/storage/StorageHelper";
import type { SavedAnswer } from "../../../school/practise/PractiseApi";

/**
 * The answers of a report that the school doesn't have yet, kept on the device. They outlive a dead network, a reload and
 * a closed app, and go out when the report is opened again.
 */
export class UnsavedAnswers {
  private answers: Record<string, SavedAnswer> = {};

  constructor(private readonly key: string) {}

  keep(answer: SavedAnswer): void {
    this.answers[answer.question_id] = answer;
    void StorageHelper.save(this.key, this.answers);
  }

  drop(questionId: number): void {
    if (!(questionId in this.answers)) return;
    delete this.answers[questionId];
    if (Object.keys(this.answers).length > 0) void StorageHelper.save(this.key, this.answers);
    else void StorageHelper.deleteItem(this.key);
  }

  /** Sends what an earlier visit has left, and tells whether any of it was saved. Rejects while the school is out of reach. */
  async send(submit: (answer: SavedAnswer) => Promise<ResponseEnvelope | null>): Promise<boolean> {
    const stored = await StorageHelper.get(this.key);
    if (!isRecord(stored)) return false;
    this.answers = stored as Record<string, SavedAnswer>;
    let isSaved = false;
    for (const answer of Object.values(this.answers)) {
      try {
        // Who has no free answers left keeps it until there are some.
        if (await submit(answer)) continue;
        isSaved = true;
      } catch (failure) {
        if (!isFinal(failure)) throw failure;
      }
      this.drop(answer.question_id);
    }
    return isSaved;
  }
}

/** The school has looked at the answer and doesn't want it, such as for work that was handed in. */
const isFinal = (failure: unknown) =>
  isEnvelope(failure) &&
  [HttpCodeEnum.ERROR_INTERCEPT, HttpCodeEnum.SHOW_ALERT, HttpCodeEnum.SHOW_OTHER].some(
    (code) => code === failure.code,
  );
