import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { isWeb } from "../../../core/platform/platform";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { lazyScreen } from "../../../ui/page/lazyScreen";

const AppDownloadHeader = lazyScreen(
  () => import("../../../ui/page/AppDownloadHeader"),
  () => <View style={styles.place} />,
);

/** Stands in the header, and once more, out of reach, at the top of what scrolls, which so begins below it. */
export const DownloadStrip = observer(function DownloadStrip() {
  return isWeb() && globalStore.configStore.isShowAppDownload() ? <AppDownloadHeader /> : null;
});

const styles = ScaledStyleSheet.create({ place: { height: 64, backgroundColor: "#fff" } });
