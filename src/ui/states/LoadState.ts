/** Where the loading of a page or list stands. */
export const LoadState = { Loading: 0, Error: 1, Finish: 2, Empty: 3, Init: 4, Login: 5 } as const;

export type LoadState = (typeof LoadState)[keyof typeof LoadState];

/** How long (ms) a load that has begun also stands for the way back to the page: a sign-in, say, asks for both. */
export const JUST_NOW = 1000;
