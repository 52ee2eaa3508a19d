import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { closeModal } from "../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

interface Props {
  title?: string;
  /** In place of closing the dialog of `showModal`. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  headStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** What `showBottomModal` shows: a title with a cross, and below it what the sheet is for. */
export function Sheet({
  title,
  onClose = closeModal,
  style,
  headStyle,
  titleStyle,
  children,
}: Props) {
  return (
    <View style={[styles.sheet, style]}>
      <View style={[styles.head, headStyle]}>
        <Text style={[styles.title, titleStyle]} role="heading">
          {title}
        </Text>
        <Touchable label="关闭" style={styles.close} onPress={() => onClose()}>
          <Image picture="module_common_ic_close" style={styles.cross} />
        </Touchable>
      </View>
      {children}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  sheet: { flexShrink: 1, paddingBottom: 15, backgroundColor: "#fff" },
  head: { ...globalStyles.rowCenter, marginVertical: 15 },
  title: {
    // Ends before the cross.
    maxWidth: "76%",
    fontSize: 15,
    fontWeight: "bold",
    textAlign: "center",
    color: globalColors.titleColor,
  },
  // Larger than the cross, so that a finger meets it.
  close: { position: "absolute", right: 6, padding: 12 },
  cross: { width: 16, height: 16 },
});
