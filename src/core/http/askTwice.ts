import { followSchool } from "./httpHooks";

/**
 * Asks again after a failure, for what the whole app needs: an answer was lost, or a session is over and a visitor gets
 * one. Another school isn't asked in its place.
 */
export function askTwice<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const isSameSchool = followSchool();
  return ask().catch((failure) => {
    if (isSameSchool()) return ask();
    throw failure;
  });
}
