/*
 * Lists the coupons of one floor of the home page. There is no request for a single floor here:
 * each load fetches the whole home page, finds the floor by the id and type in the route, and
 * reads its coupons with `listOf`. Since everything comes in one answer, loading more is off.
 */
import { View } from "react-native";
import { listOf } from "../../core/beans";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { CouponBean } from "../../school/coupon/CouponBean";
import { MainApi } from "../../school/main/MainApi";
import HomeCouponItem from "../../ui/coupon/HomeCouponItem";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { TitledPage } from "../../ui/page/TitledPage";

/** All coupons of one floor of the home page. */
export default function HomeCouponListScreen(props: ScreenProps<"homeCouponList">) {
  const { type, recommend } = globalRouter.getParams(props);
  const load = async () => {
    const floors = await MainApi.getAppIndex();
    // Ids are compared as text because the route may hold "7" where the school sends 7, and types
    // as numbers. A missing `type` becomes NaN, which equals nothing, so no floor is found. If
    // several floors match, the last one is taken.
    const floor = floors.findLast(
      ({ channel_info: { id, type: floorType } }) =>
        String(id) === String(recommend) && floorType === Number(type),
    );
    // `floor` is undefined when no floor has matched.
    return listOf(CouponBean, floor);
  };
  return (
    <TitledPage isBottomSafe>
      <View style={styles.page}>
        <RefreshListView
          isOfLearner
          enableLoadMore={false}
          onFetch={load}
          renderItem={({ item }) => (
            <HomeCouponItem data={item} clickUseEnable homeStyle={styles.row} />
          )}
        />
      </View>
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, paddingTop: 12, backgroundColor: "#fff" },
  row: { marginBottom: 12, paddingHorizontal: 15 },
});
