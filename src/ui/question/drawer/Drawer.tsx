/*
 * Slides a panel in over the page and keeps it mounted for as long as `useAppearance` asks.
 * `Drawer` turns `isOpen` into a progress value, and `Panel` turns that value into a position and
 * registers itself as a dialog.
 */
import { type ReactNode, useRef } from "react";
import { Animated, StyleSheet, useWindowDimensions, View, type ViewInstance } from "react-native";
import { useDialog } from "../../kit/layers";
import { useAppearance } from "../../kit/useAppearance";

interface Props extends Omit<PanelProps, "progress"> {
  closesIn?: number;
}

const TIME = 300;

/** Slides in from the right over the whole page. */
export function Drawer({ isOpen, closesIn = TIME, ...panel }: Props) {
  // Opening takes 300 ms in all cases; `closesIn` changes the way out alone.
  const { isMounted, progress } = useAppearance(isOpen, isOpen ? TIME : closesIn);
  // The name is also the key: another name mounts a new panel, and the state of the old children
  // is lost.
  return isMounted ? <Panel key={panel.name} {...{ isOpen, progress }} {...panel} /> : null;
}

interface PanelProps {
  name: string;
  isOpen: boolean;
  progress: Animated.Value;
  /** The question stays visible under it. */
  isClear?: boolean;
  onClose: () => void;
  children: ReactNode;
}

function Panel({ name, isOpen, progress, isClear, onClose, children }: PanelProps) {
  const { width } = useWindowDimensions();
  const layer = useRef<ViewInstance>(null);
  // Gets `isOpen` as well, because the panel can still be mounted when it is no longer open.
  useDialog(layer, onClose, isOpen);
  // On a page 400 wide, progress 0 puts the panel 400 to the right, out of sight, 0.5 puts it at
  // 200 and 1 at 0. The layer clips what sticks out.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [width, 0] });
  return (
    <View
      ref={layer}
      style={styles.layer}
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      aria-label={name}
    >
      <Animated.View
        style={[styles.panel, isClear && styles.clear, { transform: [{ translateX }] }]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Above the title bar.
  layer: { position: "absolute", inset: 0, zIndex: 20, overflow: "hidden" },
  panel: { flex: 1, backgroundColor: "#fff" },
  clear: { backgroundColor: "rgba(0, 0, 0, 0.1)" },
});
