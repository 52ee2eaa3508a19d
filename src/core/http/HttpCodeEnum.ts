/** What the server says in an envelope's `code`. */
export const HttpCodeEnum = {
  SUCCESS: 200,
  /** Refused; `msg` is shown as a toast. */
  ERROR_INTERCEPT: 201,
  LOGIN_TIME_OUT: 202,
  /** Refused; what to show is left to the caller. */
  ERROR_NOT_INTERCEPT: 203,
  /** Answered, but the chosen campus is closed to this learner. */
  SCHOOL_DISABLE: 205,
  /** Refused; `msg` is shown in an alert. */
  SHOW_ALERT: 301,
  SHOW_OTHER: 0,
} as const;
