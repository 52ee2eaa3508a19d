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

/** The one who asks the school, "" for a visitor: the same also after they have signed in once more. */
export const whoAsks = (): unknown => httpHooks.token() && httpHooks.learner();
