import { isMember, memberMode } from "../cards.ts";
import { type Call, envelope, signedIn } from "../router.ts";

/** How much a learner may practise without being a member. */

const FREE = 200;

/** By kind of practice, the privilege that lifts the limit. */
const PRIVILEGES: Record<string, string> = {
  1: "vip_key_random_exercises",
  3: "vip_key_special_exercises",
  6: "vip_key_free_combine",
  8: "vip_key_special_exercises",
  error: "vip_key_error_collect",
};

/** Infinite for learners with the privilege, and for kinds without a limit. */
function leftOf(call: Call, kind: number | string): number {
  const privilege = PRIVILEGES[kind];
  const isFree = !privilege || (isMember(call) && memberMode(call, privilege) === 1);
  if (isFree) return Number.POSITIVE_INFINITY;
  return call.data.freeAnswers[`${signedIn(call).id}-${kind}`]?.left ?? FREE;
}

/** Refuses when nothing is left, with the code at which the app offers a membership. */
export function checkFree(call: Call, kind: number | string) {
  if (leftOf(call, kind) <= 0) throw envelope(203, "免费答题次数已用完");
}

export function countFree(call: Call, kind: number | string) {
  checkFree(call, kind);
  const left = leftOf(call, kind);
  if (Number.isFinite(left)) {
    call.data.freeAnswers[`${signedIn(call).id}-${kind}`] = { left: left - 1 };
  }
}
