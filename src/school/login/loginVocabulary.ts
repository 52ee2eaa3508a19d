import type { TextInputProps } from "react-native";
import { readCode, readIdNumber, readMobile } from "../../core/text/typedNumber";

/** The words of signing in that the server, the host and the screens share. */

export const LoginType = {
  PWD: 1,
  SMS_CODE: 2,
  QQ: 3,
  WE_CHAT: 4,
  GUEST: 8,
  APPLE: 9,
  /** WeChat's own authorisation page, in the web build. */
  WXH5: 10,
} as const;
export type LoginType = (typeof LoginType)[keyof typeof LoginType];

/** Kinds of an outside account that the host can ask for. */
export const OauthLoginType = { qq: 1, weChat: 2, apple: 3 } as const;
export type OauthLoginType = (typeof OauthLoginType)[keyof typeof OauthLoginType];

/** Somebody has signed in: whatever depends on the learner loads again. */
export const LoginEvent = { LoginSuccess: "LoginSuccess" } as const;

/** The text fields of the sign-in forms, by kind. `autoComplete` tells phones and browsers what they may fill in. */
export const INPUT_TYPE_PROP_CONFIG = {
  password: field("请输入密码", 16, "current-password", "default", true),
  newPassWord: field("请输入新密码", 16, "new-password", "default", true),
  mobile: { ...field("请输入手机号", 11, "tel-national"), read: readMobile },
  smsCode: { ...field("请输入验证码", 6, "one-time-code"), read: readCode },
  imageCode: field("", 4, "off"),
  realName: field("请填写学员真实姓名", 18, "name", "default"),
  idNumber: { ...field("请填写学员真实身份证号", 18, "off", "default"), read: readIdNumber },
};
export type InputType = keyof typeof INPUT_TYPE_PROP_CONFIG;

function field(
  placeholder: string,
  maxLength: number,
  autoComplete: TextInputProps["autoComplete"],
  keyboardType: TextInputProps["keyboardType"] = "numeric",
  secureTextEntry = false,
) {
  return { placeholder, maxLength, autoComplete, keyboardType, secureTextEntry };
}

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [LoginEvent.LoginSuccess]: undefined;
  }
}
