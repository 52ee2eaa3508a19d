import type { RouteParams } from "./routes";

/** What screens hand to each other, in memory only. */

export const ReadMapConst = {
  LOGIN_RETRUN_PAGE: "LOGIN_RETRUN_PAGE",
  POST_TYPE_ENABLE: "POST_TYPE_ENABLE",
  SWITCH_SCHOOL_ENABLE: "SWITCH_SCHOOL_ENABLE",
} as const;

export interface ReturnPage {
  returnName?: string;
  /** A record, or its JSON text. */
  returnParams: RouteParams | string;
}

interface Values {
  /** Where the learner was when the sign-in opened. */
  LOGIN_RETRUN_PAGE: ReturnPage;
  /** The post composer may pick a picture or video. */
  POST_TYPE_ENABLE: boolean;
  /** The launch screen goes on to the school search. */
  SWITCH_SCHOOL_ENABLE: boolean;
}

let values: Partial<Values> = {};

export const readMapManager = {
  set<Key extends keyof Values>(key: Key, value: Values[Key]): void {
    values[key] = value;
  },
  get: <Key extends keyof Values>(key: Key): Values[Key] | undefined => values[key],
  clearMap(): void {
    values = {};
  },
};
