import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { addEventListener, sendEvent } from "../../core/events/EventListenerHelper";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { getPlacement, type Placement, sideWithRoom } from "./getPlacement";
import { Modal } from "./Modal";
import { Touchable, type TouchableProps } from "./Touchable";
import { useStateFrom } from "./useStateFrom";

/** Every open popover closes. */
export const HIDE_POPOVER_ALERT = "HIDE_POPOVER_ALERT";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [HIDE_POPOVER_ALERT]: undefined;
  }
}

type Position = Pick<ViewStyle, "left" | "top" | "right" | "bottom">;

export interface PopoverProps {
  /** What is pressed to open the bubble. */
  children: ReactNode;
  /** Names the children for screen readers, where they hold no text. */
  label?: string;
  /** What the bubble holds: a text, or a menu of `PopoverEntry`. */
  overlay: ReactNode;
  /** Where the bubble stands, seen from the children. */
  placement?: Placement;
  /** Opens or closes the bubble from outside. */
  visible?: boolean;
  /** The learner has opened or closed the bubble. */
  onPress?: (isOpen: boolean) => void;
  /** The children stand outside the layout around them, unless this gives a `position`. */
  triggerStyle?: StyleProp<ViewStyle>;
  /** Fixed places of the bubble on the screen and of its triangle in the bubble. */
  overlayPosition?: Position;
  trianglePosition?: Position;
  /** Kept free at the sides of the screen. */
  horizontalMargin?: number;
}

/** A bubble that points at what opened it. */
export function Popover({
  children,
  label,
  overlay,
  placement = "bottom",
  visible = false,
  onPress,
  triggerStyle,
  overlayPosition,
  trianglePosition,
  horizontalMargin,
}: PopoverProps) {
  const [isOpen, setOpen] = useStateFrom(visible);
  const show = (shown: boolean) => {
    setOpen(shown);
    onPress?.(shown);
  };

  const hide = useEffectEvent(() => {
    if (isOpen) show(false);
  });
  useEffect(() => {
    const subscription = addEventListener(HIDE_POPOVER_ALERT, hide);
    return () => subscription.remove();
  }, []);

  const trigger = useRef<ViewInstance>(null);
  const layer = useRef<ViewInstance>(null);
  const { bottom } = useSafeAreaInsets();
  const [side, setSide] = useState(placement);
  const [place, setPlace] = useState<ReturnType<typeof getPlacement>>();
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    layer.current?.measureInWindow((left, top, _, room) =>
      trigger.current?.measureInWindow((x, y, width, height) => {
        const frame = { x: x - left, y: y - top, width, height };
        const found = sideWithRoom(placement, frame, layout.height, room - bottom);
        setSide(found);
        setPlace(getPlacement(found, frame, layout, horizontalMargin));
      }),
    );

  return (
    <>
      <Touchable
        ref={trigger}
        style={[styles.trigger, triggerStyle]}
        aria-expanded={isOpen}
        label={label}
        onPress={() => show(true)}
      >
        {children}
      </Touchable>
      <Modal
        visible={isOpen}
        transparent
        maskClosable
        style={StyleSheet.absoluteFill as ViewStyle}
        onClose={() => show(false)}
      >
        <View ref={layer} style={StyleSheet.absoluteFill} pointerEvents="box-none">
          <View
            onLayout={measure}
            style={[styles.bubble, overlayPosition ?? place?.bubble, !place && styles.unplaced]}
          >
            {overlay}
            <View style={[styles.triangle, triangles[side], trianglePosition ?? place?.triangle]} />
          </View>
        </View>
      </Modal>
    </>
  );
}

/** What can be pressed in a bubble. The bubble closes first, whatever the press does. */
export const PopoverEntry = ({ onPress, ...props }: TouchableProps) => (
  <Touchable
    {...props}
    onPress={(event) => {
      sendEvent(HIDE_POPOVER_ALERT);
      return onPress?.(event);
    }}
  />
);

const SHADOW = "0 0 4px rgba(0,0,0,0.2)";

const styles = ScaledStyleSheet.create({
  trigger: { position: "absolute", zIndex: 9999 },
  bubble: {
    position: "absolute",
    padding: 5,
    borderRadius: 5,
    backgroundColor: "#fff",
    boxShadow: SHADOW,
    // In a browser the shadow can go round the triangle, too.
    web: { boxShadow: "none", filter: `drop-shadow(${SHADOW})` },
  },
  unplaced: { opacity: 0 },
  triangle: {
    position: "absolute",
    zIndex: 999,
    width: 0,
    height: 0,
    borderWidth: 10,
    borderColor: "transparent",
  },
});

const triangles = ScaledStyleSheet.create({
  top: { borderTopColor: "#fff", borderBottomWidth: 0 },
  bottom: { borderBottomColor: "#fff", borderTopWidth: 0 },
  left: { borderLeftColor: "#fff", borderRightWidth: 0 },
  right: { borderRightColor: "#fff", borderLeftWidth: 0 },
});
