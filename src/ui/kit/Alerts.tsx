/*
 * Draws each entry of the shared list of alerts as a dimmed layer over the whole screen, with a
 * card that holds a title, a message and buttons. Being an observer, it redraws when the list
 * changes, so an alert closes by leaving the list and not by a state of its own. A press on a
 * button, or Back and Escape where they are allowed, goes through the same function, which takes
 * the entry out and then runs the button's own action.
 */
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { Animated, ScrollView, StyleSheet, View, type ViewInstance } from "react-native";
import { type AlertOverlay, type DialogButton, overlays } from "../../core/dialogs/overlays";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { AboveKeyboard } from "./AboveKeyboard";
import { FirstMoment } from "./FirstMoment";
import { useDialog } from "./layers";
import { Text } from "./Text";
import { Touchable } from "./Touchable";
import { useAppearance } from "./useAppearance";

/** The alerts that are open, the newest on top. */
export const Alerts = observer(function Alerts() {
  // All layers have the same `zIndex`, so their order in the list decides which one covers the
  // others. The key keeps each alert's state with it when another one leaves.
  return overlays.alerts.map((alert) => <Alert key={alert.key} alert={alert} />);
});

function Alert({ alert: { key, title, message, buttons } }: { alert: AlertOverlay }) {
  // Only the card fades in with this; the dimmed layer behind it is there at once.
  const { progress } = useAppearance(true, 150);
  const layer = useRef<ViewInstance>(null);
  const press = ({ onPress }: DialogButton) => {
    // The alert leaves the list before the button's action runs, so an action that opens another
    // alert or throws doesn't leave this one standing.
    overlays.removeAlert(key, true);
    return onPress?.();
  };
  // With exactly one button, `others` is empty and leaving means pressing that button. With none,
  // or with two and more, no way to leave is handed on.
  const [first, ...others] = buttons;
  // What only informs can be left by Back and Escape; a question wants its answer.
  useDialog(layer, first && others.length === 0 ? () => press(first) : undefined);

  // Two buttons share a row in equal parts; from three on they stand below each other, each with a
  // line above it except the first. Their texts serve as keys, so they have to differ within one
  // alert.
  const isColumn = buttons.length > 2;
  return (
    <View
      ref={layer}
      style={[StyleSheet.absoluteFill, styles.layer]}
      role="alertdialog"
      aria-modal
      accessibilityViewIsModal
      aria-label={title || (typeof message === "string" ? message : undefined)}
    >
      <AboveKeyboard>
        <View style={styles.middle}>
          <Animated.View style={[styles.card, { opacity: progress }]}>
            <ScrollView style={styles.content} bounces={false}>
              {title ? <Text style={styles.title}>{title}</Text> : null}
              {typeof message === "string" ? (
                <Text style={styles.message}>{message}</Text>
              ) : (
                message
              )}
            </ScrollView>
            <View style={isColumn ? styles.column : styles.row}>
              {buttons.map((button, index) => (
                <Touchable
                  key={button.text}
                  style={[
                    styles.button,
                    !isColumn && styles.share,
                    index > 0 && (isColumn ? styles.above : styles.beside),
                  ]}
                  onPress={() => press(button)}
                >
                  <Text style={[styles.label, button.style]}>{button.text}</Text>
                </Touchable>
              ))}
            </View>
          </Animated.View>
        </View>
      </AboveKeyboard>
      <FirstMoment />
    </View>
  );
}

const line = { borderColor: globalColors.splitLine };

/**
 * The card grows with its content up to 80% of the height that is left above the keyboard. From
 * there on the title and message scroll, while the buttons keep their height and stay in sight.
 */
const styles = ScaledStyleSheet.create({
  layer: { zIndex: 1001, backgroundColor: "rgba(0,0,0,0.5)" },
  middle: { ...globalStyles.center, flex: 1 },
  card: {
    width: 290,
    maxWidth: "90%",
    maxHeight: "80%",
    borderRadius: 12,
    backgroundColor: "#fff",
    overflow: "hidden",
  },
  content: { flexGrow: 0 },
  title: {
    marginTop: 22,
    marginHorizontal: 20,
    fontSize: 17,
    fontWeight: "600",
    textAlign: "center",
    color: globalColors.titleColor,
  },
  message: {
    marginVertical: 20,
    marginHorizontal: 20,
    fontSize: 15,
    lineHeight: 22,
    textAlign: "center",
    color: globalColors.contentColor,
  },
  row: { flexDirection: "row", borderTopWidth: 1, ...line },
  column: { borderTopWidth: 1, ...line },
  button: { height: 48, justifyContent: "center", alignItems: "center" },
  share: { flex: 1 },
  beside: { borderLeftWidth: 1, ...line },
  above: { borderTopWidth: 1, ...line },
  label: { fontSize: 16, color: globalColors.mainColor },
});
