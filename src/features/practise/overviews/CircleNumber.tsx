/*
 * Draws a number inside a ring picture and animates the way to a new value. An effect starts on
 * each change of `number`: one animated value counts from what is on display to the target and
 * writes each step to the state, while another turns the ring. `shownNow` mirrors the state in a
 * ref, so the effect can read the present count without running again at each step.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, Easing, View } from "react-native";
import { image, type PictureKey } from "../../../core/pictures/images";
import { isWeb } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Text } from "../../../ui/kit/Text";

interface Props {
  circleImg: PictureKey;
  number: number;
  label: string;
}

/**
 * In milliseconds. The ring takes 800 + 1200 = 2000, so it is still slowing down for half a second
 * after the number has settled.
 */
const COUNTING = 1500;
/**
 * The two parts join without a jerk: 40 in 800 ms and 60 in 1200 ms have the same average speed,
 * and the curves mirror each other. A change to one part has to keep that ratio.
 */
const SPEEDING_UP = { toValue: 40, duration: 800, easing: Easing.in(Easing.ease) };
const SLOWING_DOWN = { toValue: 100, duration: 1200, easing: Easing.out(Easing.ease) };
/** Seven turns, so that the ring ends as it began. */
const TURNS = { inputRange: [0, 100], outputRange: ["0deg", "2520deg"] };

/** A number in a ring. It counts to a new value, and the ring spins meanwhile. */
export function CircleNumber({ circleImg, number, label }: Props) {
  const [shown, setShown] = useState(0);
  const shownNow = useRef(shown);
  const spin = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    // A first value of 0 equals the initial state, so nothing moves.
    if (number === shownNow.current) return undefined;
    // Starts from the count on display, even halfway through an earlier run, so the number doesn't
    // jump back.
    const count = new Animated.Value(shownNow.current);
    count.addListener(({ value }) => {
      shownNow.current = Math.floor(value);
      setShown(shownNow.current);
    });
    const useNativeDriver = !isWeb();
    const animation = Animated.parallel([
      // React draws the number at each step, so the native driver can't run this one.
      Animated.timing(count, { toValue: number, duration: COUNTING, useNativeDriver: false }),
      Animated.sequence([
        Animated.timing(spin, { ...SPEEDING_UP, useNativeDriver }),
        Animated.timing(spin, { ...SLOWING_DOWN, useNativeDriver }),
      ]),
    ]);
    // After a full run the value stands at 100, from where the first part would turn the ring
    // backwards to 40. The jump to 0 can't be seen after a full run, as 2520 degrees are whole
    // turns.
    spin.setValue(0);
    animation.start();
    // Runs before the next count and on unmounting, so that an old count no longer writes to the
    // state.
    return () => {
      count.removeAllListeners();
      animation.stop();
    };
  }, [number, spin]);

  // The accessible label carries the target at once, not the passing steps. The font size follows
  // the passing count instead: 999 gets 62, 1000 gets 57, 10000 gets 45 and 100000 gets 38.
  return (
    <View style={styles.block}>
      <Animated.Image
        source={image(circleImg)}
        style={[styles.ring, { transform: [{ rotate: spin.interpolate(TURNS) }] }]}
      />
      <Text style={[styles.number, { fontSize: sizeOf(shown) }]} aria-label={`${label}${number}`}>
        {shown}
      </Text>
      <Text style={styles.label} aria-hidden>
        {label}
      </Text>
    </View>
  );
}

/** Long numbers are smaller, to stay within the ring. */
const sizeOf = (number: number): number =>
  ({ 4: 57, 5: 45 })[String(number).length] ?? (number < 1000 ? 62 : 38);

const styles = ScaledStyleSheet.create({
  block: { ...globalStyles.center, height: 200 },
  ring: { position: "absolute", width: 200, height: 200 },
  number: { fontWeight: "bold", fontVariant: ["tabular-nums"], color: globalColors.titleColor },
  label: { fontSize: 15, color: globalColors.contentColor },
});
