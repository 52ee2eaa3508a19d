import { useFocusEffect } from "@react-navigation/native";
import { type DependencyList, useCallback, useRef } from "react";
import { AppState } from "react-native";
import { globalRouter } from "../../core/router/RouterManager";
import { stopwatch } from "../../core/stopwatch";

/** How long (ms) the app has to be away for its return to count as a return to the page. */
export const A_WHILE = 60_000;

/**
 * Calls back when the page comes into view, and when the app comes back with it. Whoever has only looked at a picture of
 * the page hasn't left it. `deps` are the callback's.
 */
export function useInView(callback: () => void, deps: DependencyList = []): void {
  const sincePicture = useRef<() => number>(undefined);
  useFocusEffect(
    useCallback(() => {
      const isGlance = sincePicture.current && sincePicture.current() < A_WHILE;
      sincePicture.current = undefined;
      if (!isGlance) callback();
      let away: (() => number) | undefined;
      const subscription = AppState.addEventListener("change", (state) => {
        if (state !== "active") {
          away ??= stopwatch();
          return;
        }
        const isBack = away !== undefined && away() > A_WHILE;
        away = undefined;
        if (isBack) callback();
      });
      return () => {
        subscription.remove();
        if (globalRouter.getCurrentRoute()?.name === "bigImage") sincePicture.current = stopwatch();
      };
    }, deps),
  );
}
