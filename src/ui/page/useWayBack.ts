import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { showToast } from "../../core/dialogs/dialogs";
import { globalRouter } from "../../core/router/RouterManager";

/** A page that is closed leads back once it is on top. Whoever came by a link has no page to go back to, and reads why. */
export function useWayBack(reason: string): void {
  const leave = useCallback(() => {
    if (reason) showToast(reason);
    if (globalRouter.canGoBack()) globalRouter.goBack();
  }, [reason]);
  useFocusEffect(leave);
}
