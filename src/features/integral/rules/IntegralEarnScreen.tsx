/*
 * Shows a table of the actions that earn points, with how often each counts and what it brings.
 * The head row stands above the list and outside it, while the rows come from
 * IntegralApi.getEvents in a single load, as loading more is switched off. Head and rows use the
 * same column styles, which is what keeps them in line.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { SplitLinePosition } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { type EarningEventBean, IntegralApi } from "../IntegralApi";

/** By `period_type`. */
const PERIODS: Record<string, string> = { "1": "一次", "3": "不限" };

/** What is earned with answers in a live lesson counts in the school's own credits. */
const reward = ({ key, integral }: EarningEventBean) =>
  key === "live_integral" ? `${integral}学分=${integral}积分` : integral;

/** What earns points. */
export default function IntegralEarnScreen() {
  // A `period_type` that PERIODS lacks leaves its cell empty. The reward cell depends on the
  // event's key: with 5 points, `live_integral` reads 5学分=5积分 and any other key just 5.
  return (
    <TitledPage isWhite>
      <View style={[column, styles.row, styles.head]}>
        <Text style={[styles.name, styles.title]}>积分行为</Text>
        <Text style={[styles.period, styles.title]}>奖励周期</Text>
        <Text style={[styles.reward, styles.title]}>奖励积分</Text>
      </View>
      <RefreshListView
        isColumn
        enableLoadMore={false}
        onFetch={IntegralApi.getEvents}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <Text style={styles.name} numberOfLines={1}>
              {item.name}
            </Text>
            <Text style={styles.period}>{PERIODS[item.period_type]}</Text>
            <Text style={[styles.reward, styles.points]}>{reward(item)}</Text>
            <SplitLinePosition style={styles.line} />
          </View>
        )}
      />
    </TitledPage>
  );
}

/**
 * Period and reward have fixed widths and the name takes the rest, so a long name is cut instead
 * of pushing the columns apart. In the head row the later style wins: `title` brings the name from
 * 14 down to 13, and `head` the height from 48 to 40.
 */
const styles = ScaledStyleSheet.create({
  row: { ...globalStyles.rowItemCenter, gap: 10, minHeight: 48, paddingHorizontal: 15 },
  head: { minHeight: 40, backgroundColor: globalColors.backgroundColor },
  title: { fontSize: 13, color: globalColors.quietColor },
  name: { flex: 1, fontSize: 14, color: globalColors.titleColor },
  period: { width: 64, textAlign: "center", fontSize: 14, color: globalColors.contentColor },
  reward: { width: 90, textAlign: "right", fontSize: 14 },
  points: { color: "#D92B1C" },
  line: { left: 15, right: 15 },
});
