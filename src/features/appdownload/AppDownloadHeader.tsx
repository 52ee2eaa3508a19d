/*
 * Draws a banner that offers the school's app, in a browser only. Whether it shows is decided
 * once, when it is mounted, by the caller's wish or else by the config store. Its button leads to
 * the download page or to an outside address, depending on the settings, and its cross hides it
 * and tells both the store and the parent.
 */
import { useState } from "react";
import { Image, Linking, View } from "react-native";
import { globalStore } from "../../core/globalStore";
import { image } from "../../core/pictures/images";
import { isWeb } from "../../core/platform/platform";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";

interface Props {
  /** By default it follows the school's settings, and stays away for the day once it was closed. */
  showDownload?: boolean;
  /**
   * Called after the banner was closed by hand, not when it was hidden from the start.
   */
  dismissView?: () => void;
}

/** Offers the school's phone app at the top of a page in a browser. */
export function AppDownloadHeader({ showDownload, dismissView }: Props) {
  const { configStore } = globalStore;
  // `??` lets an explicit `false` stand without asking the store. The value is read on mounting
  // only, so a later change of the prop has no effect.
  const [isShown, setShown] = useState(() => showDownload ?? configStore.isShowAppDownload());
  if (!isWeb() || !isShown) return null;

  const { app_logo, app_name, app_slogan, download_type, landing_url } =
    configStore.configs.app_download ?? {};
  // Type 1 goes to the app's own download page. Other types open `landing_url`, and without one a
  // tap does nothing.
  const open = () => {
    if (download_type === 1) routeTo("download");
    else if (landing_url) void Linking.openURL(landing_url);
  };
  // The store is told so that the closing is remembered beyond this banner. The local state is
  // needed as well, because the store was only asked on mounting.
  const close = () => {
    configStore.closeAppDownload();
    setShown(false);
    dismissView?.();
  };
  return (
    <View style={styles.banner}>
      <Image source={{ uri: app_logo }} style={styles.logo} alt="" />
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
        <Image source={image("module_common_ic_close")} style={styles.closeIcon} alt="" />
      </Touchable>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  banner: {
    ...globalStyles.rowItemCenter,
    paddingLeft: 15,
    paddingVertical: 8,
    backgroundColor: "#fff",
  },
  logo: { width: 48, height: 48, borderRadius: 10 },
  texts: { flex: 1, marginHorizontal: 10 },
  name: { fontSize: 16, fontWeight: "500", color: globalColors.titleColor },
  slogan: { marginTop: 4, fontSize: 12, color: globalColors.supportColor },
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
