import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Touchable } from "../kit/Touchable";

interface Props {
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Makes a card with buttons a button itself. It lies behind them, since one can't hold others, and takes the presses
 * that the rest of the card lets through.
 */
export const CardGround = ({ style, ...props }: Props) => (
  <Touchable {...props} style={[StyleSheet.absoluteFill, styles.ground, style]} />
);

const styles = ScaledStyleSheet.create({ ground: { borderRadius: 8, backgroundColor: "#fff" } });
