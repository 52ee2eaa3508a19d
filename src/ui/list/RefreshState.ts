/** What the footer of a paged list says. */
export const RefreshState = {
  Idle: 0,
  CanLoadMore: 1,
  Refreshing: 2,
  NoMoreData: 3,
  Failure: 4,
} as const;

export type RefreshState = (typeof RefreshState)[keyof typeof RefreshState];
