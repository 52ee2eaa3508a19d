/*
 * Loads the learner's rewards and shows the balance, the table of withdrawals and a button that
 * leads to a new one. `Reward` serves twice: without data as the outline during loading, and with
 * data as the content, so the layout stays the same when the answer comes. Everything below it
 * therefore has to cope with undefined values.
 */
import { StyleSheet, View } from "react-native";
import { formatTime } from "../../../core/dates/format";
import { showAlert } from "../../../core/dialogs/dialogs";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { YesOrNoEnum } from "../../../school/common/constants";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { Amount } from "../../../ui/price/Amount";
import { LoadedView } from "../../../ui/states/LoadedView";
import { ClockinApi } from "../ClockinApi";
import { ClockinButton } from "../ClockinButton";
import type { RewardBean, RewardWithdrawalBean } from "../clockinBeans";
import { ClockinRefreshKeys } from "./clockinEvents";

/** What is left of the learner's rewards, and what was withdrawn of them. */
export default function ClockinWithdrawRecordScreen() {
  useNextScreens("clockinWithdraw");
  // The `Account` event is sent not only when an account is saved but also when a withdrawal has
  // settled, whether paid or refused. This is how a new record gets into the table while this page
  // lies behind the withdrawal screen.
  return (
    <TitledPage title={itn("clockinWithdraw")} isBottomSafe>
      <LoadedView
        load={ClockinApi.getWidthdrawRecord}
        renewOn={[ClockinRefreshKeys.Account]}
        outline={Reward}
      >
        {(reward) => (
          <>
            <Reward reward={reward} />
            <ClockinButton title="立即提现" onPress={() => routeTo("clockinWithdraw")} />
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
}

/** What was earned and withdrawn. Until that is known, its place is kept. */
const Reward = ({ reward }: { reward?: RewardBean }) => (
  <SloganWrapper style={styles.page} isNeedSlogan>
    <View style={formColumn} aria-busy={!reward}>
      <Balance amount={reward?.reward_balance} />
      <Withdrawals list={reward?.info} />
    </View>
  </SloganWrapper>
);

/**
 * The formula is only told to the learner: the balance shown is the server's figure, and nothing
 * here computes it. By the rule, 30 yuan earned and 10 withdrawn leave 20.
 */
const showRule = () => showAlert("奖金余额=累计奖金-已提现奖金", "规则");

/**
 * `amount` is undefined until the rewards are loaded. The background picture comes first, so that
 * the texts are drawn above it.
 */
const Balance = ({ amount }: { amount?: number }) => (
  <View style={styles.card}>
    <Image picture="module_clockin_withdraw" style={StyleSheet.absoluteFill} resizeMode="cover" />
    <Text style={styles.white}>待提现奖金</Text>
    <Amount price={amount} color="#fff" fontSize={34} />
    <Touchable style={styles.rule} onPress={showRule}>
      <Image picture="module_clockin_tips" style={styles.icon} />
      <Text style={styles.white}>规则</Text>
    </Touchable>
  </View>
);

/**
 * The labels are looked up once, when the module is loaded. The value type includes undefined
 * because the server may send another number; its cell then stays blank.
 */
const STATES: Record<number, string | undefined> = {
  [YesOrNoEnum.YES]: itn("clockinWithdrawSuccess"),
  [YesOrNoEnum.NO]: itn("clockinWithdrawFail"),
};

/**
 * An undefined list and an empty one differ: while loading only the column heads show, and the
 * notice that there are no records waits for a list of length 0. Prices are in fen, so a
 * `drawal_price` of 1034 stands for 10.34 yuan.
 */
const Withdrawals = ({ list }: { list?: readonly RewardWithdrawalBean[] }) => (
  <View style={styles.table}>
    <View style={styles.row}>
      <Text style={[styles.head, styles.time]}>提现时间</Text>
      <Text style={[styles.head, styles.amount]}>{itn("clockinAmount")}</Text>
      <Text style={[styles.head, styles.state]}>提现状态</Text>
    </View>
    {list?.length === 0 ? <Text style={styles.none}>暂无提现记录</Text> : null}
    {list?.map(({ id, drawal_time, drawal_price, drawal_type }) => (
      <View key={id} style={styles.row}>
        <Text style={[styles.text, styles.time]}>
          {formatTime(drawal_time, "yyyy-MM-dd hh:mm:ss")}
        </Text>
        <View style={styles.amount}>
          <Amount price={drawal_price} fontSize={15} />
        </View>
        <Text style={[styles.text, styles.state]}>{STATES[drawal_type] ?? ""}</Text>
      </View>
    ))}
  </View>
);

/**
 * `time`, `amount` and `state` share a row as 5 to 3 to 2, in the heads as well as in the records,
 * which keeps the columns aligned. Of 300 points left after the gaps they get 150, 90 and 60.
 */
const styles = ScaledStyleSheet.create({
  page: { paddingHorizontal: 15, backgroundColor: globalColors.backgroundColor },
  card: {
    height: 130,
    marginTop: 15,
    padding: 20,
    gap: 8,
    borderRadius: 12,
    overflow: "hidden",
  },
  white: { fontSize: 14, color: "#fff" },
  rule: { ...globalStyles.rowItemCenter, position: "absolute", right: 16, bottom: 14, gap: 4 },
  icon: { width: 16, height: 16 },
  table: {
    marginTop: 12,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 12,
    backgroundColor: "#fff",
  },
  row: { ...globalStyles.rowItemCenter, gap: 8, minHeight: 44 },
  head: { fontSize: 13, color: globalColors.quietColor },
  text: { fontSize: 13, color: globalColors.titleColor },
  none: { marginVertical: 24, textAlign: "center", fontSize: 13, color: globalColors.quietColor },
  time: { flex: 5 },
  amount: { flex: 3 },
  state: { flex: 2, textAlign: "right" },
});
