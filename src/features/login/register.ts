/*
 * Lists the screens of the sign-in with their paths and titles, together with the feature's texts.
 * Each screen sits behind a dynamic import, so its code isn't loaded along with this list.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

/**
 * With satisfies the object is checked against Feature but keeps its exact route names for those
 * who import it.
 */
export const login = {
  routes: {
    login: {
      path: "/login",
      title: texts.login,
      screen: lazyScreen(() => import("./LoginScreen")),
    },
    loginMiddle: {
      path: "/login_middle",
      title: texts.login,
      screen: lazyScreen(() => import("./LoginMiddleScreen")),
    },
    bindMobile: {
      path: "/bind_mobile",
      title: texts.bindMobile,
      screen: lazyScreen(() => import("./BindMobileScreen")),
    },
    collectUserInfo: {
      path: "/collect_user_info",
      title: "个人信息",
      screen: lazyScreen(() => import("./details/CollectUserInfoScreen")),
    },
    loginTip: {
      path: "/loginTip",
      title: "登录温馨提示",
      screen: lazyScreen(() => import("./LoginTipScreen")),
    },
  },
  texts,
} satisfies Feature;
