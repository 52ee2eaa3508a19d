/*
 * Builds the header of the home page from its background, download strip, search line and tabs,
 * and exchanges data with the position store. The header reports its height there, and gets back
 * its look, its opacity and the section in view. A pressed tab goes to the store as well.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { getStatusBarHeight } from "../../../core/platform/platform";
import { column } from "../../../core/style/column";
import { LightStatusBar } from "../../../ui/page/LightStatusBar";
import { PositionHeader } from "../../../ui/page/PositionHeader";
import { DownloadStrip } from "./DownloadStrip";
import { HomeHeadPositionTabs } from "./HomeHeadPositionTabs";
import type { HomePositionStore } from "./HomePositionStore";
import { HomeSearchBarView } from "./HomeSearchBarView";
import type { IndexHomeStore } from "./IndexHomeStore";

interface Props {
  home: IndexHomeStore;
  position: HomePositionStore;
}

/** Stays at the top, transparent over the banner and white over the rest of the page. */
export const HomeHeader = observer(function HomeHeader({ home, position }: Props) {
  // Without a banner there is only white behind the header, so it is light at any offset. Reading
  // the computed isHeadLight redraws this component when the middle is crossed, not at each scroll
  // event.
  const isLight = !home.isShowBanner || position.isHeadLight;
  return (
    <PositionHeader
      onLayout={({ nativeEvent }) => {
        // Reported again whenever the height changes, as when the download strip appears. The
        // campus filter opens at this height.
        position.headHeight = nativeEvent.layout.height;
      }}
    >
      {isLight ? null : <LightStatusBar />}
      <Background home={home} position={position} />
      <DownloadStrip />
      <View style={[column, { paddingTop: getStatusBarHeight() }]}>
        <HomeSearchBarView countDownData={home.countDownData} {...{ position, isLight }} />
        <HomeHeadPositionTabs
          tabs={home.tabs}
          id={position.tabIndexId}
          onTabPress={position.tabPress}
          isLight={isLight}
        />
      </View>
    </PositionHeader>
  );
});

/** The only view that is drawn anew at each step of a scroll. */
const Background = observer(function Background({ home, position }: Props) {
  // Read here because the observer that reads headOpacity is redrawn with it. From an offset of
  // 120 on the value stays 1 and the redrawing ends.
  const opacity = home.isShowBanner ? position.headOpacity : 1;
  return <View style={[StyleSheet.absoluteFill, { backgroundColor: "#fff", opacity }]} />;
});
