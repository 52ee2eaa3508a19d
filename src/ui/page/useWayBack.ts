import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { showToast } from "../../core/dialogs/dialogs";
import { globalRouter } from "../../core/router/RouterManager";

/** Leaves a page that is closed, and says why. A learner who came by a link has no page to go back to, and stays. */
export function useWayBack(reason: string): void {
  const leave = useCallback(() => {
    if (reason) showToast(reason);
    if (globalRouter.canGoBack()) globalRouter.goBack();
  }, [reason]);
  useFocusEffect(leave);
}
