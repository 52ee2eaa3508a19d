import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { lazyScreen } from "../../../ui/page/lazyScreen";
import type { IndexHomeStore } from "./IndexHomeStore";

const AppDownloadHeader = lazyScreen(
  () => import("../../../ui/page/AppDownloadHeader"),
  () => <View style={styles.place} />,
);

/** Stands in the header, and once more, out of reach, at the top of what scrolls, which so begins below it. */
export const DownloadStrip = observer(function DownloadStrip({ home }: { home: IndexHomeStore }) {
  if (!home.isWebDownloadShow) return null;
  return <AppDownloadHeader onClose={() => home.setWebDownloadShow(false)} />;
});

const styles = ScaledStyleSheet.create({ place: { height: 64, backgroundColor: "#fff" } });
