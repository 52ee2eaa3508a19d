import { useState } from "react";
import type { ScreenProps } from "../../core/router/routeTable";
import { WebPage } from "../../ui/html/WebPage";
import { SloganView } from "../../ui/page/SloganView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { EmptyStateView } from "../../ui/states/EmptyStateView";
import { isEbookReader, isWebAddress, webPageParams } from "./webPageParams";

/** A browser goes to links itself, so only an address of the app leads here. */
export default function WebViewScreen(props: ScreenProps) {
  const [{ uri }] = useState(() => webPageParams(props));
  return wrapWithSafe(
    <>
      {isWebAddress(uri) ? (
        <WebPage source={{ uri }} />
      ) : (
        <EmptyStateView emptyText="无法打开该链接" />
      )}
      {isEbookReader(uri) ? null : <SloganView needShowSchool />}
    </>,
  );
}
