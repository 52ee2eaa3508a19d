/*
 * Fills its parent with a centred spinner and a loading text. Other views use it as their default
 * placeholder and draw it without properties, so `style` has to stay optional.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Spinner } from "../kit/Spinner";
import { Text } from "../kit/Text";

export function LoadingStateView({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[globalStyles.flex, globalStyles.center, style]} aria-busy>
      <Spinner size="large" />
      <Text style={styles.text}>数据正在加载中...</Text>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  text: { marginTop: 20, fontSize: 15, color: globalColors.mainColor },
});
