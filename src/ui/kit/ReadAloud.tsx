/*
 * Collects the text of its children and announces it when it changes while in front.
 */
import { Children, isValidElement, type ReactNode, useEffect, useRef } from "react";
import { AccessibilityInfo } from "react-native";
import { useIsInFront } from "./useIsInFront";

/**
 * Reads only `children` props, so text that a component makes itself is missed.
 */
const wordsOf = (content: ReactNode): string =>
  Children.toArray(content)
    .map((part) =>
      isValidElement<{ children?: ReactNode }>(part) ? wordsOf(part.props.children) : String(part),
    )
    .join("");

/** An iPhone knows no live texts: it is told what one has become. */
export function ReadAloud({ children }: { children: ReactNode }) {
  const words = wordsOf(children);
  const isInFront = useIsInFront();
  // Starts with the first words, so these aren't announced.
  const last = useRef(words);
  useEffect(() => {
    if (last.current !== words && isInFront) AccessibilityInfo.announceForAccessibility(words);
    // Also when not in front: a change missed there isn't announced later.
    last.current = words;
  }, [words]);
  return null;
}
