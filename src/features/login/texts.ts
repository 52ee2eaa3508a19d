export const texts = {
  login: "登录",
  loginOrRegister: "登录/注册",
  codeLoginOrRegister: "验证码登录/注册",
  loginByPwd: "密码登录",
  forgetPwd: "忘记密码?",
  registerHint: " 未注册的手机号登录时将自动注册",
  serviceProtocol: "《服务协议》",
  protectProtocol: "《隐私政策》",
  serviceSaasProtocol: " 服务协议 ",
  protectSaasProtocol: " 隐私政策 ",
  and: "和",
  loginAgreeHintAndroid: "请阅读并同意",
  loginAgreeHint: "登录即代表您已阅读并同意",
  captchaPlaceHolder: "请输入图形验证码",
  bindMobile: "绑定手机号",
  userInfo: "个人信息",
  loginTip: "登录温馨提示",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
