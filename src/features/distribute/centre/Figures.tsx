/*
 * Draws the figures of the distribution centre in two blocks, a card with sums of money and a row
 * of tiles with counts. Both read the same `center`, which is undefined until it has loaded; until
 * then each figure is a dash, while the labels and the ways to other screens already work. Money
 * goes through `Sum`, which turns undefined into the dash itself, whereas `Count` does so for
 * plain numbers.
 */
import { View } from "react-native";
import type { PictureKey } from "../../../core/pictures/images";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { DistributeCenterBean } from "../../../school/distribute/distributeBeans";
import { DistributeOrderTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { Sum } from "../Sum";

interface Props {
  /** None until it has come. */
  center: DistributeCenterBean | undefined;
}

/**
 * One long sum shrinks all four, so that they stay alike. The limit is in fen: 999,999 is still
 * set in 18, while 1,000,000, which is 10,000.00 yuan, sets the whole row in 14. A price that
 * hasn't come counts as 0 here and so never shrinks the row.
 */
export function IncomeView({ center }: Props) {
  // The label is also the key of its cell below, so no two labels may be the same.
  const sums: [icon: PictureKey, price: number | undefined, label: string][] = [
    ["module_distribute_ic_total_cumulative", center?.all_distribute_amount, "累计分销商品"],
    ["module_distribute_ic_total_income", center?.income, "累计收益"],
    ["module_distribute_ic_yesterday_income", center?.yesterday_income, "昨日收益"],
    ["module_distribute_ic_seven_income", center?.seven_days_ago_income, "最近七日收益"],
  ];
  // Four sums share the width of a phone, where long ones need a smaller type.
  const isLong = sums.some(([, price = 0]) => price >= 10_000_00);
  return (
    <View style={styles.card}>
      <Touchable style={styles.head} onPress={() => routeTo("distributeIncome")}>
        <Image picture="module_distribute_ic_income" style={styles.headIcon} />
        <Text style={styles.title}>我的收益</Text>
        <Image picture="module_distribute_ic_right_arrow1" style={styles.arrow} />
      </Touchable>
      <View style={styles.row}>
        {sums.map(([icon, price, label]) => (
          <View key={label} style={styles.cell}>
            <Image picture={icon} style={styles.icon} />
            <View style={styles.sum}>
              <Sum price={price} fontSize={isLong ? 14 : 18} />
            </View>
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Two of the tiles open the same screen, `distributeOrder`. Only the type that goes along tells
 * the invited orders from the distributor's own list, which is opened without one.
 */
export const TotalView = ({ center }: Props) => (
  <View style={[styles.row, styles.tiles]}>
    <Count
      icon="module_distribute_ic_total_order"
      count={center?.self_count}
      label="分销订单"
      onPress={() => routeTo("distributeOrder")}
    />
    <Count
      icon="module_distribute_ic_total_customer"
      count={center?.customers_count}
      label="累计客户"
      onPress={() => routeTo("distributeCustom")}
    />
    <Count
      icon="module_distribute_ic_total_invite_order"
      count={center?.subordinate_count}
      label="邀请订单"
      onPress={() => routeTo("distributeOrder", { type: DistributeOrderTypeEnum.INVITE })}
    />
    <Count
      icon="module_distribute_ic_total_invite"
      count={center?.members_count}
      label="累计邀请"
      onPress={() => routeTo("distributeInviteStatis")}
    />
  </View>
);

interface CountProps {
  icon: PictureKey;
  count: number | undefined;
  label: string;
  onPress: () => void;
}

/**
 * `??` lets a count of 0 stand as 0; `||` would turn it into the dash of a count that hasn't come.
 */
const Count = ({ icon, count, label, onPress }: CountProps) => (
  <Touchable style={[styles.cell, styles.tile]} onPress={onPress}>
    <Image picture={icon} style={styles.icon} />
    <Text style={styles.count}>{count ?? "–"}</Text>
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

/**
 * The fixed height of `sum` keeps the labels below in place when the type changes, as the row that
 * `Sum` draws is 22.5 high at size 18 but 17.5 at size 14.
 */
const styles = ScaledStyleSheet.create({
  card: { marginTop: 12, paddingBottom: 16, borderRadius: 8, backgroundColor: "#fff" },
  head: { ...globalStyles.rowItemCenter, height: 52, paddingHorizontal: 15 },
  headIcon: { width: 22, height: 22 },
  title: {
    flex: 1,
    marginLeft: 6,
    fontSize: 16,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  arrow: { width: 6, height: 11 },
  row: { flexDirection: "row" },
  cell: { flex: 1, alignItems: "center", gap: 6 },
  icon: { width: 28, height: 28 },
  sum: { ...globalStyles.center, height: 22 },
  label: { fontSize: 12, color: globalColors.contentColor },
  tiles: { gap: 10, marginTop: 12 },
  tile: { paddingVertical: 14, borderRadius: 8, backgroundColor: "#fff" },
  count: { fontSize: 18, lineHeight: 22, fontWeight: "bold", color: globalColors.titleColor },
});
