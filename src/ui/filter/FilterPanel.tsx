import { type ReactNode, useRef, useState } from "react";
import { Animated, Dimensions, Pressable, StyleSheet, View, type ViewInstance } from "react-native";
import { useDialog } from "../kit/layers";

export type PanelPosition = "top" | "bottom" | "left" | "right" | "center";

interface Props {
  name: string;
  position: PanelPosition;
  /** From 0, closed, to 1, open. */
  progress: Animated.Value;
  isOpen: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** Slides in over the dimmed list, from the side where it stands. */
export function FilterPanel({ name, position, progress, isOpen, onClose, children }: Props) {
  const layer = useRef<ViewInstance>(null);
  useDialog(layer, onClose, isOpen);
  // Until the panel is measured, the window's size keeps it out of sight.
  const [size, setSize] = useState<{ width: number; height: number }>(Dimensions.get("window"));
  const [widths, heights] = HIDDEN[position];
  const slideFrom = (distance: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });

  return (
    <View
      ref={layer}
      style={styles.overlay}
      pointerEvents={isOpen ? "auto" : "none"}
      role="dialog"
      aria-label={name}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          styles.mask,
          { opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.4] }) },
        ]}
      >
        <Pressable style={StyleSheet.absoluteFill} onPress={onClose} tabIndex={-1} aria-hidden />
      </Animated.View>
      <Animated.View
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={[
          styles.panel,
          styles[position],
          {
            transform: [
              { translateX: slideFrom(widths * size.width) },
              { translateY: slideFrom(heights * size.height) },
            ],
          },
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

/** Where a closed panel waits, in its own widths and heights. */
const HIDDEN = {
  top: [0, -1],
  bottom: [0, 1],
  left: [-1, 0],
  right: [1, 0],
  center: [0, 0],
} as const;

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    // Drawn above the list even where it stands before it, so that the Tab key needn't go through all rows first.
    zIndex: 1,
    overflow: "hidden",
    justifyContent: "center",
    alignItems: "center",
  },
  mask: { backgroundColor: "#000" },
  panel: { position: "absolute", maxWidth: "100%", maxHeight: "100%" },
  top: { top: 0, left: 0, right: 0 },
  bottom: { bottom: 0, left: 0, right: 0 },
  left: { top: 0, bottom: 0, left: 0 },
  right: { top: 0, bottom: 0, right: 0 },
  center: {},
});
