/** Phones read a screen by where things stand on it. */
export const useReadingOrder = (_list: unknown): undefined => undefined;
