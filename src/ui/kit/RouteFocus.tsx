import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";

interface Props {
  /** The one of the first drawing is kept; read what changes inside it. */
  callback: () => void;
  ignoreFirstFocus?: boolean;
}

/** Stands in a screen and calls back each time the learner returns to it. */
export function RouteFocus({ callback, ignoreFirstFocus = true }: Props) {
  const isIgnored = useRef(ignoreFirstFocus);
  useEffect(
    () => () => {
      // A page that has rested while nobody was signed in begins as it did the first time.
      isIgnored.current = ignoreFirstFocus;
    },
    [],
  );
  useFocusEffect(
    useCallback(() => {
      if (!isIgnored.current) callback();
      isIgnored.current = false;
    }, []),
  );
  return null;
}
