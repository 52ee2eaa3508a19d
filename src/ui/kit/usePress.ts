import { useRef, useState } from "react";
import type { GestureResponderEvent } from "react-native";
import { showFailure } from "../../core/http/showFailure";

type Press<Event> = (event: Event) => unknown;

/** Whatever the learner has pressed last. */
export const lastPress = { id: 0 };

/**
 * For controls: a handler that returns a promise keeps the control busy until that ends. Meanwhile it takes no second
 * press. A failure is told.
 */
export function usePress<Event = GestureResponderEvent>(
  press: Press<Event> | undefined,
): { isBusy: boolean; onPress?: Press<Event> } {
  const [isBusy, setBusy] = useState(false);
  const work = useRef<Promise<unknown>>(undefined);
  const onPress: Press<Event> = (event) => {
    if (work.current) return;
    lastPress.id += 1;
    const result = press?.(event);
    if (!(result instanceof Promise)) return;
    setBusy(true);
    work.current = result.catch(showFailure).finally(() => {
      work.current = undefined;
      setBusy(false);
    });
  };
  return { isBusy, onPress: press && onPress };
}
