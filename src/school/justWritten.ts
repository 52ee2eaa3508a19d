import { schoolNow } from "../core/dates/timeManager";
import { globalStore } from "./globalStore";

interface Written {
  /** Whose it is, where that isn't certain. */
  user_id?: number;
  content: string;
  /** Unix seconds. */
  created_at: number | string;
}

/** The school's clock is known to the second, and not all of its machines agree. */
const TOLERANCE = 5;

/** Recognises what the school gets from now on. */
export function justMade(): (made: Pick<Written, "created_at">) => boolean {
  const since = schoolNow() - TOLERANCE;
  return ({ created_at }) => Number(created_at) >= since;
}

/** Recognises, from now on, what the learner is sending. */
export function justWritten(content: string): (written: Written) => boolean {
  const isOfNow = justMade();
  const { user_id } = globalStore.accountStore;
  return (written) =>
    (written.user_id ?? user_id) === user_id && written.content === content && isOfNow(written);
}
