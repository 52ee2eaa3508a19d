import { stayHere } from "../../core/errand";
import { isWeb } from "../../core/platform/platform";
import { pageUrl } from "../../core/platform/webEnvironment";
import { globalRouter } from "../../core/router/RouterManager";
import type { RouteParams, TabName } from "../../core/router/routes";
import { isPage } from "../../core/router/routeTable";
import { CouponActionEnum } from "../coupon/CouponBean";
import { offerCoupons } from "../coupon/offerCoupons";
import { MainApi } from "../main/MainApi";
import { MainRouterHelper } from "../navigation/MainRouterHelper";
import { LoginApi } from "./LoginApi";

/** Where a learner lands after a sign-in that has no screen to go back to, and what awaits them there. */

export interface Target {
  /** Empty for none. */
  name: string;
  params: RouteParams | null;
}

export function openTab({ name, params }: Target): void {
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

/** The form that the learner has left must not lie below the tabs. */
function goHome(screen: TabName): void {
  if (globalRouter.isInStack("home")) globalRouter.switchTab(screen);
  else globalRouter.replace("home", { screen });
}

/** Offers each kind of coupons that the school has for the learner. */
export function offerLoginCoupons(): void {
  void offerCoupons(MainApi.getNewUserCoupon(), CouponActionEnum.KNOWN, false);
  setTimeout(() => offerCoupons(LoginApi.getLoginCoupon(), CouponActionEnum.CLICK_GET, true), 250);
}
