import { View } from "react-native";
import { formatTime } from "../../core/dates/format";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { CurrencyActionType } from "../../school/order/orderVocabulary";
import { SplitLinePosition } from "../../ui/kit/SplitLine";
import { Text } from "../../ui/kit/Text";
import type { RecordListBean } from "./MygoldApi";

const INCOME = 1;

const yuan = (fen: number) => (fen / 100).toFixed(2);

/** A row of the ledger: what for, when, how much, and what was left. */
export function IntegralDetailedView({ data }: { data: RecordListBean }) {
  const { type, shop_name, created_at, change_type, change_price, remaining_sum } = data;
  const isIncome = change_type === INCOME;
  return (
    <View style={styles.row}>
      <View style={globalStyles.flex}>
        <Text style={styles.title}>
          【{CurrencyActionType[type] ?? ""}】{shop_name}
        </Text>
        <Text style={styles.note}>{formatTime(created_at)}</Text>
      </View>
      <View>
        <Text style={[styles.change, isIncome && styles.income]}>
          {isIncome ? "+ " : "- "}
          {yuan(change_price)}
        </Text>
        <Text style={[styles.note, styles.end]}>余额 {yuan(remaining_sum)}</Text>
      </View>
      <SplitLinePosition style={styles.line} />
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  row: { flexDirection: "row", gap: 15, paddingVertical: 14, paddingHorizontal: 15 },
  title: { marginLeft: -5, fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  note: { marginTop: 4, fontSize: 12, lineHeight: 18, color: globalColors.quietColor },
  change: {
    textAlign: "right",
    fontSize: 15,
    lineHeight: 22,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  income: { color: globalColors.mainColor },
  end: { textAlign: "right" },
  line: { left: 15, right: 15 },
});
