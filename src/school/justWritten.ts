import { schoolNow } from "../core/dates/timeManager";
import { orFound } from "../core/http/lost/lostAnswers";
import { globalStore } from "./globalStore";

export interface Written {
  /** Whose it is, where that isn't certain. */
  user_id?: number;
  content: string;
  /** Unix seconds. */
  created_at: number | string;
}

/** The school's clock is known to the second, and not all of its machines agree. */
const TOLERANCE = 5;

/** Recognises what the school gets from now on, or from a later moment. */
export function justMade(from = 0): (made: Pick<Written, "created_at">) => boolean {
  const since = Math.max(from, schoolNow() - TOLERANCE);
  return ({ created_at }) => Number(created_at) >= since;
}

/** The last text that the school has got. From then on an equal one is another. */
let last = { content: "", from: 0 };

/** As `orFound`, for what the learner is writing: it is looked for among what the school `lists`. */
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
