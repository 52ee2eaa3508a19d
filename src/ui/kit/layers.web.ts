import { type RefObject, useEffect, useEffectEvent } from "react";
import type { ViewInstance } from "react-native";

/** The page and the dialogs above it. Keyboard and screen reader reach the topmost alone. */
const layers: HTMLElement[] = [];

/** What closes each open dialog without a choice; undefined where the learner must choose. */
const exits = new Map<HTMLElement, (() => void) | undefined>();

/** The dialogs of the app itself stand outside of all pages. */
const isAbovePages = (layer: HTMLElement) => !layers[0]?.contains(layer);

/** Closes what covers a page. Tells whether the page stays, also under a dialog that wants an answer. */
export function uncover(page: HTMLElement): boolean {
  const cover = layers.findLast(
    (layer) =>
      exits.has(layer) &&
      (isAbovePages(layer) || (page.contains(layer) && !layer.closest("[aria-hidden=true]"))),
  );
  const leave = cover && exits.get(cover);
  leave?.();
  // A cover without a button only says that the learner has to wait, and the page may go.
  return leave !== undefined || Boolean(cover?.querySelector("button, [role=button]"));
}

/** Closes the dialogs above the pages, which would cover the next page, too. */
export function uncoverAll(): void {
  for (const [layer, leave] of exits) if (isAbovePages(layer)) leave?.();
}

function letTopmostBeReached(): void {
  const topmost = layers.at(-1) ?? null;
  for (const layer of layers) layer.inert = !layer.contains(topmost);
}

/** What a drawer covers that belongs to the page itself: everything beside it. */
const coveredBy = (layer: HTMLElement): HTMLElement[] =>
  layers.some((other) => other !== layer && other.contains(layer))
    ? ([...(layer.parentElement?.children ?? [])] as HTMLElement[]).filter((one) => one !== layer)
    : [];

function leave(layer: HTMLElement): void {
  layers.splice(layers.indexOf(layer), 1);
  letTopmostBeReached();
}

export function usePage(page: RefObject<ViewInstance | null>): void {
  useEffect(() => {
    const element = page.current as unknown as HTMLElement;
    layers.unshift(element);
    letTopmostBeReached();
    return () => leave(element);
  }, [page]);
}

/**
 * A dialog takes the focus and gives it back when it closes. Escape does what a tap on its mask does. `isOpen` ends when
 * it begins to close.
 */
export function useDialog(
  dialog: RefObject<ViewInstance | null>,
  close?: () => void,
  isOpen = true,
): void {
  const onEscape = useEffectEvent(() => close?.());
  const canBeLeft = close !== undefined;
  useEffect(() => {
    const element = dialog.current as unknown as HTMLElement;
    if (!isOpen) return;
    exits.set(element, canBeLeft ? onEscape : undefined);
    return () => void exits.delete(element);
  }, [dialog, canBeLeft, isOpen]);
  useEffect(() => {
    if (!isOpen) return;
    const covered = coveredBy(dialog.current as unknown as HTMLElement);
    for (const one of covered) one.inert = true;
    return () => {
      for (const one of covered) one.inert = false;
    };
  }, [dialog, isOpen]);
  useEffect(() => {
    const element = dialog.current as unknown as HTMLElement;
    const focused = document.activeElement;
    layers.push(element);
    letTopmostBeReached();
    element.tabIndex = -1;
    element.style.outline = "none";
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });

    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key === "Escape" && layers.at(-1) === element) onEscape();
    };
    // On the way down, since a text field keeps the key to itself.
    document.addEventListener("keydown", onKeyDown, true);
    return () => {
      document.removeEventListener("keydown", onKeyDown, true);
      leave(element);
      // The learner may have pressed another tab beside a filter's panel, which keeps the focus.
      const isFree =
        document.activeElement === document.body || element.contains(document.activeElement);
      if (isFree && focused instanceof HTMLElement && focused.isConnected)
        focused.focus({ preventScroll: true });
    };
  }, [dialog]);
}

/** A dialog without a name of its own is known by its title, also when another view takes its place. */
export function useTitleAsName(dialog: RefObject<ViewInstance | null>, name?: string): void {
  useEffect(() => {
    const element = dialog.current as unknown as HTMLElement;
    const title = element.querySelector("h1, [role=heading]")?.textContent;
    if (!name) element.setAttribute("aria-label", title || "弹窗");
  });
}
