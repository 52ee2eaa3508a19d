/*
 * Draws a pressable row with a file's name in the link colour and, if given, an icon before it.
 * `textStyle` comes after the row's own text style and so overrides it.
 */
import type { StyleProp, TextStyle } from "react-native";
import type { PictureKey } from "../../core/pictures/images";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "./Image";
import { Text } from "./Text";
import { Touchable } from "./Touchable";

interface Props {
  icon?: PictureKey;
  name: string;
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  onPress: () => void;
}

/** A file that can be opened. It takes no presses beside it, since others stand right above and below. */
export const FileLink = ({ icon, name, textStyle, numberOfLines = 1, onPress }: Props) => (
  <Touchable style={styles.row} hitSlop={0} onPress={onPress}>
    {icon ? <Image picture={icon} style={styles.icon} /> : null}
    <Text style={[styles.name, textStyle]} numberOfLines={numberOfLines}>
      {name}
    </Text>
  </Touchable>
);

/**
 * Both the row and the name may shrink, so a long name is cut at `numberOfLines` and doesn't push
 * out its neighbours. With `hitSlop` at 0, `minHeight` keeps the row high enough to hit.
 */
const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemCenter, flexShrink: 1, minHeight: 32, gap: 8 },
  icon: { width: 20, height: 20 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: globalColors.linkColor },
});
