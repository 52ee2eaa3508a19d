/*
 * Shows the advert with its countdown over a plain launch picture and hands every decision about
 * time to LaunchStore. The store asks for the advert when it is made; this screen starts its timer
 * on gaining focus and stops it on losing it. A press on the advert goes to linkToMorePage, while
 * the countdown, a failed advert and the launch event all end in linkToHome. Until an advert
 * arrives only the background picture is drawn.
 */
import { useFocusEffect } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { getStatusBarHeight } from "../../core/platform/platform";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../school/common/constants";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { APP_LAUNCH_ACTION } from "../../ui/page/HeaderView";
import { lazyCard } from "../../ui/page/lazyScreen";
import { wrapWithBottomSafe } from "../../ui/page/wrapWithSafe";
import { type LaunchItemBean, LaunchLinkEnum } from "./LaunchApi";
import { LaunchPicture } from "./LaunchPicture";
import { LaunchStore } from "./LaunchStore";
import { linkToMorePage } from "./linkToMorePage";

/** Only a film needs a web view, which would slow down every other start. */
const LaunchVideoView = lazyCard(() => import("./LaunchVideoView"));

/** What a phone opens with: the school's advert, if it has one. Then the app goes on to home. */
export default observer(function LaunchScreen() {
  // The initialiser runs once per mount. Making the store during each render would send a new
  // request every time.
  const [store] = useState(() => new LaunchStore());
  useEffect(() => {
    // Sent when a page opened from the advert is left, or when a mini program takes over; home
    // then follows without the rest of the countdown.
    const leaving = addEventListener(APP_LAUNCH_ACTION, store.linkToHome);
    const keyboard = setTimeout(Keyboard.dismiss, 50);
    return () => {
      leaving.remove();
      clearTimeout(keyboard);
    };
  }, [store]);
  // Focus returns when a page above is closed, so the countdown goes on from the seconds left. The
  // first run matters too: the store takes an advert only while a timer is set.
  useFocusEffect(
    useCallback(() => {
      store.setUpDownTimer();
      // Handed over as the cleanup itself, so it has to work without being called on the store.
      return store.stopDownTimer;
    }, [store]),
  );

  // Read during render so that the observer draws again at each tick. The label rounds: 2.5
  // seconds read 3, then 2, then 1.
  const { launchItem, remainTime } = store;
  return wrapWithBottomSafe(
    <View style={styles.page} testID="launch">
      <Image
        picture="module_launch_SvlLaunch"
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
      />
      {launchItem ? (
        <>
          <Advert data={launchItem} store={store} />
          <Touchable
            style={[styles.skip, { top: getStatusBarHeight() + 10 }]}
            onPress={launchItem.is_allow === YesOrNoEnum.YES ? store.linkToHome : undefined}
          >
            <Text style={styles.skipText}>{Math.round(remainTime)}秒跳过</Text>
          </Touchable>
        </>
      ) : null}
    </View>,
    { isBottomSafe: false },
    false,
  );
});

/**
 * Picks the view by `up_type` and gives both kinds the same callbacks. Loading begins the current
 * second anew, and an error leads straight home. An advert of type NONE gets no press handler, so
 * touching it does nothing.
 */
function Advert({ data, store }: { data: LaunchItemBean; store: LaunchStore }) {
  const press = {
    label: data.title || "广告",
    activeOpacity: 1,
    onPress: data.type === LaunchLinkEnum.NONE ? undefined : () => linkToMorePage(data),
  };
  return data.up_type === 1 ? (
    <LaunchPicture {...press} url={data.up_img} onLoad={store.onLoad} onError={store.linkToHome} />
  ) : (
    <LaunchVideoView
      {...press}
      url={data.up_img}
      onLoad={store.onLoad}
      onError={store.linkToHome}
    />
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  skip: {
    ...globalStyles.center,
    position: "absolute",
    right: 15,
    width: 66,
    height: 28,
    borderRadius: 14,
    backgroundColor: globalColors.supportColor,
  },
  skipText: { fontSize: 13, color: "#fff" },
});
