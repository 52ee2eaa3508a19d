import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffectEvent } from "react";
import { BackHandler } from "react-native";
import { isAndroid } from "../../core/platform/platform";

/** What Android's back key does on a screen while it is on top; without `onBack` it leaves the screen. */
export function useBackKey(onBack: (() => void) | undefined): void {
  const press = useEffectEvent(() => onBack?.());
  const isTaken = isAndroid() && onBack !== undefined;
  useFocusEffect(
    useCallback(() => {
      if (!isTaken) return;
      const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
        press();
        return true;
      });
      return () => subscription.remove();
    }, [isTaken]),
  );
}
