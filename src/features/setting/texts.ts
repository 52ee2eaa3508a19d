/**
 * Holds the settings' titles and adds their keys to the app-wide `Texts` type by declaration
 * merging, so the type follows this object.
 */
export const texts = {
  setting: "设置",
  mobileVerify: "账号验证",
  passWord: "设置密码",
  confirmCancellation: "确认注销",
  aboutUs: "关于我们",
  personalInformation: "个人信息",
  parentalSupervision: "家长监管",
  setInfo: "信息设置",
  realName: "实名认证",
  feedback: "意见反馈",
  myFeedback: "我的反馈",
  currentVersion: "当前版本",
  regulatoryDetails: "家长监管",
  cancellation: "注销账号",
  mobile: "手机号",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
