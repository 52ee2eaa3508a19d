import { globalStore } from "./globalStore";

/** Something that is being written. */
interface Draft {
  readonly isEmpty: boolean;
}

const drafts = new Map<string, Draft>();

/**
 * What somebody writes outlives its page, until the school has it. It waits for them alone; what they began before
 * signing in is theirs as well.
 */
export function draftOf<Own extends Draft>(subject: string, begin: () => Own): Own {
  const { isLogin, user_id } = globalStore.accountStore;
  const [own, visitors] = [`${isLogin ? user_id : 0} ${subject}`, `0 ${subject}`];
  const begun = [visitors, own].map((place) => drafts.get(place));
  const draft = (begun.find((one) => one && !one.isEmpty) ?? begin()) as Own;
  drafts.delete(visitors);
  drafts.set(own, draft);
  return draft;
}
