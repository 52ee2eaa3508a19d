import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";

const OPTIONS = ["38%", "52%", "44%", "30%"] as const;

/** The outline of an answering page, until the first question comes. */
export const QuestionOutline = () => (
  <View style={globalStyles.flex} aria-busy aria-label="数据正在加载中">
    <View style={styles.head} />
    <View style={[styles.question, column]}>
      <View style={[styles.line, styles.title]} />
      <View style={styles.line} />
      <View style={[styles.line, styles.half]} />
      {OPTIONS.map((width) => (
        <View key={width} style={styles.option}>
          <View style={styles.circle} />
          <View style={[styles.line, { width }]} />
        </View>
      ))}
    </View>
    <View style={styles.foot} />
  </View>
);

const styles = ScaledStyleSheet.create({
  head: { height: 50, backgroundColor: "#fff" },
  question: { flex: 1, gap: 14, padding: 15 },
  line: { height: 16, borderRadius: 4, backgroundColor: globalColors.splitLine },
  title: { width: "32%", marginTop: 10, marginBottom: 22 },
  half: { width: "60%" },
  option: { ...globalStyles.rowItemCenter, gap: 12, marginTop: 6 },
  circle: { width: 38, height: 38, borderRadius: 19, backgroundColor: "#fff" },
  foot: { height: 55, backgroundColor: "#fff" },
});
