import { Children, isValidElement, type ReactNode, useEffect, useRef } from "react";
import { AccessibilityInfo, View, type ViewProps } from "react-native";
import { isIOS } from "../../core/platform/platform";
import { useIsInFront } from "./useIsInFront";

const wordsOf = (content: ReactNode): string =>
  Children.toArray(content)
    .map((part) =>
      isValidElement<{ children?: ReactNode }>(part) ? wordsOf(part.props.children) : String(part),
    )
    .join("");

/** Screen readers read out its content whenever that changes. */
export const LiveView = ({ children, ...props }: ViewProps) => (
  <View aria-live="polite" {...props}>
    {children}
    {isIOS() ? <ReadAloud>{children}</ReadAloud> : null}
  </View>
);

/** An iPhone doesn't read out live texts by itself. This announces each change of one. */
export function ReadAloud({ children }: { children: ReactNode }) {
  const words = wordsOf(children);
  const isInFront = useIsInFront();
  const last = useRef(words);
  useEffect(() => {
    if (last.current !== words && isInFront) AccessibilityInfo.announceForAccessibility(words);
    last.current = words;
  }, [words]);
  return null;
}
