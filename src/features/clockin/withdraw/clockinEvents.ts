/** The account has changed. */
export const ClockinRefreshKeys = { Account: "Account" } as const;

declare module "../../../core/events/EventListenerHelper" {
  interface Events {
    [ClockinRefreshKeys.Account]: undefined;
  }
}
