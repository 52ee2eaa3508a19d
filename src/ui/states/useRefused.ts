import { NavigationContext } from "@react-navigation/native";
import { use, useEffect, useRef } from "react";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { REFUSED } from "../../core/http/showFailure";
import { OnShowContext } from "../kit/Pager";
import { lastPress } from "../kit/usePress";

/**
 * Calls back when the school has refused what the learner asked for on this page: a button stands there that should be
 * gone. Only once for each press, since a load may ask for something that is refused again. `renew` must read changing
 * values itself.
 */
export function useRefused(renew: () => void): void {
  const navigation = use(NavigationContext);
  const isOnShow = useRef(true);
  isOnShow.current = use(OnShowContext);
  useEffect(() => {
    let known = lastPress.id;
    const subscription = addEventListener(REFUSED, () => {
      // A sheet belongs to no screen.
      if (!isOnShow.current || navigation?.isFocused() === false || known === lastPress.id) return;
      known = lastPress.id;
      renew();
    });
    return () => subscription.remove();
  }, []);
}
