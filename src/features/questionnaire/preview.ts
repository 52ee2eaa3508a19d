/** Only in a browser can another page hold this one. */

export const isFramed = (): boolean => false;

/** Calls back with each questionnaire that the page around this one posts; the result ends it. */
export const listenForPreviews =
  (_onPreview: (record: unknown) => void): (() => void) =>
  () => {};
