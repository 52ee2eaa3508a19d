import { useState } from "react";
import type { ScreenProps } from "../../core/router/routeTable";
import { WebPage } from "../../ui/html/WebPage";
import { SloganView } from "../../ui/page/SloganView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { isEbookReader, webPageParams } from "./webPageParams";

/** A browser goes to links itself, so only an address of the app leads here. */
export default function WebViewScreen(props: ScreenProps<"web">) {
  const [{ uri }] = useState(() => webPageParams(props));
  return wrapWithSafe(
    <>
      <WebPage source={{ uri }} />
      {isEbookReader(uri) ? null : <SloganView needShowSchool />}
    </>,
  );
}
