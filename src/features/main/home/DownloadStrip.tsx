import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { isWeb } from "../../../core/platform/platform";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { lazyScreen } from "../../../ui/page/lazyScreen";

const AppDownloadHeader = lazyScreen(
  () => import("../../../ui/page/AppDownloadHeader"),
  () => <View style={styles.place} />,
);

/** At the top of a tab, if the school wants it there and the learner hasn't closed it today. */
export const DownloadStrip = observer(function DownloadStrip() {
  const { configStore } = globalStore;
  // The settings come only after the tab was drawn: the strip would push it down.
  const [isTooLate] = useState(configStore.isDue);
  return isWeb() && !isTooLate && configStore.isShowAppDownload() ? <AppDownloadHeader /> : null;
});

const styles = ScaledStyleSheet.create({ place: { height: 64, backgroundColor: "#fff" } });
