import type { Id } from "../beans";
import type { Purpose } from "./HttpClient";

/** What the client asks of the floor above, which fills it in at start-up. */
export interface HttpHooks {
  /** The API's base address, ending in "/". */
  baseUrl: () => string;
  token: () => string;
  /** A record that is another one as soon as somebody else has signed in. */
  learner: () => object;
  schoolId: () => Id;
  /** The server has ended the session. */
  onSessionEnd: (how: {
    clearSchool: boolean;
    goLoginAction: "push" | "replace";
    purpose: Purpose;
    /** The learner hasn't left the page that asked. */
    isOnPage: boolean;
  }) => void;
  /** The learner has read that the chosen campus is closed to them. */
  onSchoolDisable: () => void;
}

const nobody = {};

export const httpHooks: HttpHooks = {
  baseUrl: () => "",
  token: () => "",
  learner: () => nobody,
  schoolId: () => 0,
  onSessionEnd: () => {},
  onSchoolDisable: () => {},
};

/** Gives a function that tells later whether the app still shows the same school. */
export function followSchool(): () => boolean {
  const school = httpHooks.baseUrl();
  return () => httpHooks.baseUrl() === school;
}

/**
 * Gives a function that tells later whether the learner is still the same. They are when they have signed in anew, and
 * go on with what they have begun; they aren't when they have signed out or moved to another school.
 */
export function followLearner(): () => boolean {
  const whoAsks = () => httpHooks.token() && httpHooks.learner();
  const learner = whoAsks();
  const isSameSchool = followSchool();
  return () => isSameSchool() && whoAsks() === learner;
}
