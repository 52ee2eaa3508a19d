/*
 * Shows the app's logo, name and slogan from the school's settings, with one button to download
 * it. A tap looks at the browser: inside WeChat it opens a hint on how to leave for another
 * browser, and elsewhere it opens the address for the phone's system. The page reads the settings
 * while drawing, where the observer can follow them.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { showModal } from "../../core/dialogs/dialogs";
import { openLink } from "../../core/host/openLink";
import { getWebUAInfo, pageUrl } from "../../core/platform/webEnvironment";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import { Button } from "../../ui/kit/Button";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { SloganView } from "../../ui/page/SloganView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { WxPoint } from "./WxPoint";

/** Leads from a browser to where the school's phone app can be downloaded. */
export default observer(function AppdownloadScreen() {
  // Without settings for the app the fields are undefined: the logo is left out, and the button
  // falls back on the page's own address.
  const app = globalStore.configStore.configs.app_download ?? {};

  const download = () => {
    // Read at the tap and possibly missing. Without it neither the WeChat nor the iOS case
    // applies, so the Android address is used.
    const browser = getWebUAInfo();
    if (browser?.weiXin) {
      // WeChat opens neither stores nor files.
      showModal(<WxPoint />, {
        transparent: true,
        maskStyle: { backgroundColor: "rgba(0,0,0,0.5)" },
        styles: { wrap: { justifyContent: "flex-start" } },
        style: { width: "100%" },
      });
      // Keeps WeChat from going on to the link below, which it wouldn't open.
      return;
    }
    // Without an address the page loads anew and asks for the settings again.
    openLink((browser?.ios ? app.ios_url : app.android_url) || pageUrl());
  };

  // Called as a plain function on the finished elements, not used as a component.
  return wrapWithSafe(
    <View style={styles.page}>
      <View style={styles.middle}>
        {app.app_logo ? <Image url={app.app_logo} style={styles.logo} /> : null}
        <Text style={styles.name}>{app.app_name}</Text>
        <Button type="primary" style={styles.button} fontStyle={styles.label} onPress={download}>
          立即下载
        </Button>
        <Text style={styles.slogan}>{app.app_slogan}</Text>
      </View>
      <SloganView needShowSchool style={styles.footer} />
    </View>,
  );
});

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  middle: { ...globalStyles.center, flex: 1, paddingHorizontal: 31 },
  logo: { width: 85, height: 85, borderRadius: 18 },
  name: { marginTop: 16, fontSize: 19, fontWeight: "bold", color: globalColors.titleColor },
  button: { width: "100%", maxWidth: 313, height: 42, marginTop: 40, borderRadius: 21 },
  label: { fontSize: 14 },
  slogan: { marginTop: 14, fontSize: 12, color: globalColors.quietColor },
  footer: { backgroundColor: "#fff" },
});
