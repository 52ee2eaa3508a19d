/** A browser has no host to follow. */
export const followHost = (): (() => void) => () => {};
