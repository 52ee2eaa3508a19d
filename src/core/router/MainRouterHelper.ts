/*
 * Turns an address, a type number or a screen name into a move of the router. Addresses that start
 * with "http" go to `openLink`; others are mapped to a name and end in `route`, which switches a
 * tab, or pushes a screen once any sign-in it needs is there. Tabs are looked up in the main
 * store's list at each call, so the same name may be switched to or pushed as that list changes.
 */
import { globalStore } from "../globalStore";
import { mainStore } from "../main/MainStore";
import { isWeb } from "../platform/platform";
import { openLink } from "./openLink";
import { globalRouter } from "./RouterManager";
import { RouterMappingHelper } from "./RouterMappingHelper";
import type { RouteParams } from "./routeTable";

/** Opens what the server or a message names: as a tab where it is one, after a sign-in where it needs one. */

const NEEDS_LOGIN = new Set([
  "sign",
  "vip",
  "orderList",
  "appointmentRecordList",
  "studyCalendar",
  "practise",
  "integral",
  "distribute",
]);

export const MainRouterHelper = {
  isInMainTab: (name: string): boolean =>
    mainStore.getNavList().some(({ url }) => RouterMappingHelper.getRouterByUrl(url) === name),

  isInWebMainTab: (name: string): boolean => MainRouterHelper.isInMainTab(name),

  mainRouter(address: string, params: RouteParams = {}): void {
    if (address.startsWith("http")) openLink(address);
    else MainRouterHelper.route(RouterMappingHelper.getRouterByUrl(address), params);
  },

  mainRouterByType(type: number, params: RouteParams = {}): void {
    MainRouterHelper.route(RouterMappingHelper.getRouterByType(type), params);
  },

  route(name: string, params?: RouteParams): void {
    // "courseList" is pushed even where it is also a tab.
    if (name !== "courseList" && name !== "" && MainRouterHelper.isInMainTab(name)) {
      globalRouter.switchTab(name, params);
      return;
    }
    if (name === "") return;
    // Tabs have returned above, so a name of this set that is a tab opens without this check.
    if (NEEDS_LOGIN.has(name) && !globalStore.accountStore.checkLogin("push", isWeb())) return;
    globalRouter.push(name, params);
  },

  realLinkToRoute: (name: string, params?: RouteParams): void =>
    MainRouterHelper.route(name, params),

  realWebLinkToRoute(name: string, params?: RouteParams): void {
    // Unlike `route`, this asks for no sign-in, lets "courseList" open as a tab, and switches to
    // "person" and "index" even if the list lacks them.
    if (name === "person" || name === "index" || MainRouterHelper.isInWebMainTab(name)) {
      globalRouter.switchTab(name, params);
    } else if (name !== "") {
      globalRouter.push(name, params);
    }
  },

  /** Opens the screen of a push message; "homeTab" is the first tab. */
  pushMessageRouter(name: string, params: RouteParams = {}): void {
    if (name !== "homeTab") {
      MainRouterHelper.route(name, params);
      return;
    }
    globalRouter.popToTop();
    const first = mainStore.getNavList()[0];
    if (first) globalRouter.switchTab(RouterMappingHelper.getRouterByUrl(first.url), params);
  },
};
