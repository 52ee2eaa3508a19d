import { observer } from "mobx-react-lite";
import { lazyCard } from "../../../ui/page/lazyScreen";
import type { IndexHomeStore } from "./IndexHomeStore";

const AppDownloadHeader = lazyCard(() => import("../../../ui/page/AppDownloadHeader"));

/** Stands in the header, and once more, out of reach, at the top of what scrolls, which so begins below it. */
export const DownloadStrip = observer(function DownloadStrip({ home }: { home: IndexHomeStore }) {
  if (!home.isWebDownloadShow) return null;
  return <AppDownloadHeader onClose={() => home.setWebDownloadShow(false)} />;
});
