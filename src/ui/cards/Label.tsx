import { type StyleProp, View, type ViewStyle } from "react-native";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";

interface Props {
  text: string;
  color?: string;
  fontSize?: number;
  /** Height, colours and corners of the frame. */
  style: StyleProp<ViewStyle>;
}

/** A word in a small frame. It has no line height, which would lift Chinese characters off the middle. */
export const Label = ({ text, color = "#fff", fontSize = 10, style }: Props) => (
  <View style={[styles.frame, style]}>
    <Text style={{ fontSize: adapterSize(fontSize), color }} numberOfLines={1}>
      {text}
    </Text>
  </View>
);

const styles = ScaledStyleSheet.create({
  frame: { justifyContent: "center", alignItems: "center", paddingHorizontal: 6 },
});
