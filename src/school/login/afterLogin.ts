import { type PlainRecord, readRecord } from "../../core/beans";
import { stayHere } from "../../core/errand";
import { isWeb } from "../../core/platform/platform";
import { pageUrl } from "../../core/platform/webEnvironment";
import { pathOf, resolvePath } from "../../core/router/linkPaths";
import { ReadMapConst, readMapManager } from "../../core/router/ReadMapManager";
import { globalRouter } from "../../core/router/RouterManager";
import type { RouteName, RouteParams, TabName } from "../../core/router/routes";
import { isPage, isRoute } from "../../core/router/routeTable";
import { isWayOut } from "../config/waysOut";
import { CouponActionEnum } from "../coupon/CouponBean";
import { offerCoupons } from "../coupon/offerCoupons";
import { globalStore } from "../globalStore";
import { MainApi } from "../main/MainApi";
import { MainRouterHelper } from "../navigation/MainRouterHelper";
import { LoginApi } from "./LoginApi";
import { carriedTarget } from "./OauthLoginHandler";

/** Where a learner lands after a sign-in, and what awaits them there. */

const SIGN_IN_SCREENS: string[] = ["login", "bindMobile", "collectUserInfo"] satisfies RouteName[];

/** False once the learner has gone back while the server was answering. */
export const isSigningIn = () =>
  SIGN_IN_SCREENS.includes(globalRouter.getCurrentRoute()?.name ?? "");

/** True also while other pages cover the form, such as the choice of a campus. */
export const isSignInOpen = () =>
  SIGN_IN_SCREENS.some((name) => globalRouter.isInStack(name as RouteName));

/** Leaves for the screen that the learner wanted, else for the one before, else for a tab. */
export function goOn(isForced: boolean): void {
  const asked = wayBack(globalRouter.getCurrentRoute()?.params);
  const { name, params } = asked;
  if (isRoute(name) && params && name !== "passWord" && !MainRouterHelper.isInMainTab(name))
    globalRouter.leave(SIGN_IN_SCREENS, { name, params });
  else if (isForced || !globalRouter.leave(SIGN_IN_SCREENS))
    openTab(name ? asked : wayBack(carriedTarget()));
}

/**
 * For a link or a message that opens a page over the form: a form below would keep that page from opening one itself.
 */
export const forgetForm = (): void => globalRouter.forget(SIGN_IN_SCREENS);

/**
 * The browser's Back and Forward may lead to the form, or to pages of somebody else's session. A learner who is signed in
 * already is taken back from them.
 */
export function skipForm(): void {
  if (!globalStore.accountStore.isLogin) return;
  if (isSigningIn()) globalRouter.goBack();
  else if (areOthersBack()) beginAnew();
}

let areOthersBack = () => false;

/** After somebody else's session: the pages below are theirs, and the school would refuse this learner their orders. */
export function beginAnew(): void {
  areOthersBack = globalRouter.followPages();
  openTab({ name: "", params: null });
}

interface Target {
  /** Empty for none. */
  name: string;
  params: RouteParams | null;
}

/**
 * The page to which a sign-in leads. A link can name any page here, and a learner who has just typed a password trusts
 * what comes next. So unless the learner was there before, it gets no more than its own address would bring, and none
 * counts that opens foreign sites.
 */
function wayBack({ returnName: name, returnParams }: PlainRecord = {}): Target {
  const params = readRecord(returnParams);
  if (typeof name !== "string" || SIGN_IN_SCREENS.includes(name)) return { name: "", params };
  const last = readMapManager.get(ReadMapConst.LOGIN_RETRUN_PAGE);
  if (last?.returnName === name && last.returnParams === returnParams) return { name, params };
  if (isWayOut(name)) return { name: "", params };
  return { name, params: params && (resolvePath(pathOf(name, params))?.params ?? {}) };
}

function openTab({ name, params }: Target): void {
  if (!isWeb() || !new URL(pageUrl()).pathname.includes("login")) {
    goHome("person");
  } else if (name === "practise") {
    goHome("practise");
  } else {
    goHome("index");
    if (!isPage(name)) return;
    const here = stayHere();
    // The target opens above the home page, once that is drawn.
    setTimeout(() => here(() => MainRouterHelper.route(name, params ?? undefined)), 1000);
  }
}

/** Neither the form that the learner has left nor what it covered may lie below the tabs. */
function goHome(screen: TabName): void {
  if (globalRouter.isInStack("home")) globalRouter.switchTab(screen);
  else {
    if (globalRouter.canGoBack()) globalRouter.popToTop();
    globalRouter.replace("home", { screen });
  }
}

/** Offers each kind of coupons that the school has for the learner. */
export function offerLoginCoupons(): void {
  void offerCoupons(MainApi.getNewUserCoupon(), CouponActionEnum.KNOWN, false);
  setTimeout(() => offerCoupons(LoginApi.getLoginCoupon(), CouponActionEnum.CLICK_GET, true), 250);
}
