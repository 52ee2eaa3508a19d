import { readId } from "../../core/beans";
import { isOwnOrigin } from "../../core/http/origins";
import { isWeb } from "../../core/platform/platform";
import { pageUrl } from "../../core/platform/webEnvironment";
import { type LinkTarget, resolvePath, tabOfAddress } from "../../core/router/linkPaths";
import { globalRouter } from "../../core/router/RouterManager";
import { getBaseH5Url } from "../../school/config/webAddress";
import { globalStore } from "../../school/globalStore";
import { mainTabs } from "../../school/navigation/mainTabs";

/** What stands behind the address of the school's site; null for an address elsewhere. */
function pathOfSite(uri: string): string | null {
  if (!isOwnOrigin(uri, [isWeb() ? pageUrl() : getBaseH5Url()])) return null;
  const { pathname, search } = new URL(uri);
  return pathname + search;
}

/** The page of the app that an address names. */
export const pageOfSite = (uri: string): LinkTarget | null => resolvePath(pathOfSite(uri) ?? "");

/** The app reads only at its start which campus it shows, and whether it runs in WeChat's mini program. */
export const needsStart = ({ school_id, device_type }: LinkTarget["params"]): boolean =>
  device_type !== undefined ||
  (school_id !== undefined && readId(school_id) !== globalStore.campusStore.getSchoolId());

/** Opens a page of the app without leaving it. False for an address that names none. */
export function openSitePage(uri: string): boolean {
  const path = pathOfSite(uri);
  if (path === null || needsStart(Object.fromEntries(new URL(uri).searchParams))) return false;
  const page = resolvePath(path);
  if (path === "/" || path.startsWith("/home/"))
    globalRouter.switchTab(tabOfAddress(path) || mainTabs()[0]?.name);
  else if (page) globalRouter.follow(page.name, page.params);
  else return false;
  return true;
}
