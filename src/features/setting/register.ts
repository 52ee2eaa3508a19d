import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const setting = {
  routes: {
    setting: { path: "setting", title: "设置", screen: NotBuiltScreen },
    passWord: { path: "password", title: "设置密码", screen: NotBuiltScreen },
    aboutUs: { path: "about_us", title: "关于我们", screen: NotBuiltScreen },
    agreement: { path: "agreement", screen: lazyScreen(() => import("./AgreementScreen")) },
    parentalSupervision: {
      path: "parental_supervision",
      title: "家长监管",
      screen: NotBuiltScreen,
    },
    regulatoryDetails: { path: "regulatory_details", title: "家长监管", screen: NotBuiltScreen },
    realName: { path: "real_name", title: "实名认证", screen: NotBuiltScreen },
    certificationPassed: { path: "certification_pass", title: "实名认证", screen: NotBuiltScreen },
    feedback: { path: "feedback", title: "意见反馈", screen: NotBuiltScreen },
    myFeedback: { path: "myFeedback", title: "我的反馈", screen: NotBuiltScreen },
    currentVersion: { path: "current_version", title: "当前版本", screen: NotBuiltScreen },
    cancellation: { path: "cancellation", title: "注销账号", screen: NotBuiltScreen },
    mobileVerify: { path: "mobile_verify", title: "账号验证", screen: NotBuiltScreen },
    confirmCancellation: {
      path: "confirm_cancellation",
      title: "确认注销",
      screen: NotBuiltScreen,
    },
    personalInformation: {
      path: "personal_information",
      title: "个人信息",
      screen: NotBuiltScreen,
    },
    setInfo: { path: "set_info", title: "信息设置", screen: NotBuiltScreen },
    modifyMobileVerify: { path: "verify_current_Phone", title: "手机号", screen: NotBuiltScreen },
    currentMobile: { path: "current_Phone", title: "手机号", screen: NotBuiltScreen },
    modifyPhone: { path: "modify_Phone", title: "更换手机号", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
