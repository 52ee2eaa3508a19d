import { Image, View } from "react-native";
import { image, type PictureKey } from "../../../core/pictures/images";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { DistributeCenterBean } from "../../../school/distribute/distributeBeans";
import { DistributeOrderTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { Amount } from "../../../ui/price/Amount";

interface Props {
  center: DistributeCenterBean;
}

export const IncomeView = ({ center }: Props) => (
  <View style={styles.card}>
    <Touchable style={styles.head} onPress={() => routeTo("distributeIncome")}>
      <Image source={image("module_distribute_ic_income")} style={styles.headIcon} alt="" />
      <Text style={styles.title}>我的收益</Text>
      <Image source={image("module_distribute_ic_right_arrow1")} style={styles.arrow} alt="" />
    </Touchable>
    <View style={styles.row}>
      <Sum
        icon="module_distribute_ic_total_cumulative"
        price={center.all_distribute_amount}
        label="累计分销商品"
      />
      <Sum icon="module_distribute_ic_total_income" price={center.income} label="累计收益" />
      <Sum
        icon="module_distribute_ic_yesterday_income"
        price={center.yesterday_income}
        label="昨日收益"
      />
      <Sum
        icon="module_distribute_ic_seven_income"
        price={center.seven_days_ago_income}
        label="最近七日收益"
      />
    </View>
  </View>
);

interface FigureProps {
  icon: PictureKey;
  label: string;
}

/** From a hundred thousand yuan on an amount needs smaller figures. */
const LONG = 10_000_000;

const Sum = ({ icon, price, label }: FigureProps & { price: number }) => (
  <View style={styles.cell}>
    <Image source={image(icon)} style={styles.icon} alt="" />
    <Amount price={price} fontSize={price < LONG ? 18 : 14} isEntityPrice />
    <Text style={styles.label}>{label}</Text>
  </View>
);

export const TotalView = ({ center }: Props) => (
  <View style={[styles.row, styles.tiles]}>
    <Count
      icon="module_distribute_ic_total_order"
      count={center.self_count}
      label="分销订单"
      onPress={() => routeTo("distributeOrder")}
    />
    <Count
      icon="module_distribute_ic_total_customer"
      count={center.customers_count}
      label="累计客户"
      onPress={() => routeTo("distributeCustom")}
    />
    <Count
      icon="module_distribute_ic_total_invite_order"
      count={center.subordinate_count}
      label="邀请订单"
      onPress={() => routeTo("distributeOrder", { type: DistributeOrderTypeEnum.INVITE })}
    />
    <Count
      icon="module_distribute_ic_total_invite"
      count={center.members_count}
      label="累计邀请"
      onPress={() => routeTo("distributeInviteStatis")}
    />
  </View>
);

const Count = ({
  icon,
  count,
  label,
  onPress,
}: FigureProps & { count: number; onPress: () => void }) => (
  <Touchable style={[styles.cell, styles.tile]} onPress={onPress}>
    <Image source={image(icon)} style={styles.icon} alt="" />
    <Text style={styles.count}>{count}</Text>
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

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
  label: { fontSize: 12, color: globalColors.contentColor },
  tiles: { gap: 10, marginTop: 12 },
  tile: { paddingVertical: 14, borderRadius: 8, backgroundColor: "#fff" },
  count: { fontSize: 18, lineHeight: 22, fontWeight: "bold", color: globalColors.titleColor },
});
