/*
 * Draws a banner with the app's logo, name and slogan, a button that leads to the app and a cross
 * that dismisses it. It renders nothing outside the web or once it has been closed. The contents
 * come from the shared `configStore`, and `observer` draws the banner anew when the settings it
 * has read change.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { openWindow } from "../../core/host/openLink";
import { isWeb } from "../../core/platform/platform";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

/** Offers the school's phone app at the top of a page in a browser. */
export default observer(function AppDownloadHeader() {
  const { configStore } = globalStore;
  // This hook has to stay above the early return, since React needs the same hooks in the same
  // order on each render. The state starts anew with every mount.
  const [isClosed, setClosed] = useState(false);
  if (!isWeb() || isClosed) return null;

  // Without settings for the app the empty object leaves all five values undefined. The banner
  // then has no logo and no texts, but its button still works.
  const { app_logo, app_name, app_slogan, download_type, landing_url } =
    configStore.configs.app_download ?? {};
  const open = () => {
    // A type of 1 goes to the app's own route even if there is a landing address, and so does any
    // type without one. Only another type together with an address, say 2, opens a window.
    if (download_type === 1 || !landing_url) routeTo("download");
    else openWindow(landing_url);
  };
  // The store is told of the closing, but it is the local state that takes this banner away, as
  // the render asks nothing else about it.
  const close = () => {
    configStore.closeAppDownload();
    setClosed(true);
  };
  return (
    <View style={styles.banner}>
      {app_logo ? <Image url={app_logo} style={styles.logo} /> : null}
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {app_name}
        </Text>
        <Text style={styles.slogan} numberOfLines={1}>
          {app_slogan}
        </Text>
      </View>
      <Touchable style={styles.button} onPress={open}>
        <Text style={styles.buttonText}>下载/打开</Text>
      </Touchable>
      <Touchable style={styles.close} onPress={close} label="关闭">
        <Image picture="module_common_ic_close" style={styles.closeIcon} />
      </Touchable>
    </View>
  );
});

/**
 * The cross is 13 wide with a padding of 13 on each side, which makes an area of 39 by 39 to
 * press.
 */
const styles = ScaledStyleSheet.create({
  banner: {
    ...globalStyles.rowItemCenter,
    paddingLeft: 15,
    paddingVertical: 8,
    backgroundColor: "#fff",
  },
  logo: { width: 48, height: 48, marginRight: 10, borderRadius: 10 },
  texts: { flex: 1, marginRight: 10 },
  name: { fontSize: 16, fontWeight: "500", color: globalColors.titleColor },
  slogan: { marginTop: 4, fontSize: 12, color: globalColors.quietColor },
  button: {
    ...globalStyles.center,
    width: 108,
    height: 31,
    borderRadius: 16,
    backgroundColor: globalColors.mainColor,
  },
  buttonText: { fontSize: 14, color: "#fff" },
  close: { padding: 13 },
  closeIcon: { width: 13, height: 13 },
});
