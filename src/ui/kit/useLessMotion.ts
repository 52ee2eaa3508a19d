import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

/** Whether the learner has asked their device for less motion. */
export function useLessMotion(): boolean {
  const [isAskedFor, setAskedFor] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setAskedFor, () => {});
    const change = AccessibilityInfo.addEventListener("reduceMotionChanged", setAskedFor);
    return () => change.remove();
  }, []);
  return isAskedFor;
}
