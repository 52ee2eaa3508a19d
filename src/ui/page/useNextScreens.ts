import { useEffect } from "react";
import type { RouteName } from "../../core/router/routes";
import { RouteTable } from "../../core/router/routeTable";
import { prepareScreen } from "./lazyScreen";

/** What the screen itself loads comes first. */
const WAIT = 1000;

/** Fetches the code of screens that this one leads to: opening them then takes no longer than the school's answer. */
export function useNextScreens(...names: RouteName[]): void {
  useEffect(() => {
    const timer = setTimeout(() => {
      for (const name of names) prepareScreen(RouteTable[name]?.screen);
    }, WAIT);
    return () => clearTimeout(timer);
  }, []);
}
