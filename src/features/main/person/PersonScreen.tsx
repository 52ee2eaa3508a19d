/*
 * Puts the learner's page together from the account row, the counters and the menu groups, and
 * keeps their data fresh. The parts read the global store themselves, so this component passes
 * down hardly more than the menu items. Its own work is to start the loading, on mount and through
 * `useInView`, and to place the background picture differently on phones and on the web.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import { addEventListener } from "../../../core/events/EventListenerHelper";
import { getStatusBarHeight, isWeb } from "../../../core/platform/platform";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { SIGN_INFO_REFRESH } from "../../../school/person/personEvents";
import { Image } from "../../../ui/kit/Image";
import { useInView } from "../../../ui/kit/useInView";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { SaasFooter } from "../../search_portal";
import { DownloadStrip } from "../home/DownloadStrip";
import { AccountRow, SettingsRow } from "./AccountRow";
import { CounterStrip } from "./CounterStrip";
import { MenuGroup } from "./MenuGroup";

/** The learner's own page: who they are, their figures, and the way to all their records. */
export default observer(function PersonScreen() {
  const { personStore, indexStore, distributeStore } = globalStore;

  // Runs on mount. The listener must go with the page, or an unmounted page would go on reloading
  // at every sign-in event.
  useEffect(() => {
    indexStore.comeBack();
    // Unread messages and the sign state are fetched again, which is how the button in
    // `AccountRow` comes to say that today is done.
    const signIns = addEventListener(SIGN_INFO_REFRESH, () => {
      void indexStore.loadUnRadMsg();
      personStore.getSignAndIntegral();
    });
    return () => signIns.remove();
  }, [indexStore, personStore]);

  useInView(() => {
    personStore.comeBack();
    void distributeStore.bindDistribute();
  }, [personStore, distributeStore]);

  const statusBar = getStatusBarHeight();
  // The picture starts at the very top, behind the status bar, and grows by its height: 180 and a
  // bar of 24 give 204. It is positioned absolutely, so it takes no room, and it stands before the
  // content so as to lie under it.
  const picture = (
    <Image
      picture="module_main_bg_person_info"
      resizeMode="stretch"
      style={[styles.background, { height: styles.background.height + statusBar }]}
    />
  );
  // On the web the picture sits inside the scrolled content and moves with the rows. A group
  // without items is skipped, since both its key and its title come from the first item.
  return wrapWithSafe(
    <View style={styles.page}>
      {/* On phones the picture doesn't scroll: it also colours the status bar, below which the page scrolls. */}
      {isWeb() ? null : picture}
      <ScrollView style={{ marginTop: statusBar }} showsVerticalScrollIndicator={false}>
        <DownloadStrip />
        <View>
          {isWeb() ? picture : null}
          <SettingsRow />
          <AccountRow />
          <CounterStrip />
        </View>
        {personStore.useListData.map((items) =>
          items[0] ? <MenuGroup key={items[0].group} group={items[0].group} items={items} /> : null,
        )}
        <SaasFooter isLogoShown={false} />
      </ScrollView>
    </View>,
    false,
  );
});

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  background: { position: "absolute", top: 0, width: "100%", height: isWeb() ? 195 : 180 },
});
