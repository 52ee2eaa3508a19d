import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect } from "react";

/** While the page `isPut`, a finger that moves in from the left edge doesn't lead back. */
export function useStaysPut(isPut = true): void {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (!isPut) return undefined;
    navigation?.setOptions({ gestureEnabled: false });
    return () => navigation?.setOptions({ gestureEnabled: true });
  }, [navigation, isPut]);
}
