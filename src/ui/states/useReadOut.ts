import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { overlays } from "../../core/dialogs/overlays";

/** Has a screen reader say a text that appears by itself, unless another page covers this one. */
export function useReadOut(text: string | undefined): void {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (text && navigation?.isFocused() !== false) overlays.tell(text);
  }, [text, navigation]);
}
