/*
 * Invites the learner to continue in the phone app, and stands in wherever the browser has no room
 * for the lesson. Name, logo and the download button come from the school's configuration, while
 * the main button hands over the address of the current page. It therefore has to be shown under
 * the lesson's own address, or the app would open something else.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { SloganView } from "../../../ui/page/SloganView";
import { openInApp } from "./openInApp.web";

/** Leads to the phone app for a live lesson. */
export const LessonInApp = observer(function LessonInApp() {
  // Either part may be absent: then there is no logo, a general name stands in the heading and the
  // download button stays away. As an observer the page redraws when the configuration changes.
  const { app_download, other_setting } = globalStore.configStore.configs;
  return (
    <View style={styles.page}>
      <View style={styles.middle}>
        {app_download?.app_logo ? <Image url={app_download.app_logo} style={styles.logo} /> : null}
        <Text style={styles.title} role="heading">
          请到{app_download?.app_name || "手机 App"}上课
        </Text>
        <Text style={styles.text}>在 App 里可以举手、连麦，还能随时回看。</Text>
        <Button type="primary" style={styles.button} onPress={() => openInApp()}>
          打开 App 上课
        </Button>
        {other_setting?.app_download_on === 1 ? (
          <Button style={styles.button} onPress={() => routeTo("download")}>
            还没有安装？去下载
          </Button>
        ) : null}
      </View>
      <SloganView needShowSchool />
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  middle: { ...globalStyles.center, flex: 1, paddingHorizontal: 31 },
  logo: { width: 85, height: 85, borderRadius: 18 },
  title: { marginTop: 20, fontSize: 20, fontWeight: "bold", color: globalColors.titleColor },
  text: {
    marginTop: 10,
    marginBottom: 32,
    textAlign: "center",
    fontSize: 14,
    lineHeight: 21,
    color: globalColors.contentColor,
  },
  button: { width: "100%", maxWidth: 313, marginTop: 12 },
});
