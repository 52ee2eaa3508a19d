/*
 * Shows the public exams as a paged list, under pictures if the school has any. The list asks the
 * store for its pages, and the store's first page also brings the pictures and vipType. As the
 * screen observes the store, it changes from a plain header to the picture layout when the
 * pictures arrive. The same condition steers the status bar, the header, the back button and the
 * list's overlap, so these have to change together.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { getStatusBarHeight, isPad, isWeb } from "../../../core/platform/platform";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CAMPUS_CHANGED } from "../../../school/campus/CampusStore";
import { ExamDetailRefreshKey } from "../../../school/exam/examVocabulary";
import { globalStore } from "../../../school/globalStore";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import ExamHomeItemView from "../../../ui/cards/ExamHomeItemView";
import { Banner } from "../../../ui/kit/Banner";
import { Image } from "../../../ui/kit/Image";
import { RouteFocus } from "../../../ui/kit/RouteFocus";
import { Touchable } from "../../../ui/kit/Touchable";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { BannerPicture } from "../../../ui/media/BannerPicture";
import { HeaderView } from "../../../ui/page/HeaderView";
import { LightStatusBar } from "../../../ui/page/LightStatusBar";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { HomeExamListStore } from "./HomeExamListStore";

/** The school's public exams. */
export default observer(function HomeExamListScreen(props: ScreenProps<"homeExamList">) {
  const { recommend } = globalRouter.getParams(props);
  // A missing, empty or zero recommend becomes "0", and 3 becomes "3". The initializer runs once
  // per mounted screen, so a later change of the address doesn't reach the store.
  const [store] = useState(() => new HomeExamListStore(String(recommend || "0")));
  // Read here so that a change redraws the screen. The list also gets it as extraData, because the
  // exams themselves don't change with it.
  const { vipType } = store;
  // False until the first page's pictures arrive, so the screen starts with the plain header.
  const hasBanner = store.bannerData.length > 0;
  // A parent navigator means that the screen sits in the tabs, where there is nothing to go back
  // to. The back button over the pictures is therefore left out.
  const isTab = props.navigation.getParent() !== undefined;
  // The last argument is false when there are pictures, which then begin at the top edge. The back
  // button steps below the status bar by its own offset.
  return wrapWithSafe(
    <View style={styles.page}>
      <RouteFocus callback={globalStore.indexStore.comeBack} ignoreFirstFocus={false} />
      {hasBanner ? <LightStatusBar /> : null}
      {hasBanner ? <Banners store={store} /> : <HeaderView />}
      {hasBanner && !isTab && !isWeb() ? (
        <Touchable
          style={[styles.back, { top: getStatusBarHeight() }]}
          onPress={() => globalRouter.goBack()}
          label="返回"
        >
          <Image picture="module_common_ic_back_init" style={styles.arrow} />
        </Touchable>
      ) : null}
      <View style={[styles.list, hasBanner && styles.overBanner]}>
        <RefreshListView
          isOfLearner
          onFetch={store.load}
          extraData={vipType}
          renderItem={({ item }) => (
            <ExamHomeItemView
              data={item}
              vipType={vipType}
              isInList
              isShowDelimiter
              style={styles.card}
            />
          )}
          refreshKeys={[CAMPUS_CHANGED, ExamDetailRefreshKey, PAY_END_EVENT]}
        />
      </View>
    </View>,
    !hasBanner,
  );
});

/**
 * Expects at least one picture, which hasBanner ensures. It reads the window's size through a
 * hook, so the height follows a rotation.
 */
const Banners = observer(function Banners({ store }: { store: HomeExamListStore }) {
  const { bannerData } = store;
  const window = useWindowDimensions();
  // A tablet 1000 high gets 360, and one 600 high gets 220 instead of 216. A phone 375 wide gets
  // 240.
  const height = isPad() ? Math.max(0.36 * window.height, 220) : 0.64 * window.width;
  const pictures = bannerData.map(({ banner_img }) => (
    <BannerPicture key={banner_img} url={banner_img} />
  ));
  // A single picture has nothing to slide to, so it is drawn without the dots and the timer.
  if (pictures.length === 1) return <View style={{ height }}>{pictures}</View>;
  return (
    <Banner
      autoplayInterval={2000}
      infinite
      style={{ height }}
      dotStyle={styles.dot}
      dotActiveStyle={styles.activeDot}
    >
      {pictures}
    </Banner>
  );
});

/**
 * The list is pulled up 22 over the pictures, and its own background and clipping make the rounded
 * corners visible. The dots' bottom margin of 32 keeps them 10 clear of that overlap. The back
 * button's zIndex holds it above the pictures, which are drawn without one.
 */
const styles = {
  ...StyleSheet.create({
    page: { flex: 1, backgroundColor: globalColors.backgroundColor },
    list: { flex: 1 },
  }),
  ...ScaledStyleSheet.create({
    back: {
      ...globalStyles.center,
      position: "absolute",
      left: 0,
      zIndex: 1,
      width: 44,
      height: 44,
    },
    arrow: { width: 25, height: 25 },
    overBanner: {
      marginTop: -22,
      overflow: "hidden",
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      backgroundColor: globalColors.backgroundColor,
    },
    card: { marginHorizontal: 12, marginTop: 12, borderRadius: 8, overflow: "hidden" },
    dot: { width: 5, height: 5, marginBottom: 32, backgroundColor: "rgba(255,255,255,0.5)" },
    activeDot: { width: 18, height: 5, backgroundColor: "#fff" },
  }),
};
