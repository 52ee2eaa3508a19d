import { openLink } from "../../core/host/openLink";
import { globalRouter } from "../../core/router/RouterManager";
import type { RouteParams, TabName } from "../../core/router/routes";
import { requireSignIn } from "../session/requireSignIn";
import { mainTabs } from "./mainTabs";
import { RouterMappingHelper } from "./RouterMappingHelper";

/** Opens what the server or a message names: as a tab where it is one, after a sign-in where it needs one. */

const NEEDS_LOGIN = new Set<TabName>([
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
  isInMainTab: (name: string): boolean => mainTabs().some((tab) => tab.name === name),

  mainRouter(address: string, params: RouteParams = {}): void {
    if (address.startsWith("http")) openLink(address);
    else MainRouterHelper.route(RouterMappingHelper.getRouterByUrl(address), params);
  },

  /** `open` is "redirect" where no tap asks for the screen. The screen then opens the sign-in itself, above it. */
  route(name: TabName | "", params?: RouteParams, open: "push" | "redirect" = "push"): void {
    if (name === "") return;
    if (name !== "courseList" && MainRouterHelper.isInMainTab(name)) {
      globalRouter.switchTab(name, params);
      return;
    }
    if (open === "push" && NEEDS_LOGIN.has(name) && !requireSignIn()) return;
    globalRouter.follow(name, params, open);
  },

  realWebLinkToRoute(name: TabName, params?: RouteParams): void {
    if (name === "person" || name === "index" || MainRouterHelper.isInMainTab(name)) {
      globalRouter.switchTab(name, params);
    } else {
      globalRouter.follow(name, params);
    }
  },

  /** Opens the screen of a push message, or of a notice that the learner has tapped; "homeTab" is the first tab. */
  pushMessageRouter(
    name: TabName | "homeTab",
    params: RouteParams = {},
    open: "push" | "redirect" = "redirect",
  ): void {
    if (name === "homeTab") globalRouter.switchTab(mainTabs()[0]?.name);
    else MainRouterHelper.route(name, params, open);
  },
};
