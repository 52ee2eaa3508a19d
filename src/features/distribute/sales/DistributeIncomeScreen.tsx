import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";
import { image } from "../../../core/pictures/images";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { DistributeDateTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { HeaderView } from "../../../ui/page/HeaderView";
import { SloganView } from "../../../ui/page/SloganView";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { Amount } from "../../../ui/price/Amount";
import { LoadedView } from "../../../ui/states/LoadedView";
import { HelpBubble } from "../HelpBubble";
import { DistributeIncomeStore } from "./DistributeIncomeStore";

/** What the distributor has earned: ever, and in a period. */
export default function DistributeIncomeScreen() {
  const [store] = useState(() => new DistributeIncomeStore());
  return wrapWithSafe(
    <>
      <HeaderView title={itn("distributeIncome")} />
      <View style={globalStyles.flex}>
        <LoadedView load={store.load}>
          {() => (
            <ScrollView showsVerticalScrollIndicator={false}>
              <Head store={store} />
              <Sums store={store} />
            </ScrollView>
          )}
        </LoadedView>
      </View>
      <SloganView needShowSchool />
    </>,
  );
}

interface Props {
  store: DistributeIncomeStore;
}

const periods = [
  { title: "今日", value: DistributeDateTypeEnum.TODAY },
  { title: "昨日", value: DistributeDateTypeEnum.YESTERDAY },
  { title: "本月", value: DistributeDateTypeEnum.MONTH },
  { title: "上月", value: DistributeDateTypeEnum.LAST_MONTH },
];

const Head = observer(function Head({ store }: Props) {
  return (
    <View style={styles.head}>
      <Image
        source={image("module_distribute_bg_income")}
        style={[StyleSheet.absoluteFill, styles.ground]}
        alt=""
      />
      <HelpBubble text="收益包含待结算佣金，订单包含已完成、已关闭、待支付及已支付的订单" />
      <View style={styles.ever}>
        <Text style={styles.everText}>通过平台我已累计赚了</Text>
        <Amount price={store.income} fontSize={36} color="#fff" isEntityPrice />
      </View>
      <View style={[column, styles.periods]} role="tablist">
        {periods.map(({ title, value }) => {
          const isChosen = value === store.period;
          return (
            <Touchable
              key={value}
              role="tab"
              aria-selected={isChosen}
              style={styles.period}
              onPress={() => store.choose(value)}
            >
              <Text style={[styles.periodText, isChosen && styles.chosen]}>{title}</Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
});

const Sums = observer(function Sums({ store: { sums } }: Props) {
  return (
    <View style={[column, styles.body]} aria-busy={!sums}>
      <View style={[styles.card, styles.all]}>
        <Text style={styles.title}>收益：</Text>
        <Sum price={sums?.current_income} />
      </View>
      <Kind
        title="我的分销订单"
        name="分销佣金"
        commission={sums?.self_commission}
        count={sums?.self_count}
      />
      <Kind
        title="我的邀请订单"
        name="邀请佣金"
        commission={sums?.subordinate_commission}
        count={sums?.subordinate_count}
      />
    </View>
  );
});

/** Keeps its place until the sum has come. */
const Sum = ({ price }: { price: number | undefined }) =>
  price === undefined ? (
    <Text style={styles.figure}>–</Text>
  ) : (
    <Amount price={price} fontSize={20} isEntityPrice />
  );

interface KindProps {
  title: string;
  /** Of the commission. */
  name: string;
  commission: number | undefined;
  count: number | undefined;
}

const Kind = ({ title, name, commission, count }: KindProps) => (
  <View style={styles.card}>
    <Text style={styles.title} role="heading">
      {title}
    </Text>
    <View style={styles.halves}>
      <View style={styles.half}>
        <Sum price={commission} />
        <Text style={styles.label}>{name}</Text>
      </View>
      <View style={styles.divider} />
      <View style={styles.half}>
        <Text style={styles.figure}>{count === undefined ? "–" : `${count}笔`}</Text>
        <Text style={styles.label}>订单数</Text>
      </View>
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  head: { height: 200 },
  ground: { width: "100%", height: "100%" },
  ever: { ...globalStyles.center, flex: 1, paddingTop: 16, gap: 6 },
  everText: { fontSize: 14, lineHeight: 20, color: "#fff" },
  periods: { flexDirection: "row" },
  period: { ...globalStyles.center, flex: 1, height: 48 },
  periodText: { fontSize: 14, color: "rgba(255, 255, 255, 0.85)" },
  chosen: { fontSize: 17, fontWeight: "bold", color: "#fff" },
  body: { paddingHorizontal: 15, paddingBottom: 20 },
  card: { marginTop: 12, padding: 15, borderRadius: 8, backgroundColor: "#fff" },
  all: { flexDirection: "row", alignItems: "baseline" },
  title: { fontSize: 15, lineHeight: 24, fontWeight: "bold", color: globalColors.titleColor },
  halves: { ...globalStyles.rowItemCenter, marginTop: 12 },
  half: { flex: 1, alignItems: "center", gap: 4 },
  divider: { width: 1, height: 36, backgroundColor: globalColors.splitLine },
  figure: { fontSize: 20, fontWeight: "bold", color: globalColors.titleColor },
  label: { fontSize: 13, lineHeight: 20, color: globalColors.quietColor },
});
