import { ActivityIndicator, StyleSheet, View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";

/** Covers the page while the learner waits for the school. */
export const WaitingView = () => (
  <View style={[StyleSheet.absoluteFill, globalStyles.center]} aria-busy aria-label="正在保存">
    <ActivityIndicator size="large" color={globalColors.mainColor} />
  </View>
);
