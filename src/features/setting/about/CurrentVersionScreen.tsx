/*
 * Shows the school's logo and the version of the installed app, and passes presses on the two rows
 * to the host. The logo comes from the loaded configuration or, failing that, from a copy in
 * storage. The version code is added on Android only.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { isRecord } from "../../../core/beans";
import { NativeAction } from "../../../core/host/NativeAction";
import { isAndroid } from "../../../core/platform/platform";
import { StorageHelper } from "../../../core/storage/StorageHelper";
import { globalColors } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CONFIG_SYSTEM_WEB_CONFIG } from "../../../school/common/storageKeys";
import { globalStore } from "../../../school/globalStore";
import { SettingItem } from "../../../ui/form/SettingItem";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { TitledPage } from "../../../ui/page/TitledPage";

/** The version of the installed app, with buttons to rate and to update it. */
export default observer(function CurrentVersionScreen() {
  // For a Saas school the logo is dropped even if one is known: the image then gets an empty url
  // beside its default picture, just as it does while no logo has been found.
  const logo = useLogo();
  return (
    <TitledPage>
      <ScrollView style={styles.page} contentContainerStyle={formColumn}>
        <View style={styles.app}>
          <Image
            url={logo && !NativeAction.isSaasSchool() ? logo : ""}
            picture="module_setting_default_logo_icon"
            style={styles.logo}
          />
          <Text style={styles.version}>版本号:V{NativeAction.getVersionName()}</Text>
          {isAndroid() ? (
            <Text style={styles.version}>code:{NativeAction.getVersionCode()}</Text>
          ) : null}
        </View>
        <SettingItem title="去评分" onPress={NativeAction.goToAppScore} />
        <SettingItem title="版本更新" isShowSplitLine onPress={NativeAction.checkAppUpdate} />
      </ScrollView>
    </TitledPage>
  );
});

/** The school's logo, which the phone keeps for a start without network. */
function useLogo(): string | undefined {
  // Holds the stored logo only. It stays empty until storage has answered, and also when nothing
  // usable is stored.
  const [logo, setLogo] = useState("");
  useEffect(() => {
    StorageHelper.get(CONFIG_SYSTEM_WEB_CONFIG).then((stored) => {
      // Storage may hold nothing or something of another shape, so the value is checked first. The
      // `??` keeps a missing logo from becoming the text "undefined" or "null".
      if (isRecord(stored)) setLogo(String(stored.mobile_logo ?? ""));
    });
  }, []);
  // The loaded configuration wins, even if storage answers later. With `||`, an empty logo there
  // falls back to the stored one as well. The store is read while the observer above renders, so a
  // configuration that arrives later can redraw the page.
  return globalStore.configStore.configs.system_webConfig?.mobile_logo || logo;
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  app: { alignItems: "center", gap: 8, paddingTop: 50, paddingBottom: 40 },
  logo: { width: 72, height: 72, marginBottom: 8, borderRadius: 12 },
  version: { fontSize: 14, lineHeight: 20, color: globalColors.contentColor },
});
