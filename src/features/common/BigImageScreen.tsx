/*
 * Shows the pictures named in the route's parameters on a black page, starting at the given one,
 * until closing goes back a screen.
 */
import { useState } from "react";
import { isRecord, listFrom } from "../../core/beans";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { PictureViewer } from "../../ui/media/PictureViewer";
import { LightStatusBar } from "../../ui/page/LightStatusBar";
import { wrapWithBottomSafe } from "../../ui/page/wrapWithSafe";

/** Pictures on the whole screen. */
export default function BigImageScreen(props: ScreenProps<"bigImage">) {
  const [{ urls, index }] = useState(() => readParams(props));
  return wrapWithBottomSafe(
    <>
      <LightStatusBar />
      <PictureViewer urls={urls} index={index} onClose={() => globalRouter.goBack()} />
    </>,
    { style: { backgroundColor: "#000" } },
    false,
  );
}

function readParams(screen: ScreenProps<"bigImage">): { urls: string[]; index: number } {
  const images = listFrom(globalRouter.getParamsByKey(screen, "images"));
  const urls = images.map((picture) => String((isRecord(picture) && picture.url) || ""));
  // One empty address keeps the list from being empty; otherwise the upper bound below would be
  // -1.
  if (urls.length === 0) urls.push("");
  // A text that isn't a number gives NaN, which becomes 0.
  const index = Math.trunc(Number(globalRouter.getParamsByKey(screen, "index", 0))) || 0;
  // Of three pictures, index 7 becomes 2 and -1 becomes 0.
  return { urls, index: Math.min(Math.max(index, 0), urls.length - 1) };
}
