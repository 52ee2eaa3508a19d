import { layOver } from "../../../core/layOver";
import type { SavedAnswer } from "../../../school/practise/PractiseApi";
import { QuestionBean } from "../../../school/practise/questionBeans";
import { Answer, type StoredAnswer } from "../kinds/Answer";
import { kindOf } from "../kinds/questionKinds";

/** An answer of this device. Those that earlier versions have stored lack the rest. */
export interface OwnAnswer extends SavedAnswer {
  /** The question's number on the card. */
  sort?: number;
  before?: Answer["before"];
}

type Parts = Partial<Answer>;

/** What the school has stored, in whatever form. */
export type Stored = Pick<QuestionBean, "user_answer" | "attachments">;

export const withContent = (question: QuestionBean, content: Partial<QuestionBean>): QuestionBean =>
  Object.assign(new QuestionBean(), question, content);

export function partsOf(question: QuestionBean, { user_answer, attachments }: Stored): Parts {
  // Many a server takes the spaces off the ends of a text.
  const text = typeof user_answer === "string" ? user_answer.trim() : user_answer;
  return kindOf(question).read(withContent(question, { user_answer: text, attachments }));
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** Whether the learner has left the answer as it was. */
export const isUntouched = (question: QuestionBean, own: OwnAnswer): boolean =>
  (own.before ?? [question]).every((one) => isSame(partsOf(question, own), partsOf(question, one)));

/**
 * Lays an answer over the one that the school has in the question by now; gives nothing where that one stays. What the
 * school has got since it had the `older` one is newer than the answer, unless it has gone out from here.
 */
export function layAnswer(
  own: OwnAnswer,
  question: QuestionBean,
  older: Stored,
): StoredAnswer | undefined {
  const [before = question, ...sent] = own.before ?? [];
  const [theirs, mine] = [partsOf(question, question), partsOf(question, own)];
  const isOwn = sent.some((answer) => isSame(partsOf(question, answer), theirs));
  if (isOwn) return own;
  const parts = lay(lay(theirs, partsOf(question, before), mine), partsOf(question, older), theirs);
  if (isSame(parts, theirs) && !isSame(parts, mine)) return undefined;
  return Object.assign(new Answer(question), parts).asStored;
}

function lay(now: Parts, before: Parts, mine: Parts): Parts {
  const laid = layOver(now, before, mine);
  if (!laid.images) return laid;
  // Both devices may have added some.
  const images = layList(now.images, before.images, mine.images);
  return { ...laid, images, files: layList(now.files, before.files, mine.files) };
}

function layList<One>(
  now: readonly One[] = [],
  before: readonly One[] = [],
  mine: readonly One[] = [],
): One[] {
  const isIn = (list: readonly One[], one: One) => list.some((other) => isSame(one, other));
  const stays = now.filter((one) => isIn(mine, one) || !isIn(before, one));
  const added = mine.filter((one) => !isIn(before, one) && !isIn(now, one));
  return [...stays, ...added];
}
