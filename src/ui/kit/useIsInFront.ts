import { NavigationContext } from "@react-navigation/native";
import { useCallback, useContext, useSyncExternalStore } from "react";

/** Whether no other page covers the one that the component stands in. Outside of all pages it is always true. */
export function useIsInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const follow = useCallback(
    (onChange: () => void) => {
      const stops = [
        navigation?.addListener("focus", onChange),
        navigation?.addListener("blur", onChange),
      ];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(follow, () => navigation?.isFocused() ?? true);
}
