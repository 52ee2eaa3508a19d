/*
 * Draws a fixed +86 and a thin upright line after it. It is display only: the prefix is not added
 * to the number that is typed beside it.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";

/** The country prefix before a mobile number. */
export const MobileArea = () => (
  <View style={globalStyles.rowItemCenter}>
    <Text style={styles.prefix}>+86</Text>
    <View style={styles.line} />
  </View>
);

const styles = ScaledStyleSheet.create({
  prefix: { fontSize: 15, lineHeight: 20, color: globalColors.titleColor },
  line: { width: 1, height: 13, marginLeft: 11, marginRight: 9, backgroundColor: "#ccc" },
});
