import { useEffect, useState } from "react";
import { NativeAction } from "../../core/host/NativeAction";
import { isOwnOrigin } from "../../core/http/origins";
import { pageUrl } from "../../core/platform/webEnvironment";
import { resolvePath } from "../../core/router/linkPaths";
import type { ScreenProps } from "../../core/router/routeTable";
import { WebPage } from "../../ui/html/WebPage";
import { isWebAddress } from "../../ui/html/webAddress";
import { SloganView } from "../../ui/page/SloganView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { isEbookReader, webPageParams } from "./webPageParams";

/** A browser goes to links itself, so only an address of the app leads here. */
export default function WebViewScreen(props: ScreenProps<"web">) {
  const [{ uri }] = useState(() => webPageParams(props));
  const isLeaving = leadsAway(uri);
  useEffect(() => {
    // In place of this page, so that the learner's way back doesn't end here.
    if (isLeaving) window.location.replace(uri);
  }, []);
  if (isLeaving) return null;
  return wrapWithSafe(
    <>
      <WebPage source={{ uri }} />
      {isEbookReader(uri) ? null : <SloganView needShowSchool />}
    </>,
  );
}

/**
 * A foreign page in a frame would seem to be the school's, also when it asks for a password. So would one to which a
 * page of the app leads inside the frame.
 */
function leadsAway(uri: string): boolean {
  if (!isWebAddress(uri)) return false;
  const isOwn = isOwnOrigin(uri, [pageUrl(), NativeAction.getBaseUrl()]);
  return !isOwn || resolvePath(new URL(uri).pathname) !== null;
}
