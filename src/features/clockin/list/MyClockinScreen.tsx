import { useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { isIOS } from "../../../core/platform/platform";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { DropdownMenuWrapper } from "../../../ui/filter/DropdownMenuWrapper";
import type { QueryParams } from "../../../ui/filter/filterTabs";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { HeaderView } from "../../../ui/page/HeaderView";
import { SloganView } from "../../../ui/page/SloganView";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import { Amount } from "../../../ui/price/Amount";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import { type LoadedHandle, LoadedView } from "../../../ui/states/LoadedView";
import { ClockinApi } from "../ClockinApi";
import { ClockinItem } from "./ClockinItem";
import { clockinFilter, clockinQuery } from "./clockinFilter";

/** The challenges that the learner takes part in, and what was won in them. */
export default function MyClockinScreen() {
  const [filter] = useState(() => clockinFilter({ withCancelled: true }));
  const query = useRef<QueryParams>({});
  const page = useRef<LoadedHandle>(null);
  return wrapWithBottomSafe(
    <>
      <HeaderView title={itn("clockinMine")} />
      <LoadedView ref={page} load={() => ClockinApi.getMyTakeDetail(query.current)}>
        {({ reward, data }) => (
          <View style={styles.page}>
            {isIOS() ? null : <Reward amount={reward} />}
            <DropdownMenuWrapper
              data={filter}
              onSelectCallBack={(_, chosen) => {
                query.current = clockinQuery(chosen);
                void page.current?.renew();
              }}
            >
              <ScrollView>
                <View style={column}>
                  {data.map((item) => (
                    <ClockinItem key={item.activity_id} item={item} showBottom />
                  ))}
                  {data.length === 0 ? (
                    <EmptyStateView emptyText="暂无打卡" emptyStyle={styles.empty} />
                  ) : null}
                </View>
                <SloganView needShowSchool />
              </ScrollView>
            </DropdownMenuWrapper>
          </View>
        )}
      </LoadedView>
    </>,
  );
}

const Reward = ({ amount }: { amount: number }) => (
  <View style={styles.reward}>
    <View style={styles.sum}>
      <Text style={styles.label}>{itn("clockinTotal")}</Text>
      <Amount price={amount} fontSize={28} />
    </View>
    <Button type="primary" size="middle" onPress={() => globalRouter.push("clockinWithdrawRecord")}>
      {itn("clockinWithdraw")}
    </Button>
  </View>
);

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  reward: {
    ...globalStyles.rowItemBetweenCenter,
    margin: 12,
    padding: 15,
    borderRadius: 12,
    backgroundColor: globalColors.mainColorLight1,
  },
  sum: { gap: 6 },
  label: { fontSize: 14, color: globalColors.contentColor },
  empty: { height: 400 },
});
