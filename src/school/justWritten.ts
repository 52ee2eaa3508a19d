import type { Id } from "../core/beans";

import { schoolNow } from "../core/dates/timeManager";
import { orFound } from "../core/http/lost/lostAnswers";
import { globalStore } from "./globalStore";

export interface Written {
  /** The author, in lists that hold other learners' texts, too. */
  user_id?: Id;
  content: string;
  /** Unix seconds. */
  created_at: number | string;
}

/** The school's clock is known to the second, and not all of its machines agree. */
const TOLERANCE = 5;

/** Gives a test for what the school gets from now on, or from a later moment (Unix seconds). */
export function justMade(from = 0): (made: Pick<Written, "created_at">) => boolean {
  const since = Math.max(from, schoolNow() - TOLERANCE);
  return ({ created_at }) => Number(created_at) >= since;
}

/** The last text that the school has got. An equal one that is sent later is new, and mustn't be taken for this one. */
let last = { content: "", from: 0 };

/** `orFound` for a text that the learner sends: it is looked for among those that `list` gives. */
export async function orWritten<Change, Found extends Written>(
  content: string,
  change: Promise<Change>,
  list: () => Promise<Found[]>,
): Promise<Change | Found> {
  const isOfNow = justMade(content === last.content ? last.from : 0);
  const { user_id } = globalStore.accountStore;
  const isIt = (written: Found) =>
    (written.user_id ?? user_id) === user_id && written.content === content && isOfNow(written);
  const sent = await orFound(change, async () => (await list()).find(isIt));
  last = { content, from: schoolNow() + 1 };
  return sent;
}
