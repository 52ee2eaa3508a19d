/*
 * Turns a finger's place on the bar into a time in the film. The start of a drag notes where the
 * bar begins on the page, each move works out a time from that and reports it through onSlide, and
 * the end reports the last one through onRelease. The bar keeps no played position of its own: the
 * caller must pass the new value back for the thumb to move.
 */
import { useRef, useState } from "react";
import {
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { DRAG_SURFACE, dragged } from "../kit/dragged";
import { Image } from "../kit/Image";

interface Props {
  /** Seconds, as is `duration`. */
  value: number;
  duration: number;
  /** The thumb follows the finger. */
  onSlide: (value: number) => void;
  onRelease: (value: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** How far (s) a screen reader moves it at once. */
const STEP = 10;
const ACTIONS = [{ name: "increment" }, { name: "decrement" }];

/** Shows how far a film or sound has played, and takes the learner to another place in it. */
export function SeekBar({ value, duration, onSlide, onRelease, style }: Props) {
  const [width, setWidth] = useState(0);
  // A ref, so that the end of a drag reads the latest time without waiting for a render.
  const drag = useRef({ left: 0, value: 0 }).current;

  const follow = (pageX: number) => {
    // Before the first layout the width is 0, and the share stays 0 instead of dividing by it.
    const share = width ? (pageX - drag.left) / width : 0;
    // With the bar from 20 to 220 and a duration of 120, a finger at 70 gives 0.25 and so 30
    // seconds; one at 300 is held to 120.
    drag.value = Math.min(Math.max(share, 0), 1) * duration;
    onSlide(drag.value);
  };
  const start = ({ nativeEvent: { pageX, locationX } }: GestureResponderEvent) => {
    // A touch at 70 on the page and 50 within the bar puts the bar's left edge at 20.
    drag.left = pageX - locationX;
    follow(pageX);
  };
  /** For a phone's screen reader, which can't drag. */
  const step = ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
    // At 4 seconds a decrement wants -6, which the next line raises to 0.
    const wanted = value + (actionName === "increment" ? STEP : -STEP);
    const next = Math.min(Math.max(wanted, 0), duration);
    onSlide(next);
    onRelease(next);
  };
  // A time beyond the duration leaves the thumb at the right end.
  const played = `${Math.min(value / duration, 1) * 100}%` as const;
  return (
    <View
      style={[styles.bar, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      {...dragged({
        onStart: start,
        onMove: ({ nativeEvent }) => follow(nativeEvent.pageX),
        onEnd: () => onRelease(drag.value),
      })}
      accessible
      accessibilityActions={ACTIONS}
      onAccessibilityAction={step}
      role="slider"
      aria-label="播放进度"
      aria-valuemin={0}
      aria-valuemax={Math.floor(duration)}
      aria-valuenow={Math.floor(value)}
    >
      <View style={styles.track} pointerEvents="none">
        <View style={[styles.played, { width: played }]} />
      </View>
      <View style={[styles.thumb, { left: played }]} pointerEvents="none">
        <Image picture="module_common_slider_normal_icon" style={styles.picture} />
      </View>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  bar: {
    height: 40,
    justifyContent: "center",
    web: { ...DRAG_SURFACE, cursor: "pointer" },
  },
  track: { height: 3, borderRadius: 2, backgroundColor: "#000", overflow: "hidden" },
  played: { height: "100%", backgroundColor: "#fff" },
  thumb: { position: "absolute", marginLeft: -8 },
  picture: { width: 16, height: 16 },
});
