import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

export const login: Feature = {
  routes: {
    login: { path: "/login", title: "login", screen: lazyScreen(() => import("./LoginScreen")) },
    loginMiddle: {
      path: "/login_middle",
      title: "login",
      screen: lazyScreen(() => import("./LoginMiddleScreen")),
    },
    bindMobile: {
      path: "/bind_mobile",
      title: "bindMobile",
      screen: lazyScreen(() => import("./BindMobileScreen")),
    },
    collectUserInfo: {
      path: "/collect_user_info",
      title: "userInfo",
      screen: lazyScreen(() => import("./details/CollectUserInfoScreen")),
    },
    loginTip: {
      path: "/loginTip",
      title: "loginTip",
      screen: lazyScreen(() => import("./LoginTipScreen")),
    },
  },
  texts,
};
