/**
 * Holds the sign-in's texts and adds their keys to the dictionary's type.
 */
export const texts = {
  login: "登录",
  loginOrRegister: "登录/注册",
  captchaPlaceHolder: "请输入图形验证码",
  bindMobile: "绑定手机号",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
