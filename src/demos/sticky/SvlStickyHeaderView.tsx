import { memo, useMemo, useState } from "react";
import { Animated, StyleSheet, type ViewProps } from "react-native";

export interface StickyHeaderProps extends ViewProps {
  /** The scroll offset from which it stays; -1 for that at which it reaches the top. */
  stickyHeaderY?: number;
  /** The scroll offset. `SvlStickyScrollContent` gives its own. */
  stickyScrollY?: Animated.Value;
}

const STILL = new Animated.Value(0);

/** Scrolls with what stands above it, and then stays at the top. */
export const SvlStickyHeaderView = memo(function SvlStickyHeaderView({
  stickyHeaderY = -1,
  stickyScrollY = STILL,
  style,
  onLayout,
  ...props
}: StickyHeaderProps) {
  const [top, setTop] = useState(0);
  const from = stickyHeaderY === -1 ? top : stickyHeaderY;
  const translateY = useMemo(
    () =>
      stickyScrollY.interpolate({
        inputRange: [-1, 0, from, from + 1],
        outputRange: [0, 0, 0, 1],
      }),
    [stickyScrollY, from],
  );
  return (
    <Animated.View
      {...props}
      onLayout={(event) => {
        setTop(event.nativeEvent.layout.y);
        onLayout?.(event);
      }}
      style={[style, styles.above, { transform: [{ translateY }] }]}
    />
  );
});

const styles = StyleSheet.create({ above: { zIndex: 100 } });
