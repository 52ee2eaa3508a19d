/*
 * Lists the people a distributor has invited, with the number of orders and the commission that
 * came through each. The list fetches its rows through `DistributeApi.getInviteList`, and a
 * floating button opens the poster page for inviting more.
 */
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { yuan } from "../../../core/text/price";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import type { DistributeInviteItemBean } from "../../../school/distribute/distributeBeans";
import { InviteSourceEnum } from "../../../school/distribute/distributeVocabulary";
import { Avatar } from "../../../ui/kit/Avatar";
import { Image } from "../../../ui/kit/Image";
import { SplitLinePosition } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";

/** The distributors whom the learner has invited, and what each has brought in. */
export default function DistributeInviteStatisScreen() {
  // The list doesn't load further pages, so one fetch must bring all rows. The button comes after
  // it and is positioned absolutely, which puts it above the rows without taking space from them.
  // It passes `source` alone, and the poster page fills in the id and type.
  return (
    <TitledPage>
      <View style={styles.page}>
        <RefreshListView
          enableLoadMore={false}
          onFetch={DistributeApi.getInviteList}
          renderItem={({ item }) => <DistributeInviteItem data={item} />}
        />
        <Touchable
          style={styles.invite}
          label="邀请好友"
          onPress={() =>
            routeTo("distributeInvitePost", { source: InviteSourceEnum.INVITE_FRIEND })
          }
        >
          <Image picture="module_distribute_ic_invite_friend" style={styles.inviteIcon} />
        </Touchable>
      </View>
    </TitledPage>
  );
}

/**
 * The name is cut to one line, while the two facts may wrap, so long numbers make the row higher
 * instead of being lost. The commission goes through `yuan`, and the count is shown as it comes.
 */
const DistributeInviteItem = ({ data }: { data: DistributeInviteItemBean }) => (
  <View style={styles.row}>
    <Avatar url={data.avatar} size={50} />
    <View style={globalStyles.flex}>
      <Text style={styles.name} numberOfLines={1}>
        {data.nickname}
      </Text>
      <View style={styles.facts}>
        <Text style={styles.fact}>邀请订单：{data.subordinate_count}笔</Text>
        <Text style={styles.fact}>邀请佣金：￥{yuan(data.subordinate_commission)}</Text>
      </View>
    </View>
    <SplitLinePosition style={styles.line} />
  </View>
);

/**
 * The separator starts at 77, where the text does: 15 of row padding, 50 of avatar and 12 of gap.
 * A change to one of these has to be made in `line` too.
 */
const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  row: { ...globalStyles.rowItemCenter, gap: 12, paddingVertical: 14, paddingHorizontal: 15 },
  name: globalStyles.cardTitle,
  facts: { flexDirection: "row", flexWrap: "wrap", columnGap: 20, marginTop: 4 },
  fact: { fontSize: 13, lineHeight: 20, color: globalColors.quietColor },
  line: { left: 77, right: 15 },
  invite: { position: "absolute", right: 19, bottom: 108 },
  inviteIcon: { width: 40, height: 40 },
});
