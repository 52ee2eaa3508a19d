import { type RefObject, useEffect, useRef } from "react";
import { AppState, Dimensions, type ViewInstance } from "react-native";
import { useIsInFront } from "./useIsInFront";

interface Turns {
  isOn: boolean;
  /** What is shown now. */
  turn: number;
  /** How long (ms) it stays. */
  wait: number;
  takeNext: () => void;
}

/** For what turns by itself: gives the `ref` of its view. It rests as long as nobody can see it, and costs nothing then. */
export function useTurns({ isOn, turn, wait, takeNext }: Turns): RefObject<ViewInstance | null> {
  const view = useRef<ViewInstance>(null);
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isOn || !isInFront) return undefined;
    const timer = setInterval(() => isInSight(view.current) && takeNext(), wait);
    return () => clearInterval(timer);
  }, [isOn, isInFront, turn, wait]);
  return view;
}

function isInSight(view: ViewInstance | null): boolean {
  if (!view || AppState.currentState === "background") return false;
  const { top, bottom } = view.getBoundingClientRect();
  return bottom > 0 && top < Dimensions.get("window").height;
}
