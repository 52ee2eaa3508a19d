import { type RefObject, useEffect, useEffectEvent } from "react";
import { BackHandler, type ViewInstance } from "react-native";

/** The page that dialogs stand above. On phones their masks keep touches from it. */
export function usePage(_page: RefObject<ViewInstance | null>): void {}

/** A dialog: the back key of Android does what a tap on its mask does, and never reaches the page. */
export function useDialog(
  _dialog: RefObject<ViewInstance | null>,
  close?: () => void,
  _isOpen?: boolean,
): void {
  const onBack = useEffectEvent(() => close?.());
  useEffect(() => {
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
      onBack();
      return true;
    });
    return () => subscription.remove();
  }, []);
}

/** Screen readers of phones read out the title that a dialog begins with. */
export function useTitleAsName(_dialog: RefObject<ViewInstance | null>, _name?: string): void {}
