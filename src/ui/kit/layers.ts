import { NavigationContext } from "@react-navigation/native";
import { type RefObject, use, useEffect, useEffectEvent, useLayoutEffect } from "react";
import { BackHandler, Keyboard, type ViewInstance } from "react-native";

/** How the learner leaves each open dialog above the pages. */
const exits = new Set<() => void>();

/** Closes the dialogs above the pages, which would cover the next page, too. */
export function uncoverAll(): void {
  for (const leave of exits) leave();
}

let lowest: RefObject<ViewInstance | null> | undefined;

/** The page that dialogs stand above. Their masks keep touches from it, `hidePage` keeps screen readers away. */
export function usePage(layer: RefObject<ViewInstance | null>): void {
  useLayoutEffect(() => {
    lowest = layer;
  }, [layer]);
}

function hidePage(): void {
  const isCovered = exits.size > 0;
  lowest?.current?.setNativeProps({
    accessibilityElementsHidden: isCovered,
    importantForAccessibility: isCovered ? "no-hide-descendants" : "auto",
  });
}

/**
 * A dialog takes the keyboard from the page. The back key of Android does what a tap on its mask does, and never reaches
 * the page, until it begins to close.
 */
export function useDialog(
  _dialog: RefObject<ViewInstance | null>,
  close?: () => void,
  isOpen = true,
): void {
  // Before a field of its own can take the focus.
  useLayoutEffect(Keyboard.dismiss, []);

  // A dialog inside a page may be covered by another page, to which the back key belongs then.
  const page = use(NavigationContext);
  const onBack = useEffectEvent(() => {
    if (page && !page.isFocused()) return false;
    close?.();
    return true;
  });
  useEffect(() => {
    if (!isOpen) return;
    const leave = () => void onBack();
    if (!page) exits.add(leave);
    hidePage();
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => onBack());
    return () => {
      exits.delete(leave);
      hidePage();
      subscription.remove();
    };
  }, [isOpen, page]);
}

/** Screen readers of phones read out the title that a dialog begins with. */
export function useTitleAsName(_dialog: RefObject<ViewInstance | null>, _name?: string): void {}
