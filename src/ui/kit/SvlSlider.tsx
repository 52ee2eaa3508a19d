/*
 * Turns the place of a finger, an arrow key or a screen reader's action into a number between
 * `min` and `max`. All of these go through `choose`, which rounds, clamps and reports. The number
 * is kept twice: as state for drawing, and in a ref that handlers can read before the next
 * drawing. Only a drag ends with `onAfterChange`; keys and actions call `onChange` alone.
 */
import { useRef, useState } from "react";
import { type GestureResponderEvent, type KeyDownEvent, View } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { DRAG_SURFACE, dragged } from "./dragged";
import { Image } from "./Image";
import { useStateFrom } from "./useStateFrom";

interface Props {
  min?: number;
  max?: number;
  step?: number;
  value?: number;
  /** On every move. */
  onChange?: (value: number) => void;
  /** The finger lifts. */
  onAfterChange?: (value: number) => void;
  minimumTrackTintColor?: string;
  maximumTrackTintColor?: string;
  disabled?: boolean;
  /** Read out as its name. */
  label?: string;
}

const THUMB = 26;

/** What the arrow keys do, and the actions of phones' screen readers. */
const STEPS: Record<string, number> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  increment: 1,
  decrement: -1,
};
/**
 * These names must also be keys of `STEPS`, or `take` ignores them.
 */
const ACTIONS = [{ name: "increment" }, { name: "decrement" }];

/** Chooses a number with a finger, or with the arrow keys. */
export function SvlSlider({
  min = 0,
  max = 100,
  step = 1,
  value = min,
  onChange,
  onAfterChange,
  minimumTrackTintColor = globalColors.mainColor,
  maximumTrackTintColor = "rgba(252,85,34,0.1)",
  disabled = false,
  label,
}: Props) {
  const [current, setCurrent] = useStateFrom(value);
  const [width, setWidth] = useState(0);
  const latest = useRef({ left: 0, value });

  const choose = (wanted: number) => {
    // Steps count from `min`, not from zero: with `min` 1 and `step` 3, a wanted 6 becomes 1 + 2 *
    // 3 = 7. Clamping comes after rounding, so `max` can be reached even when it is no whole
    // number of steps away.
    const stepped = min + Math.round((wanted - min) / step) * step;
    const next = Math.min(max, Math.max(min, stepped));
    // Moves within one step, or beyond an end, report nothing new.
    if (next === latest.current.value) return;
    latest.current.value = next;
    setCurrent(next);
    onChange?.(next);
  };
  const follow = (pageX: number) => {
    // The thumb's middle travels from half a thumb inside one edge to half a thumb inside the
    // other. A finger outside that gives a share below 0 or above 1, which `choose` clamps.
    const share = (pageX - latest.current.left - THUMB / 2) / (width - THUMB);
    choose(min + share * (max - min));
  };
  const start = ({ nativeEvent: { pageX, locationX } }: GestureResponderEvent) => {
    // The slider's left edge on the screen, found once per drag; later moves need only `pageX`.
    // The track and thumb take no touches, so `locationX` is measured from the slider itself.
    latest.current = { left: pageX - locationX, value: current };
    follow(pageX);
  };
  const take = (key: string) => {
    // The ref may lag behind a `value` set from outside, and `choose` compares with it.
    latest.current.value = current;
    if (!disabled && key in STEPS) choose(current + (STEPS[key] ?? 0) * step);
  };
  // An empty range would divide by zero; the thumb then rests at the left.
  const share = max > min ? (current - min) / (max - min) : 0;
  const left = share * Math.max(0, width - THUMB);
  return (
    <View
      style={styles.slider}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      {...dragged({
        disabled,
        onStart: start,
        onMove: ({ nativeEvent }) => follow(nativeEvent.pageX),
        // Read from the ref, since the last move may not have been drawn yet.
        onEnd: () => onAfterChange?.(latest.current.value),
      })}
      onKeyDown={({ nativeEvent }: KeyDownEvent) => take(nativeEvent.key)}
      accessible
      accessibilityActions={ACTIONS}
      onAccessibilityAction={({ nativeEvent }) => take(nativeEvent.actionName)}
      tabIndex={disabled ? -1 : 0}
      role="slider"
      aria-label={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={current}
      aria-disabled={disabled}
    >
      <View style={[styles.track, { backgroundColor: maximumTrackTintColor }]} pointerEvents="none">
        <View
          style={[
            styles.chosen,
            { width: left + THUMB / 2, backgroundColor: minimumTrackTintColor },
          ]}
        />
      </View>
      <View style={[styles.thumb, { left }]} pointerEvents="none">
        <Image picture="module_common_slider_thumb_icon" style={styles.picture} />
      </View>
    </View>
  );
}

const styles = {
  // Not scaled, since the code above reckons with `THUMB`.
  thumb: { position: "absolute", width: THUMB, height: THUMB },
  picture: { width: THUMB, height: THUMB },
  ...ScaledStyleSheet.create({
    slider: {
      flex: 1,
      height: THUMB,
      justifyContent: "center",
      web: { ...DRAG_SURFACE, cursor: "pointer" },
    },
    track: { height: 4, borderRadius: 2, overflow: "hidden" },
    chosen: { height: "100%" },
  }),
} as const;
