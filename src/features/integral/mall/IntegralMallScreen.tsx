/*
 * Puts the learner's head, the way to the search and the mall's tabs on one page. The route's key
 * only chooses the tab to open first; from there on MallTabsView loads and refreshes its lists by
 * itself. The head watches the stores, so signing in or spending points changes it in place.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { Backdrop } from "../../../ui/kit/Backdrop";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { TitledPage } from "../../../ui/page/TitledPage";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { HeadPill, IntegralHeadView } from "../IntegralHeadView";
import { usePoints } from "../usePoints";
import { MallTabsView } from "./MallTabsView";

/** Where points are spent. */
export default function IntegralMallScreen(props: ScreenProps<"integralMall">) {
  // The key comes from the route and may be absent: "2" opens the third tab, while undefined or a
  // word gives NaN and so the first one.
  const { key } = globalRouter.getParams(props);
  useNextScreens("integralGoods", "IntegralCoupon", "exchangeRecord", "integralSearch");
  return (
    <TitledPage isWhite>
      <Backdrop picture="module_integral_storeheader" style={styles.head}>
        <Learner />
      </Backdrop>
      <Touchable style={[column, styles.search]} onPress={() => routeTo("integralSearch")}>
        <View style={styles.box}>
          <Text style={styles.searchText}>搜索</Text>
          <Image picture="module_integral_search" style={styles.icon} />
        </View>
      </Touchable>
      <MallTabsView defaultIndex={Number(key) || 0} />
    </TitledPage>
  );
}

const Learner = observer(function Learner() {
  // Called before the check of the sign-in because hooks must run in the same order each time, and
  // isLogin can change while the page is open.
  const points = usePoints();
  const { accountStore, learner } = globalStore;
  const { userInfo } = learner;
  if (!accountStore.isLogin) {
    return (
      <IntegralHeadView
        img=""
        name="登录后使用积分"
        integral={0}
        rightView={<HeadPill text="去登录" onPress={requireSignIn} />}
      />
    );
  }
  return (
    <IntegralHeadView
      img={userInfo.avatar}
      name={userInfo.nickname}
      integral={points}
      rightView={<HeadPill text="兑换记录" onPress={() => routeTo("exchangeRecord")} />}
    />
  );
});

/** The search box stands half on the head. */
const BOX = 40;

/**
 * With BOX at 40 the head keeps its lowest 20 free and the search moves up by the same 20. The
 * zIndex draws the box over the head, which it would otherwise slip under on some platforms.
 */
const styles = ScaledStyleSheet.create({
  head: { height: 126, paddingBottom: BOX / 2, justifyContent: "center" },
  search: { zIndex: 1, marginTop: -BOX / 2, paddingHorizontal: "6%" },
  box: {
    ...globalStyles.rowItemBetweenCenter,
    height: BOX,
    paddingHorizontal: 18,
    borderRadius: BOX / 2,
    backgroundColor: "#fff",
    boxShadow: "0 2px 10px rgba(0, 0, 0, 0.08)",
  },
  searchText: { fontSize: 14, color: globalColors.quietColor },
  icon: { width: 18, height: 18 },
});
