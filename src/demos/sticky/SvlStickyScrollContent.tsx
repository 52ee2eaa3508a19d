import { Children, cloneElement, isValidElement, type ReactNode, useState } from "react";
import { Animated } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { type StickyHeaderProps, SvlStickyHeaderView } from "./SvlStickyHeaderView";

/** Scrolls its children, and drives the header that is one of them. Scripts have no part in it. */
export function SvlStickyScrollContent({ children }: { children: ReactNode }) {
  const [stickyScrollY] = useState(() => new Animated.Value(0));
  const [follow] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: stickyScrollY } } }], {
      useNativeDriver: true,
    }),
  );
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
