import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { Keyboard, type KeyboardEvent, StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { isIOS } from "../../core/platform/platform";

interface Props {
  children: ReactNode;
  /** `box-none` leaves the taps beside a dialog to its mask. */
  pointerEvents?: "box-none";
  /** False from when it begins to close. */
  isOpen?: boolean;
}

/** Stands for the keyboard's upper edge while there is none. */
const NONE = Number.POSITIVE_INFINITY;

/** The pages and the dialogs above them. The last one has the field that is written in. */
const layers: object[] = [];

/**
 * Around a page, and around what a dialog shows: it ends where the soft keyboard begins, for which an iPhone never
 * shrinks the window, and Android no longer does. A tap beside all controls lowers the keyboard.
 */
export function AboveKeyboard({ children, pointerEvents, isOpen = true }: Props) {
  const [end, setEnd] = useState(0);
  const [keyboard, setKeyboard] = useState(NONE);
  const covered = Math.max(end - keyboard, 0);

  const layer = useRef({}).current;
  useEffect(() => {
    if (!isOpen) return;
    layers.push(layer);
    return () => void layers.splice(layers.indexOf(layer), 1);
  }, [isOpen, layer]);

  const follow = useEffectEvent((event: KeyboardEvent, top: number) => {
    if (layers.at(-1) !== layer && keyboard === NONE) return;
    if (Math.max(end - top, 0) !== covered) Keyboard.scheduleLayoutAnimation(event);
    setKeyboard(top);
  });
  useEffect(() => {
    // Android tells of its keyboard only once it is there.
    const [shown, hidden] = isIOS()
      ? (["keyboardWillShow", "keyboardWillHide"] as const)
      : (["keyboardDidShow", "keyboardDidHide"] as const);
    const subscriptions = [
      Keyboard.addListener(shown, (event) => follow(event, event.endCoordinates.screenY || NONE)),
      Keyboard.addListener(hidden, (event) => follow(event, NONE)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  const insets = useSafeAreaInsets();
  return (
    <View
      style={styles.fill}
      pointerEvents={pointerEvents}
      onLayout={({ nativeEvent: { layout } }) => setEnd(layout.y + layout.height)}
      // Only while the keyboard is up: on an iPhone it keeps lists and calendars from a finger beside all controls.
      onStartShouldSetResponder={keyboard === NONE ? undefined : () => true}
      onResponderRelease={Keyboard.dismiss}
    >
      {/* The keyboard covers the inset at the bottom, too. */}
      <SafeAreaInsetsContext value={covered ? { ...insets, bottom: 0 } : insets}>
        <View style={styles.fill} pointerEvents={pointerEvents}>
          {children}
        </View>
      </SafeAreaInsetsContext>
      <View style={{ height: covered }} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
