import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

export const login: Feature = {
  routes: {
    login: { path: "/login", title: "登录", screen: lazyScreen(() => import("./LoginScreen")) },
    loginMiddle: {
      path: "/login_middle",
      title: "登录",
      screen: lazyScreen(() => import("./LoginMiddleScreen")),
    },
    bindMobile: {
      path: "/bind_mobile",
      title: "绑定手机号",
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
};
