import { NativeAction } from "../../core/host/NativeAction";
import { isOwnOrigin } from "../../core/http/origins";
import { pageUrl } from "../../core/platform/webEnvironment";
import { resolvePath } from "../../core/router/linkPaths";
import type { RouteName } from "../../core/router/routes";
import { getBaseH5Url } from "./webAddress";

/** Screens that go on to any address that they are given. */
const WAYS_OUT: string[] = [
  "web",
  "webView",
  "shortDistributionChain",
  "loginMiddle",
  "certificateShow",
] satisfies RouteName[];

export const isWayOut = (name: string): boolean => WAYS_OUT.includes(name);

/** Whether an address shows a page of the school, and none that leads on to a foreign one. */
export function staysAtSchool(address: string): boolean {
  // iPhones read a path with one of these otherwise than browsers do.
  if (/^[^?#]*[\\\t\r\n]/.test(address)) return false;
  if (!isOwnOrigin(address, [pageUrl(), NativeAction.getBaseUrl(), getBaseH5Url()])) return false;
  const { pathname, search } = new URL(address);
  return !isWayOut(resolvePath(pathname + search)?.name ?? "");
}
