import { globalColors } from "../../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Text } from "../../kit/Text";

interface Props {
  children: number;
  /** Without one the question is open. */
  colour?: string;
  size?: number;
}

/** A question's number on an answer card. */
export const NumberCircle = ({ children, colour, size = 36 }: Props) => (
  <Text
    style={[
      styles.circle,
      circle(adapterSize(size)),
      colour ? { color: "#fff", backgroundColor: colour, borderColor: colour } : null,
    ]}
  >
    {children}
  </Text>
);

const circle = (size: number) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  lineHeight: size - 2,
});

const styles = ScaledStyleSheet.create({
  circle: {
    borderWidth: 1,
    borderColor: "#CCC",
    fontSize: 14,
    textAlign: "center",
    color: globalColors.contentColor,
    overflow: "hidden",
  },
});
