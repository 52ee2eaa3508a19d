import { uncover } from "./layers.web";

/** How far the browser has just gone in its history. Older ones don't tell: most probably it was one step back. */
let step = -1;
window.navigation?.addEventListener("currententrychange", ({ from, navigationType }) => {
  const { index = 0 } = window.navigation.currentEntry ?? {};
  if (navigationType === "traverse") step = index - from.index;
});

/**
 * For a page that is about to go. The browser's Back closes what covers it first, as the back key of a phone does. Tells
 * whether the page stays.
 */
export const closesCover = (page: HTMLElement): boolean =>
  window.event?.type === "popstate" && step < 0 && uncover(page);

/** For a page that stays: the browser has already changed the address. */
export const restoreAddress = (): void => window.history.go(-step);
