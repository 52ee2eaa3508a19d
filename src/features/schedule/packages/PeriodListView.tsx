/*
 * Draws one card of lesson hours: the subject, its category and grade, five counts, and for
 * one-to-one hours the named teachers. From here the learner opens the outline of the subject,
 * when it has one. PackageTab supplies the data and the style that joins the card to a contract
 * above.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { PackageItemBean } from "../../../school/schedule/scheduleBeans";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";

interface Props {
  data: PackageItemBean;
  /** The hours are for lessons with one learner. */
  isOtO: boolean;
  /**
   * Comes last in the style array, so it can override the card's margins and corners.
   */
  style?: StyleProp<ViewStyle>;
}

/** The lesson hours of one subject. */
export function PeriodListView({ data, isOtO, style }: Props) {
  // `id` is what the outline route gets as `contracts_id`. The count 可用 is worked out here as
  // total minus used, 10 - 3 = 7; the refund counts are shown beside it but do not enter it.
  const { id, subject_name, periods_num, consume_periods_num } = data;
  // Empty parts are dropped, and with both empty the whole line is left out.
  const about = [data.classify_name, data.grade_name].filter(Boolean).join(" ");
  return (
    <View style={[styles.row, style]}>
      <View style={styles.head}>
        <Text style={styles.subject}>{subject_name}</Text>
        {isOtO && data.is_set_chapters === 1 ? (
          <Button
            size="small"
            type="ghost"
            onPress={() => routeTo("contractOutline", { contracts_id: id })}
          >
            查看大纲
          </Button>
        ) : null}
      </View>
      {about ? <Text style={styles.text}>{about}</Text> : null}
      <View style={styles.counts}>
        <Count name="总课时" value={periods_num} />
        <Count name="已用" value={consume_periods_num} />
        <Count name="已退款" value={data.refund_periods_num} />
        <Count name="退款中" value={data.refund_doing_periods} />
        <Count name="可用" value={periods_num - consume_periods_num} />
      </View>
      {isOtO ? <Text style={styles.text}>指定讲师：{data.teachers || "-"}</Text> : null}
    </View>
  );
}

/**
 * The value is nested within the same Text, so the two read and wrap as one string, such as 可用：7.
 */
const Count = ({ name, value }: { name: string; value: number }) => (
  <Text style={styles.count}>
    {name}：<Text style={styles.value}>{value}</Text>
  </Text>
);

/**
 * At 33.3% width three counts fit in a row, so the five wrap into three and two.
 */
const styles = ScaledStyleSheet.create({
  row: {
    marginHorizontal: 12,
    marginTop: 12,
    padding: 15,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  head: { ...globalStyles.rowItemBetweenCenter, gap: 8, minHeight: 27 },
  subject: { ...globalStyles.cardTitle, flex: 1 },
  text: { marginTop: 6, fontSize: 13, lineHeight: 18, color: globalColors.quietColor },
  counts: { flexDirection: "row", flexWrap: "wrap" },
  count: {
    width: "33.3%",
    marginTop: 8,
    fontSize: 13,
    lineHeight: 18,
    color: globalColors.quietColor,
  },
  value: { color: globalColors.titleColor },
});
