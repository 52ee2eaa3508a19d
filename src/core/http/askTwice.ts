import { followSchool } from "./httpHooks";

/** Asks again when an answer was lost, for what the whole app needs. Another school isn't asked in its place. */
export function askTwice<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const isSameSchool = followSchool();
  return ask().catch((failure) => {
    if (isSameSchool()) return ask();
    throw failure;
  });
}
