import { type ReactNode, useEffect, useRef, useState } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn, type TextKey } from "../../core/text/dictionary";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

/** Begins a countdown with true; stops it and resets the button with false. */
export type StartCountDown = (isStarting: boolean) => void;

interface Props {
  /** In seconds. */
  duration?: number | null;
  /** The title until the start and after the end. */
  initTitle?: string | number;
  /** The dictionary key of the running title; null shows the remaining seconds as a number. */
  countDownFmt?: TextKey | null;
  enable?: boolean;
  autoStart?: boolean;
  /** Starts the countdown itself, once what the press asks for has happened. */
  onClick?: (start: StartCountDown) => unknown;
  onEnd?: () => void;
  /** Hands out the start function, for an owner that starts the countdown without a press. */
  onCallBackStartCountDown?: (start: StartCountDown) => void;
  /** Draws the countdown in place of the text button. */
  renderView?: (title: string | number, isRunning: boolean, isPressable: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  initColor?: string;
  countDownColor?: string;
}

const TICK = 100;

/** A button that can be pressed again only after a while, such as "获取验证码"; or any countdown to a moment. */
export function CountDown({
  duration = 5,
  initTitle = itn("getVerifyCode"),
  countDownFmt = "verifyCodeFmt",
  enable = true,
  autoStart = false,
  onClick,
  onEnd,
  onCallBackStartCountDown,
  renderView,
  style,
  textStyle,
  initColor = globalColors.mainColor,
  countDownColor = globalColors.supportColor,
}: Props) {
  const [title, setTitle] = useState(initTitle);
  const [isRunning, setRunning] = useState(false);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  /** The moment to which it counts. */
  const end = useRef<number>(undefined);
  const isShown = useRef<boolean>(undefined);
  const latest = useRef({ duration, initTitle, countDownFmt, onEnd });
  latest.current = { duration, initTitle, countDownFmt, onEnd };

  const pause = () => {
    clearInterval(timer.current);
    timer.current = undefined;
  };
  const stop = () => {
    pause();
    end.current = undefined;
    setRunning(false);
  };

  const start: StartCountDown = (isStarting) => {
    if (!isStarting) {
      stop();
      setTitle(latest.current.initTitle);
      return;
    }
    // The server may accept the request for a code after the learner has left.
    if (timer.current || !isShown.current) return;
    // The first title that is seen is the full number of seconds.
    const length = (latest.current.duration || 0) * 1000 + TICK;
    end.current = Date.now() + length;
    run(length > 0);
    setRunning(true);
  };

  const run = (hasEnd: boolean) => {
    timer.current = setInterval(() => {
      const { countDownFmt, initTitle, onEnd } = latest.current;
      const seconds = ((end.current ?? 0) - Date.now()) / 1000;
      if (seconds > 0) {
        setTitle((countDownFmt && itn(countDownFmt, { num: Math.round(seconds) })) || seconds);
        return;
      }
      stop();
      setTitle(initTitle || "");
      // What was over before it began has no end to tell of.
      if (hasEnd) onEnd?.();
    }, TICK);
  };

  useEffect(() => {
    const isNew = isShown.current === undefined;
    isShown.current = true;
    if (isNew) {
      onCallBackStartCountDown?.(start);
      if (autoStart) start(true);
      // The page was hidden while nobody was signed in. The time went on.
    } else if (end.current) run(true);
    return () => {
      isShown.current = false;
      pause();
    };
  }, []);

  const isPressable = enable && !isRunning;
  if (renderView) return renderView(title, isRunning, isPressable);
  return (
    <View style={style}>
      <Touchable
        clickEnable={isPressable}
        activeOpacity={0.8}
        onPress={() => onClick?.(start)}
        style={styles.button}
      >
        <Text style={[styles.text, textStyle, { color: isRunning ? countDownColor : initColor }]}>
          {title}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  button: { paddingVertical: 10, paddingLeft: 10 },
  text: { fontSize: 15, lineHeight: 20, fontVariant: ["tabular-nums"] },
});
