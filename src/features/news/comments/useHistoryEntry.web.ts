import { type RefObject, useEffect } from "react";
import type { ViewInstance } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import { uncover } from "../../../ui/kit/layers.web";

/**
 * From the first page of a window the browser's Back leaves the school, and nobody can keep it. A panel over the whole
 * page has an entry of its own in the history there, so that Back closes it. Only for one that never closes in the same
 * moment in which another page opens.
 */
export function useHistoryEntry(panel: RefObject<ViewInstance | null>): void {
  useEffect(() => {
    if (globalRouter.canGoBack()) return;
    const element = panel.current as unknown as HTMLElement;
    const isOnPage = globalRouter.followPage();
    let hasLeft = false;
    // For the navigator it is the same page.
    const enter = () => window.history.pushState({ ...window.history.state, hasPanel: true }, "");
    const onPopState = ({ state }: PopStateEvent) => {
      // Back from another page.
      if (state?.hasPanel || !isOnPage()) return;
      // What stands above the panel closes first.
      if (element.inert) enter();
      else hasLeft = true;
      uncover(element);
    };
    enter();
    window.addEventListener("popstate", onPopState);
    return () => {
      window.removeEventListener("popstate", onPopState);
      if (!hasLeft && isOnPage()) window.history.back();
    };
  }, [panel]);
}
