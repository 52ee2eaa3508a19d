/*
 * Loads the figures of the centre and the user together and hands them to one layout,
 * `DistributeCenter`. The same component is the outline while loading, so it is drawn first
 * without any data and its parts have to cope with undefined. The status doesn't come from the
 * school here but from the route, and joins the data only once that has loaded.
 */
import { ScrollView, View } from "react-native";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import {
  DistributeWithdrawalSuccess,
  InviteSourceEnum,
} from "../../../school/distribute/distributeVocabulary";
import { Image } from "../../../ui/kit/Image";
import { Touchable } from "../../../ui/kit/Touchable";
import { SloganView } from "../../../ui/page/SloganView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { IncomeView, TotalView } from "./Figures";
import { BalanceView, UserView } from "./Head";

/**
 * Both requests run at the same time. If either fails, `Promise.all` rejects and the whole load
 * fails, so the page never gets one half without the other.
 */
async function load() {
  const [center, user] = await Promise.all([
    DistributeApi.getCenterData(),
    DistributeApi.getUserData(),
  ]);
  return { center, user };
}

/** What a distributor has earned, and the way to everything about it. */
export default function DistributeScreen(props: ScreenProps<"distribute">) {
  // `UserView` compares the status with `===`, so a text from the route has to become a number
  // first. An undefined parameter gives NaN, which equals no status.
  const status = Number(globalRouter.getParamsByKey(props, "status"));
  return (
    <TitledPage>
      <View style={globalStyles.flex}>
        <LoadedView load={load} renewOn={[DistributeWithdrawalSuccess]} outline={DistributeCenter}>
          {(data) => <DistributeCenter {...data} status={status} />}
        </LoadedView>
      </View>
      <SloganView needShowSchool />
    </TitledPage>
  );
}

/**
 * Partial, because the outline has neither `center` nor `user`. The type follows what `load`
 * returns, so a further request there becomes a further optional prop here.
 */
interface Props extends Partial<Awaited<ReturnType<typeof load>>> {
  status?: number;
}

/** Stands there without its figures until they come. */
const DistributeCenter = ({ center, user, status }: Props) => (
  <ScrollView showsVerticalScrollIndicator={false} aria-busy={!center}>
    <UserView user={user} status={status} />
    <View style={[column, styles.body]}>
      <BalanceView center={center} />
      <IncomeView center={center} />
      <TotalView center={center} />
      <ActionView />
    </View>
  </ScrollView>
);

const ActionView = () => (
  <View style={styles.actions}>
    <Touchable
      label="邀请好友，一起赚佣金"
      onPress={() => routeTo("distributeInvitePost", { source: InviteSourceEnum.INVITE_FRIEND })}
    >
      <Image picture="module_distribute_bg_invite" style={styles.action} />
    </Touchable>
    <Touchable label="推广商品，分享得收益" onPress={() => routeTo("distributeGoods")}>
      <Image picture="module_distribute_bg_shop" style={styles.action} />
    </Touchable>
  </View>
);

const styles = ScaledStyleSheet.create({
  body: { paddingHorizontal: 15, paddingBottom: 20 },
  actions: { flexDirection: "row", justifyContent: "center", gap: 15, marginTop: 20 },
  action: { width: 165, height: 106 },
});
