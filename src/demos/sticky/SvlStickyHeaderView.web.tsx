/*
 * Renders the header as a plain view with sticky positioning, and takes out the two scroll props
 * so that they don't reach View.
 */
import { StyleSheet, View } from "react-native";
import type { StickyHeaderProps } from "./SvlStickyHeaderView";

/** The browser itself keeps it at the top. */
export const SvlStickyHeaderView = ({
  stickyHeaderY: _,
  stickyScrollY: __,
  style,
  ...props
}: StickyHeaderProps) => <View {...props} style={[styles.sticky, style, styles.above]} />;

/**
 * Sticky positioning needs an offset to hold at, hence the top of 0; the cast only satisfies the
 * types.
 */
const styles = StyleSheet.create({
  sticky: { position: "sticky" as "static", top: 0 },
  above: { zIndex: 100 },
});
