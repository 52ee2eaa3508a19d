/** Where the loading of a page or list stands. */
export const LoadState = { Loading: 0, Error: 1, Finish: 2, Empty: 3, Init: 4, Login: 5 } as const;

export type LoadState = (typeof LoadState)[keyof typeof LoadState];

/** For so long (ms) a return to the page doesn't load it once more: a sign-in, for one, asks for both at once. */
export const JUST_NOW = 1000;
