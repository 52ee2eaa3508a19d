import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { overlays } from "../../core/dialogs/overlays";

/** Lets a screen reader read out what comes by itself, and nothing of a page that another one covers. */
export function useReadOut(text: string | undefined): void {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (text && navigation?.isFocused() !== false) overlays.tell(text);
  }, [text, navigation]);
}
