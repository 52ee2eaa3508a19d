import { type RefObject, useEffect } from "react";
import type { ViewInstance } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import { uncover } from "../../../ui/kit/layers.web";

/**
 * On the first page of a window the browser's Back would leave the school instead of closing the panel. So the panel
 * gets an entry of its own in the history, and Back closes it. Not for a panel that closes while another page opens:
 * removing its entry would go back from that page.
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
      // The learner has come back from another page.
      if (state?.hasPanel || !isOnPage()) return;
      // A dialog above the panel closes first.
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
