import { useEffect, useEffectEvent, useId, useLayoutEffect, useRef, useState } from "react";
import { type KeyDownEvent, ScrollView, type ScrollViewInstance, View } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { GradientView } from "./GradientView";
import { Text } from "./Text";
import { Touchable } from "./Touchable";
import { useMouseScroll } from "./useMouseScroll";
import { useScrollEnd } from "./useScrollEnd";

interface Props {
  items: readonly string[];
  /** The row in the middle. */
  index: number;
  onChange: (index: number) => void;
  label?: string;
}

/** What settles each wheel on the screen, from the first column on. */
const wheels = new Set<() => void>();

/**
 * For a confirm button: takes the rows in the middle, also of wheels that still turn. The last wheel settles first,
 * while its rows still belong to what the wheels before it showed.
 */
export function settleWheels(): void {
  for (const settle of [...wheels].reverse()) settle();
}

/** One column of a picker; the row in its middle is the chosen one. */
export function Wheel({ items, index, onChange, label }: Props) {
  const { height } = styles.row;
  const view = useRef<ScrollViewInstance>(null);
  // Never changed: a phone jumps to each new `contentOffset`.
  const [opening] = useState({ x: 0, y: index * height });

  /** Where it stands, the row that was chosen last, and whether it turns there by itself. */
  const wheel = useRef({ y: opening.y, row: -1, isLed: false }).current;
  // Screens round to their own pixels.
  const isThere = () => Math.abs(wheel.y - wheel.row * height) < 1;
  const lead = (animated: boolean) => {
    wheel.isLed = !isThere();
    view.current?.scrollTo({ y: wheel.row * height, animated });
  };
  useLayoutEffect(() => {
    if (wheel.row === index) return;
    const isOpen = wheel.row !== -1;
    wheel.row = index;
    lead(isOpen);
  }, [index]);

  const choose = (row: number) => {
    wheel.row = row;
    if (row !== index && row in items) onChange(row);
  };
  const turnTo = (row: number) => {
    if (!(row in items)) return;
    choose(row);
    lead(true);
  };
  const middle = () => Math.max(Math.min(Math.round(wheel.y / height), items.length - 1), 0);
  const { scrolling, hold } = useScrollEnd({
    onMove({ y }) {
      wheel.y = y;
      if (isThere()) wheel.isLed = false;
    },
    onHold(isHeld) {
      if (isHeld) wheel.isLed = false;
    },
    onEnd() {
      // A busy device may pause on the way: the wheel is sent on.
      if (wheel.isLed) lead(true);
      else choose(middle());
    },
  });
  const settle = useEffectEvent(() => {
    if (!wheel.isLed) turnTo(middle());
  });
  useEffect(() => {
    const settleThis = () => settle();
    wheels.add(settleThis);
    return () => {
      wheels.delete(settleThis);
    };
  }, []);
  useMouseScroll(view, height, true, hold);

  const onKeyDown = (event: KeyDownEvent) => {
    const step = { ArrowUp: -1, ArrowDown: 1 }[event.nativeEvent.key];
    if (!step) return;
    event.preventDefault();
    turnTo(index + step);
  };
  const [isFocused, setFocused] = useState(false);
  const id = useId();
  return (
    <View style={styles.wheel}>
      <ScrollView
        ref={view}
        role="radiogroup"
        accessibilityLabel={label}
        // The focus stays on the wheel, and a screen reader tells the row.
        {...{ "aria-activedescendant": `${id}${index}` }}
        tabIndex={0}
        onKeyDown={onKeyDown}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={height}
        decelerationRate="fast"
        contentOffset={opening}
        style={styles.rows}
        contentContainerStyle={styles.content}
        {...scrolling}
      >
        {items.map((item, row) => (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: two rows may read the same
            key={row}
            id={`${id}${row}`}
            role="radio"
            aria-checked={row === index}
            tabIndex={-1}
            activeOpacity={1}
            onPress={() => turnTo(row)}
            style={styles.row}
          >
            <Text numberOfLines={1} style={styles.text}>
              {item}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
      <GradientView style={[styles.shade, styles.above]} colors={SHADE} pointerEvents="none" />
      <GradientView
        style={[styles.shade, styles.below]}
        colors={SHADE}
        angle={180}
        pointerEvents="none"
      />
      <View style={[styles.chosen, isFocused && styles.focused]} pointerEvents="none" />
    </View>
  );
}

const SHADE = ["rgba(255,255,255,0.95)", "rgba(255,255,255,0.6)"];

const styles = ScaledStyleSheet.create({
  wheel: { flex: 1, height: 200 },
  rows: { flexGrow: 1, web: { scrollSnapType: "y mandatory", outlineStyle: "none" } },
  content: { paddingVertical: 80 },
  row: {
    height: 40,
    justifyContent: "center",
    paddingHorizontal: 4,
    web: { scrollSnapAlign: "center" },
  },
  text: { fontSize: 17, textAlign: "center", color: globalColors.titleColor },
  shade: { position: "absolute", left: 0, right: 0, height: 80 },
  above: { top: 0 },
  below: { bottom: 0 },
  chosen: {
    position: "absolute",
    top: 80,
    bottom: 80,
    left: 0,
    right: 0,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: globalColors.splitLine,
  },
  focused: { borderColor: globalColors.mainColor },
});
