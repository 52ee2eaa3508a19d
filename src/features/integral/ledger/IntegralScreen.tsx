/*
 * Shows the learner's balance on a card and, below it, the ledger split into incomes and expenses.
 * The chosen tab sets side, and side decides which entries the list asks the school for, page by
 * page. The card reads the balance through usePoints on its own, apart from the list.
 * PAY_END_EVENT refreshes the list, so that a purchase made on a screen above shows up on return.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { Image } from "../../../ui/kit/Image";
import { Tabs } from "../../../ui/kit/Tabs";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { LedgerRow } from "../../../ui/list/LedgerRow";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { IntegralApi, type PointsEntryBean } from "../IntegralApi";
import { usePoints } from "../usePoints";

/**
 * Serves both as the first tab's number and as the change_type of an entry that adds points.
 */
const INCOME = 1;

/** The school numbers them in this order, from 1 on. */
const SIDES = [{ title: "积分收入" }, { title: "积分支出" }];

/** The learner's points, and every movement of them. */
export default function IntegralScreen() {
  // Tabs count from 0 and the school from 1, so index 1 becomes side 2, the expenses. As side is
  // also the list's key, a change of tab builds a new list, and rows or page numbers of one side
  // can't leak into the other.
  const [side, setSide] = useState(INCOME);
  useNextScreens("integralMall", "integralEarn");
  return (
    <TitledPage isWhite>
      <BalanceCard />
      <Tabs tabs={SIDES} onChange={(_, index) => setSide(index + 1)} />
      <RefreshListView
        key={side}
        isColumn
        // The rows have no controls, so the list itself takes the focus, to be scrolled by keyboard.
        tabIndex={0}
        enableRefresh={side !== INCOME}
        refreshKeys={PAY_END_EVENT}
        onFetch={(page) => IntegralApi.getPointsRecord(page, side)}
        renderItem={({ item }) => <Entry entry={item} />}
      />
    </TitledPage>
  );
}

/**
 * The amount comes without a sign, which change_type supplies: 20 as an income reads +20积分, while
 * 1980 of another type reads -1980积分.
 */
const Entry = ({ entry }: { entry: PointsEntryBean }) => (
  <LedgerRow
    title={entry.remark}
    time={entry.created_at}
    change={`${entry.change_type === INCOME ? "+" : "-"}${entry.change_price}积分`}
    isBright
  />
);

/**
 * An observer of its own, so a new balance redraws the card without the tabs and the list around
 * it. The picture comes first among the children because later ones are drawn over it.
 */
const BalanceCard = observer(function BalanceCard() {
  const points = usePoints();
  return (
    <View style={[column, styles.place]}>
      <View style={styles.card}>
        <Image
          picture="module_integral_detail"
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        <Touchable style={styles.rules} onPress={() => routeTo("integralRule")}>
          <Text style={styles.small}>积分规则</Text>
        </Touchable>
        <Text style={styles.unit} aria-live="polite">
          <Text style={styles.points}>{points}</Text> 积分
        </Text>
        <View style={styles.buttons}>
          <Touchable style={styles.button} onPress={() => routeTo("integralMall")}>
            <Text style={styles.label}>积分兑换</Text>
          </Touchable>
          <Touchable style={styles.button} onPress={() => routeTo("integralEarn")}>
            <Text style={styles.label}>积分赚取</Text>
          </Touchable>
        </View>
      </View>
    </View>
  );
});

/**
 * The card's hidden overflow cuts the picture and the rules' button to its rounded corners. That
 * is why the button, flush with the top right corner, rounds only its lower left one.
 */
const styles = ScaledStyleSheet.create({
  place: { padding: 15, paddingBottom: 5 },
  card: {
    height: 130,
    overflow: "hidden",
    paddingHorizontal: 20,
    paddingVertical: 18,
    borderRadius: 12,
    justifyContent: "space-between",
  },
  rules: {
    position: "absolute",
    top: 0,
    right: 0,
    paddingVertical: 7,
    paddingHorizontal: 12,
    borderBottomLeftRadius: 12,
    backgroundColor: "rgba(0, 0, 0, 0.16)",
  },
  small: { fontSize: 12, color: "#fff" },
  // As wide as its text: it would cover the rules' button.
  unit: { alignSelf: "flex-start", fontSize: 13, color: "#fff" },
  points: { fontSize: 32, lineHeight: 40, fontWeight: "bold" },
  buttons: { flexDirection: "row", gap: 12 },
  button: {
    ...globalStyles.center,
    height: 30,
    paddingHorizontal: 18,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: "#fff",
  },
  label: { fontSize: 13, color: "#fff" },
});
