/*
 * Puts the membership page together around one VipStore. LoadedView gets the store's load and
 * setVipLevels, then shows the learner above the levels; an outline stands in until then. The
 * footer sits outside LoadedView, so it is there during loading too, and hands its press to the
 * store's openVip.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { column } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { PAY_END_EVENT } from "../../school/pay/payEvents";
import { TitledPage } from "../../ui/page/TitledPage";
import { useNextScreens } from "../../ui/page/useNextScreens";
import { LoadedView } from "../../ui/states/LoadedView";
import { VipBottom } from "./VipBottom";
import { VipFooterButton } from "./VipFooterButton";
import { isPageOff, VipStore } from "./VipStore";
import { VipTop } from "./VipTop";

/** What memberships the school sells, and the learner's own. */
export default observer(function VipScreen() {
  // The initializer runs once per mounted screen, so the choice survives redraws and ends with the
  // screen.
  const [store] = useState(() => new VipStore());
  const { curLevel, curPrice } = store;
  useNextScreens("payConfirm");
  // The footer waits as long as curLevel has no id, which is so until a level is set, and stays so
  // for a school without levels. A finished payment is a reason to renew because load also asks
  // for the learner's membership.
  return (
    <TitledPage isBottomSafe>
      <LoadedView
        // The settings, which may close the page, can come later than the levels. Then it loads again.
        key={String(isPageOff())}
        load={store.load}
        take={store.setVipLevels}
        outline={VipOutline}
        renewOn={[PAY_END_EVENT]}
      >
        {() => (
          <ScrollView style={globalStyles.flex} showsVerticalScrollIndicator={false}>
            <VipTop />
            <VipBottom store={store} />
          </ScrollView>
        )}
      </LoadedView>
      {isPageOff() ? null : (
        <VipFooterButton price={curPrice?.price} isWaiting={!curLevel.id} onPress={store.openVip} />
      )}
    </TitledPage>
  );
});

/** While the levels load, the top of the page shows the learner already. */
const VipOutline = () => (
  <View style={globalStyles.flex} aria-busy aria-label="数据正在加载中">
    <VipTop />
    <View style={[column, styles.sheet]}>
      {[1, 2, 3, 4, 5, 6].map((place) => (
        <View key={place} style={styles.cell}>
          <View style={styles.disc} />
          <View style={styles.line} />
        </View>
      ))}
    </View>
  </View>
);

/**
 * The sheet's negative margin of 16 pulls it over the foot of VipTop, so the band shows behind its
 * rounded corners. Cells of a third each put the six places in two rows.
 */
const styles = ScaledStyleSheet.create({
  sheet: {
    flex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignContent: "flex-start",
    rowGap: 18,
    marginTop: -16,
    paddingTop: 64,
    paddingHorizontal: 12,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: "#fff",
  },
  cell: { width: `${100 / 3}%`, gap: 10, alignItems: "center" },
  disc: { width: 48, height: 48, borderRadius: 24, backgroundColor: globalColors.backgroundColor },
  line: { width: 72, height: 14, borderRadius: 4, backgroundColor: globalColors.backgroundColor },
});
