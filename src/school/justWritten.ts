import type { Id } from "../core/beans";
import { schoolNow } from "../core/dates/timeManager";
import { orFound } from "../core/http/lost/lostAnswers";
import { NoAnswer } from "../core/http/NoAnswer";
import { globalStore } from "./globalStore";

export interface Written {
  /** The author, in lists that hold other learners' texts, too. */
  user_id?: Id;
  content: string;
  /** Unix seconds. */
  created_at: number;
}

/** The school's clock is known to the second, and its machines may differ by so much. */
const TOLERANCE = 5;
/** Some differ by minutes. No more than so many seconds, though. */
export const DOUBT = 10 * 60;

/**
 * Gives a search for what the school gets from now on, or from a later moment (Unix seconds), among all that is like it
 * otherwise. It throws where the clocks leave open whether that is an earlier one: only the learner can tell.
 */
export function justMade(from = 0) {
  const sentAt = schoolNow();
  return <Made extends Pick<Written, "created_at">>(alike: readonly Made[]): Made | undefined => {
    const madeIn = (start: number, end: number) =>
      alike.find(({ created_at }) => created_at >= Math.max(from, start) && created_at <= end);
    const made = madeIn(sentAt - TOLERANCE, schoolNow() + TOLERANCE);
    if (!made && madeIn(sentAt - DOUBT, Number.POSITIVE_INFINITY))
      throw new NoAnswer("It may be an earlier one");
    return made;
  };
}

/** The last text that the school has got. An equal one that is sent later is new, and mustn't be taken for this one. */
let last = { content: "", from: 0 };

/** `orFound` for a text that the learner sends: it is looked for among those that `list` gives. */
export async function orWritten<Change, Found extends Written>(
  content: string,
  change: Promise<Change>,
  list: () => Promise<Found[]>,
): Promise<Change | Found> {
  const findNew = justMade(content === last.content ? last.from : 0);
  const { user_id } = globalStore.accountStore;
  const isIt = (written: Found) =>
    (written.user_id ?? user_id) === user_id && written.content === content;
  const sent = await orFound(change, async () => findNew((await list()).filter(isIt)));
  last = { content, from: schoolNow() + 1 };
  return sent;
}
