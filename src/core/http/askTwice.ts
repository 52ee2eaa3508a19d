import { followSchool } from "./httpHooks";

/**
 * Asks again after a failure, for what nobody else would ask for again. Of the school's own things a visitor gets an
 * answer, too, once a session is over; what belongs to a learner is asked for with `followLearner()`.
 */
export function askTwice<Answer>(
  ask: () => Promise<Answer>,
  isStillWanted = followSchool(),
): Promise<Answer> {
  return ask().catch((failure) => {
    if (isStillWanted()) return ask();
    throw failure;
  });
}
