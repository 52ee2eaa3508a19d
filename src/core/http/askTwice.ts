import { followLearner, followSchool } from "./httpHooks";
import { NoAnswer } from "./NoAnswer";

/** What has broken a line breaks it for a moment (ms). */
export const BROKEN = 1000;

/**
 * Asks again after a failure, for what the whole app needs: an answer was lost, or a session is over and a visitor gets
 * one. Another school isn't asked in its place. The start waits for it, so it is asked for at once.
 */
export async function askTwice<Answer>(
  ask: () => Promise<Answer>,
  isStillWanted = followSchool(),
  pause = 0,
): Promise<Answer> {
  try {
    return await ask();
  } catch (failure) {
    if (pause && failure instanceof NoAnswer)
      await new Promise((resolve) => setTimeout(resolve, pause));
    if (!isStillWanted()) throw failure;
    return ask();
  }
}

/** The same for what belongs to the learner, and comes when it comes. */
export const askTwiceForLearner = <Answer>(ask: () => Promise<Answer>): Promise<Answer> =>
  askTwice(ask, followLearner(), BROKEN);
