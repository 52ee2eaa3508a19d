/*
 * Shows the distributor's total earnings above a row of period tabs, and below them the sums of
 * the chosen period. The screen holds the period and the total, while `LoadedView` holds the sums
 * that it loads for that period. Each answer brings both: the sums go to `Sums`, and `take` lifts
 * the total up to `Head`. The period is also the key of `LoadedView`, so a new choice mounts a
 * fresh one instead of leaving the old sums under the new tab.
 */
import { type ReactNode, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import type { DistributeIncomeBean } from "../../../school/distribute/distributeBeans";
import { DistributeDateTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { SloganView } from "../../../ui/page/SloganView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { type LoadedHandle, LoadedView } from "../../../ui/states/LoadedView";
import { HelpBubble } from "../HelpBubble";
import { Sum } from "../Sum";

/** What the distributor has earned: ever, and in a period. */
export default function DistributeIncomeScreen() {
  const [period, setPeriod] = useState<DistributeDateTypeEnum>(DistributeDateTypeEnum.TODAY);
  // Kept outside `LoadedView`, so the total stays in view while another period loads. It is
  // undefined until the first answer, which is not the same as having earned 0.
  const [income, setIncome] = useState<number>();
  const sums = useRef<LoadedHandle>(null);
  // Setting the same period again would change neither state nor key, so nothing would load; a
  // second tap therefore asks the handle to renew. From 今日, a tap on 昨日 sets YESTERDAY and
  // remounts the view, and another tap on 昨日 renews it. The handle may be null, in which case the
  // tap does nothing.
  const choose = (value: DistributeDateTypeEnum) =>
    value === period ? sums.current?.renew() : setPeriod(value);
  return (
    <TitledPage>
      <ScrollView
        style={globalStyles.flex}
        contentContainerStyle={styles.page}
        showsVerticalScrollIndicator={false}
      >
        <Head income={income} period={period} onChoose={choose} />
        <LoadedView
          key={period}
          ref={sums}
          load={() => DistributeApi.getIncomeData(period)}
          take={(data) => setIncome(data.income)}
          outline={Sums}
        >
          {(data) => <Sums data={data} />}
        </LoadedView>
      </ScrollView>
      <SloganView needShowSchool />
    </TitledPage>
  );
}

/**
 * The tabs appear in this order. `value` serves as React key, as mark of the chosen tab and as
 * argument of the request, so it has to be unique here.
 */
const periods = [
  { title: "今日", value: DistributeDateTypeEnum.TODAY },
  { title: "昨日", value: DistributeDateTypeEnum.YESTERDAY },
  { title: "本月", value: DistributeDateTypeEnum.MONTH },
  { title: "上月", value: DistributeDateTypeEnum.LAST_MONTH },
];

interface HeadProps {
  /** Ever earned. */
  income: number | undefined;
  period: DistributeDateTypeEnum;
  /**
   * Called for the chosen tab too, as the screen takes that tap for a renewal.
   */
  onChoose: (period: DistributeDateTypeEnum) => unknown;
}

/**
 * Draws the tabs but keeps no state: the tap goes up through `onChoose`, and the new `period`
 * comes back as a prop. The background picture stands first so that the later siblings are painted
 * over it.
 */
const Head = ({ income, period, onChoose }: HeadProps) => (
  <View style={styles.head}>
    <Image picture="module_distribute_bg_income" style={StyleSheet.absoluteFill} />
    <HelpBubble text="收益包含待结算佣金，订单包含已完成、已关闭、待支付及已支付的订单" />
    <View style={styles.ever}>
      <Text style={styles.everText}>通过平台我已累计赚了</Text>
      <Sum price={income} fontSize={36} color="#fff" />
    </View>
    <View style={[column, styles.periods]} role="tablist">
      {periods.map(({ title, value }) => (
        <Touchable
          key={value}
          role="tab"
          aria-selected={value === period}
          style={styles.period}
          onPress={() => onChoose(value)}
        >
          <Text style={[styles.periodText, value === period && styles.chosen]}>{title}</Text>
        </Touchable>
      ))}
    </View>
  </View>
);

/**
 * Serves both as the loaded content and as the outline during loading. Without `data` each sum is
 * passed on as undefined and `aria-busy` is set, so the layout keeps its shape when the figures
 * arrive.
 */
const Sums = ({ data }: { data?: DistributeIncomeBean }) => (
  <View style={[column, styles.body]} aria-busy={!data}>
    <View style={[styles.card, styles.all]}>
      <Text style={styles.title}>收益：</Text>
      <Sum price={data?.current_income} />
    </View>
    <Kind
      title="我的分销订单"
      name="分销佣金"
      commission={data?.self_commission}
      count={data?.self_count}
    />
    <Kind
      title="我的邀请订单"
      name="邀请佣金"
      commission={data?.subordinate_commission}
      count={data?.subordinate_count}
    />
  </View>
);

interface KindProps {
  title: string;
  /** What the commission is called. */
  name: string;
  /**
   * Undefined while the period loads, as is `count`; a 0 is a real answer.
   */
  commission: number | undefined;
  count: number | undefined;
}

/**
 * The count is compared with undefined rather than tested for truth, so that 0 gives "0笔" and only
 * an absent count gives the dash.
 */
const Kind = ({ title, name, commission, count }: KindProps) => (
  <View style={styles.card}>
    <Text style={styles.title} role="heading">
      {title}
    </Text>
    <View style={styles.halves}>
      <Half label={name}>
        <Sum price={commission} />
      </Half>
      <View style={styles.divider} />
      <Half label="订单数">
        <Text style={styles.figure}>{count === undefined ? "–" : `${count}笔`}</Text>
      </Half>
    </View>
  </View>
);

/**
 * The figure sits in a box of fixed height, which keeps the two labels level although one half
 * holds a `Sum` and the other a plain text.
 */
const Half = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.half}>
    <View style={styles.sum}>{children}</View>
    <Text style={styles.label}>{label}</Text>
  </View>
);

/**
 * Declared below the components that read it, which works because they read it only when rendered,
 * after the module has run. `ever` takes the height that its siblings leave of the head's 200, and
 * `chosen` has to follow `periodText` in the style array for its size of 17 to win over 14.
 */
const styles = ScaledStyleSheet.create({
  page: { flexGrow: 1 },
  head: { height: 200 },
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
  half: { flex: 1, alignItems: "center" },
  sum: { ...globalStyles.center, height: 32 },
  divider: { width: 1, height: 36, backgroundColor: globalColors.splitLine },
  figure: { fontSize: 20, fontWeight: "bold", color: globalColors.titleColor },
  label: { fontSize: 13, lineHeight: 20, color: globalColors.quietColor },
});
