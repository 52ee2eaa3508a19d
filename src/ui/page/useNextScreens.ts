import { useEffect } from "react";
import type { RouteName } from "../../core/router/routes";
import { RouteTable } from "../../core/router/routeTable";
import type { Lazy } from "./lazyScreen";

/** What the screen itself loads comes first. */
const WAIT = 1000;

/** Fetches the code of screens that this one leads to: opening them then takes no longer than the school's answer. */
export function useNextScreens(...names: RouteName[]): void {
  useEffect(() => {
    const timer = setTimeout(() => {
      for (const name of names) {
        const screen = RouteTable[name]?.screen as Partial<Lazy<object>> | undefined;
        // Opening it tries again.
        screen?.prepare?.().catch(() => {});
      }
    }, WAIT);
    return () => clearTimeout(timer);
  }, []);
}
