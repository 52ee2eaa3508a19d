import { useEffect, useRef, useState } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { stopwatch } from "../../core/stopwatch";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

/** Begins a countdown with true; stops it and resets the button with false. */
export type StartCountDown = (isStarting: boolean) => void;

interface Props {
  /** In seconds. */
  duration?: number;
  enable?: boolean;
  /** Starts the countdown itself, once what the press asks for has happened. */
  onClick?: (start: StartCountDown) => unknown;
  /** Hands out the start function, for an owner that starts the countdown without a press. */
  onCallBackStartCountDown?: (start: StartCountDown) => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const TICK = 100;

/** The button that asks for a code, and can be pressed again only after a while. */
export function CountDown({
  duration = 5,
  enable = true,
  onClick,
  onCallBackStartCountDown,
  style,
  textStyle,
}: Props) {
  /** Seconds left, while it runs. */
  const [left, setLeft] = useState<number>();
  const isRunning = left !== undefined;
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  /** How long (ms) it has run. */
  const passed = useRef<() => number>(undefined);
  const isShown = useRef<boolean>(undefined);

  const pause = () => {
    clearInterval(timer.current);
    timer.current = undefined;
  };
  const tick = () => {
    // One tick more, so that the count begins at the full number of seconds.
    const left = duration + (TICK - (passed.current?.() ?? 0)) / 1000;
    if (left > 0) setLeft(Math.round(left));
    else stop();
  };
  const run = () => {
    timer.current = setInterval(tick, TICK);
  };
  const stop = () => {
    pause();
    passed.current = undefined;
    setLeft(undefined);
  };

  const start: StartCountDown = (isStarting) => {
    if (!isStarting) {
      stop();
      return;
    }
    // The server may accept the request for a code after the learner has left.
    if (timer.current || !isShown.current) return;
    passed.current = stopwatch();
    setLeft(duration);
    run();
  };

  useEffect(() => {
    const isNew = isShown.current === undefined;
    isShown.current = true;
    if (isNew) onCallBackStartCountDown?.(start);
    // The page was hidden while nobody was signed in. The time went on.
    else if (passed.current) run();
    return () => {
      isShown.current = false;
      pause();
    };
  }, []);

  const isPressable = enable && !isRunning;
  return (
    <View style={style}>
      <Touchable
        clickEnable={isPressable}
        activeOpacity={0.8}
        onPress={() => onClick?.(start)}
        style={styles.button}
      >
        <Text style={[styles.text, textStyle, isRunning ? styles.running : styles.idle]}>
          {isRunning ? `${left}秒后可重新获取` : itn("getVerifyCode")}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  button: { paddingVertical: 10, paddingLeft: 10 },
  text: { fontSize: 15, lineHeight: 20, fontVariant: ["tabular-nums"] },
  idle: { color: globalColors.mainColor },
  running: { color: globalColors.supportColor },
});
