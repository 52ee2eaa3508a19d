/*
 * Writes the scroll offset into one Animated.Value and clones the sticky header with it, so that
 * the header can derive its own shift from the offset.
 */
import { Children, cloneElement, isValidElement, type ReactNode, useState } from "react";
import { Animated } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { type StickyHeaderProps, SvlStickyHeaderView } from "./SvlStickyHeaderView";

/** Scrolls its children, and moves the header among them on the native side, which keeps up with the finger. */
export function SvlStickyScrollContent({ children }: { children: ReactNode }) {
  const [stickyScrollY] = useState(() => new Animated.Value(0));
  // Made once, like the value it writes to. An event with the native driver has to go to an
  // animated component, hence Animated.ScrollView below.
  const [follow] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: stickyScrollY } } }], {
      useNativeDriver: true,
    }),
  );
  // Only direct children are compared by type. A header wrapped in another view would keep its
  // default value, which stays 0, and would scroll away with the rest.
  return (
    <Animated.ScrollView
      style={globalStyles.flex}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={1}
      onScroll={follow}
    >
      {Children.map(children, (child) =>
        isValidElement<StickyHeaderProps>(child) && child.type === SvlStickyHeaderView
          ? cloneElement(child, { stickyScrollY })
          : child,
      )}
    </Animated.ScrollView>
  );
}
