/*
 * Lays out the scrolled part of the home page from top to bottom: banner or blank space,
 * entrances, clock-in picture and floors. The home store decides which of the first two appear,
 * and a switch of the settings decides on the third. The position store is only handed on to the
 * rows, which register their sections there.
 */
import { observer } from "mobx-react-lite";
import { useWindowDimensions, View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { Image } from "../../../ui/kit/Image";
import { Touchable } from "../../../ui/kit/Touchable";
import { HomeBanner } from "./HomeBanner";
import { HomeLoadingView } from "./HomeLoadingView";
import type { HomePositionStore } from "./HomePositionStore";
import { HomeRows } from "./HomeRows";
import type { IndexHomeStore } from "./IndexHomeStore";
import { NavEntranceView } from "./NavEntranceView";

interface Props {
  home: IndexHomeStore;
  position: HomePositionStore;
}

/** What scrolls below the header. */
export const HomeContent = observer(function HomeContent({ home, position }: Props) {
  // This return also unmounts HomeRows, so its count of drawn rows begins at zero again after the
  // loading.
  if (home.isLoading) return <HomeLoadingView />;
  // The header lies over this content, so without a banner the blank space keeps the first part
  // from being covered. NavEntranceView is also drawn with an empty list while isNavDue is set.
  return (
    <>
      {home.isShowBanner ? <HomeBanner home={home} /> : <View style={styles.belowHeader} />}
      {home.navData.length > 0 || home.isNavDue ? <NavEntranceView data={home.navData} /> : null}
      {globalStore.configStore.getSwitch("take") ? <ClockInBanner /> : null}
      <HomeRows home={home} position={position} />
      <View style={styles.end} />
    </>
  );
});

function ClockInBanner() {
  // The same limit of 768 at which HomeRows puts two cards side by side. The picture and its
  // aspect ratio depend on it together, since each file has its own shape.
  const isWide = useWindowDimensions().width >= 768;
  return (
    <View style={styles.sheet}>
      <Touchable style={[column, styles.edge]} label="天天打卡" onPress={() => routeTo("clockin")}>
        <Image
          picture={isWide ? "module_clockin_banner_wide" : "module_clockin_banner"}
          style={[styles.clockIn, isWide && styles.wide]}
        />
      </Touchable>
    </View>
  );
}

/**
 * The height of the clock-in picture follows from its width: 351 gives 90, and the wide one is 100
 * high at 804.
 */
const styles = ScaledStyleSheet.create({
  // A browser has no status bar.
  belowHeader: { height: 150, web: { height: 106 }, backgroundColor: "#fff" },
  sheet: { paddingVertical: 16, backgroundColor: "#fff" },
  // The same margin as the floors below.
  edge: { paddingHorizontal: 12 },
  clockIn: {
    width: "100%",
    aspectRatio: 351 / 90,
    borderRadius: 10,
    backgroundColor: globalColors.mainColorLight1,
  },
  wide: { aspectRatio: 804 / 100 },
  end: { height: 10 },
});
