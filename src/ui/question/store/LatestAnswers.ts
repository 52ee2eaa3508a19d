import { atMost } from "../../../core/atMost";
import { type Id, plainToClass } from "../../../core/beans";
import type { HttpOptions } from "../../../core/http/HttpClient";
import { isSessionOver, type Refusal } from "../../../core/http/Refusal";
import { stopwatch } from "../../../core/stopwatch";
import { CardItemBean } from "../../../school/practise/cardBeans";
import type { SavedAnswer } from "../../../school/practise/PractiseApi";
import type { QuestionBean } from "../../../school/practise/questionBeans";
import { Answer, isSameAnswer } from "../kinds/Answer";
import { kindOf } from "../kinds/questionKinds";
import type { QuesApi } from "../QuesApi";
import { isUntouched, layAnswer, type OwnAnswer, type Stored, withContent } from "./layAnswer";

/** Nobody gets from one device to another in so short a time (ms). */
const SOON = 2000;
/** How long (ms) an answer waits to hear what the school has, and how long one that may do harm without it. */
const MOMENT = 600;
const PATIENCE = 5000;

/** "newer": the school has another device's answer, which stays. */
export type Submit = (answer: OwnAnswer) => Promise<Refusal | "newer" | null>;

/** Homework has another field for a question's id. */
export const idOf = ({ ques_id, question_id }: QuestionBean): Id => ques_id || question_id;

/**
 * Questions and answers on their way between the school and a page. The learner may be answering on another device, too:
 * what goes out is laid over what the school has by then.
 */
export class LatestAnswers {
  /** The questions as the school had them last, and how long ago (ms). */
  private readonly known = new Map<Id, { question: QuestionBean; age: () => number }>();
  /** The answers that the school hasn't taken in time, and what it had then. What it has got since is newer. */
  private readonly waiting = new Map<Id, { answer: OwnAnswer; older: Stored }>();

  /** How long (ms) the school has taken to answer last. */
  private pace = 0;

  constructor(private readonly quesApi: QuesApi) {}

  questionApi = async (item: CardItemBean, options?: HttpOptions): Promise<QuestionBean> => {
    const age = stopwatch();
    const question = await this.quesApi.questionApi(item, options);
    this.pace = age();
    this.note(question, age);
    return question;
  };

  private note(question: QuestionBean, age = stopwatch()): void {
    const id = idOf(question);
    const known = this.known.get(id);
    // The page goes on writing into its own.
    if (!known || known.age() >= age())
      this.known.set(id, { question: withContent(question, {}), age });
  }

  submit: Submit = async (own) => {
    const last = this.known.get(own.question_id)?.question;
    const isSkipped = last !== undefined && isUntouched(last, own);
    const older = this.olderThan(own);
    // What was chosen just now is all of the answer. Only a short one has parts.
    const isWhole = last && !isSkipped && !older && !kindOf(last).isMarked;
    if (!own.before || isWhole) return this.send(own);
    const seen = await this.look(own, older !== undefined);
    const isLate = !seen.question;
    // What nobody has changed never takes the place of something else.
    if (isLate && isSkipped) return null;
    const question = seen.question ?? last;
    const content = question ? layAnswer(own, question, older ?? question) : own;
    if (!content) return "newer";
    const refusal = await this.send(own, content);
    if (!isLate || refusal || !seen.question) return refusal;
    // Meanwhile a slow school has said what it had: this answer may have taken the place of more.
    const { asStored } = new Answer(seen.question);
    const whole = layAnswer(own, seen.question, older ?? seen.question) ?? asStored;
    return isSameAnswer(whole, content) ? null : this.send(own, whole);
  };

  /** What the school had when the answer began to wait; undefined for one that goes out for the first time. */
  private olderThan(own: OwnAnswer): Stored | undefined {
    const waiting = this.waiting.get(own.question_id);
    if (waiting && isSameAnswer(waiting.answer, own)) return waiting.older;
    // An answer to a question that this page hasn't read is of an earlier visit.
    return this.known.has(own.question_id) ? undefined : own.before?.[0];
  }

  /** The question as the school has it now. Where it doesn't say so in time, that comes later. */
  private async look(own: OwnAnswer, isWaiting: boolean): Promise<{ question?: QuestionBean }> {
    const known = this.known.get(own.question_id);
    if (known && known.age() < SOON) return known;
    const seen: { question?: QuestionBean } = {};
    const read = this.read(own.sort).then((question) => {
      if (idOf(question) === own.question_id) seen.question = question;
    });
    const isPatient = isWaiting || own.is_confirm > (known?.question.is_confirm ?? 0);
    try {
      await atMost(isPatient ? PATIENCE : MOMENT, read);
    } catch (failure) {
      // Whoever has to sign in hears so when the answer is refused.
      if (known && isSessionOver(failure)) return known;
    }
    return seen;
  }

  private read(sort = 0): Promise<QuestionBean> {
    return this.questionApi(plainToClass(CardItemBean, { sort }), { isQuiet: true });
  }

  private async send(own: OwnAnswer, content?: Partial<SavedAnswer>): Promise<Refusal | null> {
    const { sort, before, ...answer } = { ...own, ...content };
    const end = this.quesApi.singleSubmit?.(answer) ?? Promise.resolve(null);
    // A school that is always slow isn't asked twice as much.
    if (before) atMost(MOMENT + 2 * this.pace, end).catch(() => this.wait(own));
    const refusal = await end;
    if (refusal) return refusal;
    this.waiting.delete(own.question_id);
    const question = this.known.get(own.question_id)?.question;
    const { user_answer, attachments, is_confirm } = answer;
    if (question) this.note(withContent(question, { user_answer, attachments, is_confirm }));
    return null;
  }

  /** The school hasn't taken the answer in time: what it has now is older, and what it gets meanwhile is newer. */
  private wait(own: OwnAnswer): void {
    const { question_id, sort, before } = own;
    const last = this.waiting.get(question_id);
    if (last && isSameAnswer(last.answer, own)) return;
    const older = this.known.get(question_id)?.question ?? before?.[0] ?? own;
    const waiting: typeof last = { answer: own, older };
    this.waiting.set(question_id, waiting);
    const take = (question: QuestionBean) => {
      waiting.older = question;
    };
    this.read(sort).then(take, () => {});
  }
}
