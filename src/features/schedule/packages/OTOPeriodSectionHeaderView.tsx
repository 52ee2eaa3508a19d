/*
 * Draws the card of one contract: the shared number block, then lines for category, grade, signing
 * date and state. PackageTab shows it as a section header and passes a style that squares the
 * bottom corners when subjects follow.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { formatInBeijing } from "../../../core/dates/format";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { PackageContractBean } from "../../../school/schedule/scheduleBeans";
import { Text } from "../../../ui/kit/Text";
import { OTOContractBaseView } from "./OTOContractBaseView";

/**
 * Serves both as a key of the table and in the colour check, so the text 使用中 and its green colour
 * stay tied to the same number.
 */
const IN_USE = 2;
/**
 * A status outside the table, such as 3, reads 已结束.
 */
const STATES: Record<number, string> = { 1: "未执行", [IN_USE]: "使用中" };

interface Props {
  data: PackageContractBean;
  style?: StyleProp<ViewStyle>;
}

/** A contract, above the subjects that it is about. */
export function OTOPeriodSectionHeaderView({ data, style }: Props) {
  // An empty category or grade removes its line, while the date line stays and is left blank
  // without a `sign_time`, which then never reaches the formatter.
  const { classify_name, grade_name, sign_time, status } = data;
  return (
    <View style={[styles.card, style]}>
      <OTOContractBaseView data={data} />
      {classify_name ? <Text style={styles.line}>教学分类： {classify_name}</Text> : null}
      {grade_name ? <Text style={styles.line}>年级： {grade_name}</Text> : null}
      <Text style={styles.line}>
        签约时间： {sign_time ? formatInBeijing(sign_time, "yyyy/MM/dd") : ""}
      </Text>
      <Text style={styles.line}>
        状态：{" "}
        <Text style={status === IN_USE ? styles.inUse : styles.state}>
          {STATES[status] ?? "已结束"}
        </Text>
      </Text>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginTop: 12,
    padding: 15,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  line: { marginTop: 8, fontSize: 13, lineHeight: 18, color: globalColors.quietColor },
  state: { color: globalColors.mainColor },
  inUse: { color: "#1E8A3C" },
});
