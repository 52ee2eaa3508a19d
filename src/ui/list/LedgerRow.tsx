import { View } from "react-native";
import { formatTime } from "../../core/dates/format";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { SplitLinePosition } from "../kit/SplitLine";
import { Text } from "../kit/Text";

interface Props {
  title: string;
  /** Unix seconds. */
  time: number;
  /** With its sign and its unit. */
  change: string;
  /** Draws the change in the main colour. */
  isBright: boolean;
  /** What was left afterwards. */
  balance?: string;
}

/** One movement of points or coins. */
export const LedgerRow = ({ title, time, change, isBright, balance }: Props) => (
  <View style={styles.row}>
    <View style={globalStyles.flex}>
      {/* The character "【" is empty on its left: it is moved, so that it begins below the other texts. */}
      <Text style={[styles.title, title.startsWith("【") && styles.bracket]}>{title}</Text>
      <Text style={styles.note}>{formatTime(time)}</Text>
    </View>
    <View>
      <Text style={[styles.change, isBright && styles.bright]}>{change}</Text>
      {balance ? <Text style={[styles.note, styles.end]}>{balance}</Text> : null}
    </View>
    <SplitLinePosition style={styles.line} />
  </View>
);

const styles = ScaledStyleSheet.create({
  row: { flexDirection: "row", gap: 15, paddingVertical: 14, paddingHorizontal: 15 },
  title: { fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  // A browser can move the first line alone.
  bracket: { marginLeft: -5, web: { marginLeft: 0, textIndent: "-5px" } },
  note: { marginTop: 4, fontSize: 12, lineHeight: 18, color: globalColors.quietColor },
  change: {
    textAlign: "right",
    fontSize: 15,
    lineHeight: 22,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  bright: { color: globalColors.mainTextColor },
  end: { textAlign: "right" },
  line: { left: 15, right: 15 },
});
