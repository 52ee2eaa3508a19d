import {
  findFocusedRoute,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from "@react-navigation/native";
import { getQueryByKey, readNote } from "../core/platform/webEnvironment";
import { pathOf, resolvePath, tabOfAddress } from "../core/router/linkPaths";
import type { FirstPage } from "../core/router/RouterManager";
import type { RouteParams } from "../core/router/routes";
import { skipForm } from "../school/login/afterLogin";
import { mainTabs } from "../school/navigation/mainTabs";
import { RichTextHelper } from "../school/share/RichTextHelper";
import { followCover } from "../ui/page/followCover";

/** The page address names the screen that is shown, and opens it. */

type State = PartialState<NavigationState> | NavigationState;

function pageOfAddress(address: string): FirstPage {
  const target = resolvePath(address);
  if (target && target.name !== "home") return target;
  const tab = tabOfAddress(address);
  return { name: "home", params: tab ? { screen: tab } : undefined };
}

export const firstPage = (): FirstPage =>
  pageOfAddress(window.location.pathname + window.location.search);

function addressOfState(state: State): string {
  const route = state.routes.at(-1);
  if (!route) return "/";
  return withSchool(
    route.name === "home" ? addressOfHome(route) : pathOf(route.name, route.params as RouteParams),
  );
}

function addressOfHome(home: State["routes"][number]): string {
  const open = home.state ? findFocusedRoute(home.state)?.name : undefined;
  const tab = open ?? (home.params as { screen?: string } | undefined)?.screen;
  // The site's own address opens the first tab, whichever that is.
  const [first] = mainTabs();
  const isFront = !tab || (tab === "index" && (!first || first.name === tab));
  return isFront ? "/" : `/home/${tab}`;
}

/** A page opened for one campus stays there when it is loaded again or shared. */
function withSchool(address: string): string {
  // The value includes the fragment of the address.
  const [school] = getQueryByKey("school_id").split("#");
  if (!school || address.includes("school_id=")) return address;
  return `${address}${address.includes("?") ? "&" : "?"}school_id=${school}`;
}

export const linking: LinkingOptions<object> = {
  prefixes: [],
  getStateFromPath: (address) => ({ routes: [pageOfAddress(address)] }),
  getPathFromState: addressOfState,
};

/** The browser's Back and Forward close what the page before has opened, and skip the sign-in's form. */
window.addEventListener("popstate", () => {
  const uncover = followCover();
  // The navigator hears of it after this listener, and then moves at once.
  setTimeout(() => {
    uncover();
    skipForm();
  });
});

export function listenForLinks(): () => void {
  const [start] = performance.getEntriesByType("navigation") as PerformanceNavigationTiming[];
  // The browser has gone back and had to load this page anew. A form that was left for WeChat goes on by itself.
  if (start?.type === "back_forward" && !readNote()) skipForm();
  RichTextHelper.bindRichTextImgPreview();
  return () => RichTextHelper.removeBindRichTextImgPreview();
}
