/*
 * Shows the learner's own challenges under the same kind of filter, and above them the sum won,
 * with the way to withdraw it. One request serves both: `take` puts `reward` into state for the
 * card, and `resultCovertToList` hands `data` to the list. The request takes the filter but no
 * page number. On iOS the card is left out, and with it this screen's button to the withdrawals.
 */
import { useState } from "react";
import { View } from "react-native";
import { isIOS } from "../../../core/platform/platform";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { DropdownMenuWrapper } from "../../../ui/filter/DropdownMenuWrapper";
import type { QueryParams } from "../../../ui/filter/filterTabs";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { useListChoice } from "../../../ui/list/useListChoice";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { Amount } from "../../../ui/price/Amount";
import { WayOn } from "../../../ui/states/WayOn";
import { ClockinApi } from "../ClockinApi";
import { ClockinItem } from "./ClockinItem";
import { clockinFilter, clockinQuery } from "./clockinFilter";

/** The challenges that the learner takes part in, and what was won in all of them. */
export default function MyClockinScreen() {
  // The fourth state gets id 4 in the filter, and `clockinQuery` sends it as status 3.
  const [filter] = useState(() => clockinFilter({ withCancelled: true }));
  // Undefined until the first answer comes, which `Amount` is given as it is. A zero would claim
  // that nothing was won.
  const [reward, setReward] = useState<number>();
  // The choice starts as an empty object, so the first request carries no filter fields at all.
  const { list, choice, choose } = useListChoice<QueryParams>({}, { keepsRows: true });
  useNextScreens("clockinDetail", "clockinWithdrawRecord");

  return (
    <TitledPage title="我的打卡" isWhite>
      {isIOS() ? null : <Reward amount={reward} />}
      <DropdownMenuWrapper
        data={filter}
        onSelectCallBack={(_, chosen) => choose(clockinQuery(chosen))}
      >
        <RefreshListView
          ref={list}
          isOnWhite
          onFetch={() => ClockinApi.getMyTakeDetail(choice.current)}
          take={(mine) => setReward(mine.reward)}
          resultCovertToList={({ data }) => data}
          renderItem={({ item }) => <ClockinItem item={item} showBottom />}
          placeHolderProps={{
            emptyText: "暂无打卡",
            children: <WayOn onPress={() => routeTo("clockin")}>去打卡</WayOn>,
          }}
        />
      </DropdownMenuWrapper>
    </TitledPage>
  );
}

/** What the learner has won in all challenges. Its place is kept until that is known. */
const Reward = ({ amount }: { amount: number | undefined }) => (
  <View style={styles.reward}>
    <View style={styles.sum}>
      <Text style={styles.label}>我的奖金累计</Text>
      <View style={styles.amount}>
        <Amount price={amount} fontSize={28} />
      </View>
    </View>
    <Button type="primary" size="middle" onPress={() => routeTo("clockinWithdrawRecord")}>
      {itn("clockinWithdraw")}
    </Button>
  </View>
);

/**
 * The fixed height of `amount` keeps the card from changing its size when the sum arrives.
 */
const styles = ScaledStyleSheet.create({
  reward: {
    ...globalStyles.rowItemBetweenCenter,
    marginVertical: 12,
    marginHorizontal: 15,
    padding: 15,
    borderRadius: 12,
    backgroundColor: globalColors.mainColorLight1,
  },
  sum: { gap: 6 },
  label: { fontSize: 14, color: globalColors.contentColor },
  amount: { height: 34, justifyContent: "center" },
});
