import { StyleSheet, View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Touchable } from "../kit/Touchable";

interface Props {
  label: string;
  onPress: () => void;
}

/**
 * Makes a card with buttons a button itself. It lies behind them, since one can't hold others, and takes the presses
 * that the rest of the card lets through.
 */
export const CardGround = (props: Props) => (
  <>
    <View style={styles.shade} />
    <Touchable {...props} style={[StyleSheet.absoluteFill, styles.ground]} />
  </>
);

const styles = ScaledStyleSheet.create({
  // Seen through the card while it is pressed, also on a white page. Smaller than the card, so that no edge shows.
  shade: {
    position: "absolute",
    inset: 1,
    borderRadius: 8,
    backgroundColor: "#d8d8d8",
  },
  ground: { borderRadius: 8, backgroundColor: "#fff" },
});
