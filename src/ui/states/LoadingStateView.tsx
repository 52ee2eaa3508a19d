import { ActivityIndicator, type StyleProp, View, type ViewStyle } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";

export function LoadingStateView({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[globalStyles.flex, globalStyles.center, style]} aria-busy>
      <ActivityIndicator size="large" color={globalColors.mainColor} />
      <Text style={styles.text}>数据正在加载中...</Text>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  text: { marginTop: 20, fontSize: 15, color: globalColors.mainColor },
});
