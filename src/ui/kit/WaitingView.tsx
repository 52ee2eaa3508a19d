import { StyleSheet, View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Spinner } from "./Spinner";
import { Text } from "./Text";

/** Covers what is shown while the learner waits for the school, and keeps touches from it. */
export const WaitingView = ({ label = "数据正在加载中..." }: { label?: string }) => (
  <View style={[StyleSheet.absoluteFill, globalStyles.center]} collapsable={false} aria-busy>
    <View style={styles.box}>
      <Spinner size="large" color="#fff" />
      <Text style={styles.text}>{label}</Text>
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  // Dark as a toast, so that it stands out from any page.
  box: { padding: 18, borderRadius: 8, backgroundColor: "rgba(40,40,40,0.88)" },
  text: { marginTop: 12, textAlign: "center", fontSize: 14, color: "#fff" },
});
