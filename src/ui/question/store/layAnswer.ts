import type { SavedAnswer } from "../../../school/practise/PractiseApi";
import { QuestionBean } from "../../../school/practise/questionBeans";
import { Answer, type StoredAnswer } from "../kinds/Answer";
import { kindOf } from "../kinds/questionKinds";

/** An answer of this device. Those that earlier versions have stored lack the rest. */
export interface OwnAnswer extends SavedAnswer {
  /** The question's number on the card. */
  sort?: number;
  ques_type?: number;
  before?: Answer["before"];
  /** The learner has chosen it in this visit. */
  isTouched?: boolean;
}

/** What the school has stored, in whatever form. */
type Stored = Pick<QuestionBean, "user_answer" | "attachments">;

export function partsOf(
  question: QuestionBean,
  { user_answer, attachments }: Stored,
): Partial<Answer> {
  // Many a server takes the spaces off the ends of a text.
  const text = typeof user_answer === "string" ? user_answer.trim() : user_answer;
  const stored = { user_answer: text, attachments };
  return kindOf(question).read(Object.assign(new QuestionBean(), question, stored));
}

const isSame = (one: unknown, other: unknown, by?: string[]) =>
  JSON.stringify(one, by) === JSON.stringify(other, by);

/**
 * Lays an answer over the one that the school has in the question by now; gives nothing where that one stays. Pictures and
 * files are joined one by one. The rest is a whole: where another device has answered, too, what was touched here counts.
 */
export function layAnswer(own: OwnAnswer, question: QuestionBean): StoredAnswer | undefined {
  const read = (stored: Stored) => {
    const { images = [], files = [], ...rest } = partsOf(question, stored);
    return { rest, images, files };
  };
  const [theirs, mine, before] = [read(question), read(own), (own.before ?? []).map(read)];
  const isKnown = before.some(({ rest }) => isSame(rest, theirs.rest));
  const isChanged = own.isTouched && before.some(({ rest }) => !isSame(rest, mine.rest));
  const laid = {
    rest: isKnown || isChanged ? mine.rest : theirs.rest,
    images: join(theirs, mine, before, ({ images }) => images),
    files: join(theirs, mine, before, ({ files }) => files),
  };
  if (isSame(laid, theirs) && !isSame(laid, mine)) return undefined;
  const { rest, ...lists } = laid;
  return Object.assign(new Answer(question), rest, lists).asStored;
}

/** Both devices may have added some, and removed others. */
function join<Parts, One>(
  theirs: Parts,
  mine: Parts,
  before: Parts[],
  listOf: (parts: Parts) => readonly One[],
): One[] {
  // A database may have put a file's fields into another order.
  const isIn = (one: One) => (parts: Parts) =>
    listOf(parts).some((other) => isSame(one, other, ["path"]));
  const stays = listOf(theirs).filter((one) => isIn(one)(mine) || !before.some(isIn(one)));
  const added = listOf(mine).filter((one) => !isIn(one)(theirs) && !before.every(isIn(one)));
  return [...stays, ...added];
}
