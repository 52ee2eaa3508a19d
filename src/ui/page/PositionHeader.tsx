import { StyleSheet, View, type ViewProps } from "react-native";

/** Holds what stays at the top of a screen while the page scrolls below it. A style given replaces its place. */
export const PositionHeader = (props: ViewProps) => <View style={styles.top} {...props} />;

const styles = StyleSheet.create({
  top: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 100 },
});
