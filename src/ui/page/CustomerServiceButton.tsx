/*
 * Draws a button with a picture above its caption that opens the customer service. One flag
 * switches picture, caption and both their styles together, while the box and the press stay the
 * same.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { CustomerServiceHelper } from "../../school/config/CustomerServiceHelper";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

interface Props {
  /** The larger one of the home page. */
  isHome?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * `open` is handed over as a bare function, not called on the helper, so it must not depend on the
 * `this` of the call.
 */
export const CustomerServiceButton = ({ isHome = false, style }: Props) => (
  <Touchable style={[styles.button, style]} onPress={CustomerServiceHelper.open}>
    <Image
      picture={isHome ? "module_main_home_customer_icon" : "module_common_ic_concat"}
      style={isHome ? styles.homePicture : styles.picture}
    />
    <Text style={isHome ? styles.homeText : styles.text}>{isHome ? "客服/答疑" : "客服"}</Text>
  </Touchable>
);

/**
 * Both variants fill the same box of 65 by 42; only the picture is larger on the home page, and
 * its caption is smaller. That caption is white and needs a darker ground behind it.
 */
const styles = ScaledStyleSheet.create({
  button: { ...globalStyles.center, width: 65, height: 42 },
  picture: { width: 23, height: 23 },
  text: { fontSize: 12, color: globalColors.quietColor },
  homePicture: { width: 31, height: 24 },
  homeText: { fontSize: 10, color: "#fff" },
});
