/** The account for withdrawals has changed, or what can be withdrawn. */
export const ClockinRefreshKeys = { Account: "Account" } as const;

declare module "../../../core/events/EventListenerHelper" {
  interface Events {
    [ClockinRefreshKeys.Account]: undefined;
  }
}
