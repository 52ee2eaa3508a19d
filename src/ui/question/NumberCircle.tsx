/*
 * Draws a number in a circle with a single `Text`, filled and white-lettered when a colour is
 * given and merely outlined otherwise.
 */
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";

interface Props {
  children: number;
  /** Without one the question is open. */
  colour?: string;
}

/** A question's number on an answer card. */
export const NumberCircle = ({ children, colour }: Props) => (
  <Text
    style={[
      styles.circle,
      colour ? { color: "#fff", backgroundColor: colour, borderColor: colour } : null,
    ]}
  >
    {children}
  </Text>
);

/**
 * The radius is half of this, 18. The line height is 34, what two borders of 1 leave of 36, and
 * that centres the number vertically.
 */
const SIZE = 36;

const styles = ScaledStyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 1,
    borderColor: "#CCC",
    fontSize: 14,
    lineHeight: SIZE - 2,
    textAlign: "center",
    color: globalColors.contentColor,
    overflow: "hidden",
  },
});
