import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const login: Feature = {
  routes: {
    login: { path: "/login", title: "登录", screen: NotBuiltScreen },
    loginMiddle: { path: "/login_middle", title: "登录", screen: NotBuiltScreen },
    bindMobile: { path: "/bind_mobile", title: "绑定手机号", screen: NotBuiltScreen },
    collectUserInfo: { path: "/collect_user_info", title: "个人信息", screen: NotBuiltScreen },
    loginTip: { path: "/loginTip", title: "登录温馨提示", screen: NotBuiltScreen },
  },
  texts,
};
