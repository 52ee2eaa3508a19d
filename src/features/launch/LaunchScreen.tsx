import { useFocusEffect } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { ImageBackground, Keyboard } from "react-native";
import { YesOrNoEnum } from "../../core/common/constants";
import { addEventListener } from "../../core/events/EventListenerHelper";
import { APP_LAUNCH_ACTION } from "../../core/events/eventNames";
import { image } from "../../core/pictures/images";
import { getStatusBarHeight } from "../../core/platform/platform";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { LaunchLinkEnum } from "./LaunchApi";
import { LaunchPicture } from "./LaunchPicture";
import { LaunchStore } from "./LaunchStore";
import { LaunchVideoView } from "./LaunchVideoView";
import { linkToMorePage } from "./linkToMorePage";

/** What a phone opens with: the school's advert, if it has one. Then the app goes on to home. */
export default observer(function LaunchScreen() {
  const [store] = useState(() => new LaunchStore());
  useEffect(() => {
    void store.requestLaunchData();
    const leaving = addEventListener(APP_LAUNCH_ACTION, store.linkToHome);
    const keyboard = setTimeout(Keyboard.dismiss, 50);
    return () => {
      leaving.remove();
      clearTimeout(keyboard);
    };
  }, [store]);
  useFocusEffect(
    useCallback(() => {
      store.setUpDownTimer();
      return store.stopDownTimer;
    }, [store]),
  );

  const { launchItem: advert, remainTime } = store;
  return wrapWithSafe(
    <ImageBackground
      source={image("module_launch_SvlLaunch")}
      resizeMode="contain"
      style={styles.page}
      testID="launch"
    >
      {advert ? (
        <>
          <Touchable
            style={styles.advert}
            activeOpacity={1}
            label={advert.title || "广告"}
            onPress={
              advert.type === LaunchLinkEnum.NONE ? undefined : () => linkToMorePage(advert)
            }
          >
            {advert.up_type === 1 ? (
              <LaunchPicture
                url={advert.up_img}
                onLoad={store.onPictureLoad}
                onError={store.linkToHome}
              />
            ) : (
              <LaunchVideoView url={advert.up_img} onError={store.linkToHome} />
            )}
          </Touchable>
          <Touchable
            style={[styles.skip, { top: getStatusBarHeight() + 10 }]}
            clickEnable={advert.is_allow === YesOrNoEnum.YES}
            onPress={store.linkToHome}
          >
            <Text style={styles.skipText}>{Math.round(remainTime)}秒跳过</Text>
          </Touchable>
        </>
      ) : null}
    </ImageBackground>,
    false,
  );
});

const styles = ScaledStyleSheet.create({
  page: { flex: 1, alignItems: "center", backgroundColor: "#fff" },
  advert: { width: "100%", alignItems: "center" },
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
