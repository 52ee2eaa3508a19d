/** Flags that screens hand to each other, in memory only. */

export const ReadMapConst = {
  /** Where the learner was when the sign-in opened. */
  LOGIN_RETRUN_PAGE: "LOGIN_RETRUN_PAGE",
  /** The post composer may pick a picture or video. */
  POST_TYPE_ENABLE: "POST_TYPE_ENABLE",
  SWITCH_TAB_INFO: "SWITCH_TAB_INFO",
  /** The launch screen goes on to the school search. */
  SWITCH_SCHOOL_ENABLE: "SWITCH_SCHOOL_ENABLE",
} as const;

const values = new Map<string, unknown>();

export const readMapManager = {
  set(key: string, value: unknown): void {
    values.set(key, value);
  },
  get(key: string, initial: unknown = "person"): unknown {
    return values.get(key) ?? initial;
  },
  clearMap(): void {
    values.clear();
  },
};
