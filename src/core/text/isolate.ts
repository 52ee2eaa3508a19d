/**
 * A stranger's text as part of a line: letters that run from right to left leave the rest alone, and don't turn the line
 * round when they come first.
 */
export const isolate = (text: string): string => `\u200e\u2068${text}\u2069`;
