import { classToPlain, noFile, noId, type PlainRecord, plainToClass } from "../../core/beans";
import { NativeAction } from "../../core/host/NativeAction";
import { Http } from "../../core/http/Http";
import type { HttpOptions } from "../../core/http/HttpClient";
import { path } from "../../core/http/path";
import { encryptPassword } from "../common/encryptPassword";
import { getCoupons } from "../main/MainApi";
import { LoginType } from "./loginVocabulary";

export class CaptchaBean {
  /** The address of the picture. */
  img = noFile();
  key = "";
}

/** What the app reads of the reply to a sign-in. */
export class LoginReplyBean {
  id = noId();
  /** The session's token. */
  remember_token = "";
  mobile = "";
  /** 1: the school insists on a WeChat account. */
  is_force_bind_wx = 0;
  wx_openid = "";
  /** 1: the account has just been created, with the password `default_pass`. */
  first_login = 0;
  default_pass = "";
  /** The school wants to know more of the learner before the sign-in counts. */
  need_collect_data = false;
}

/** Ties a mobile number to an outside account. Apple's go by names of their own. */
export class BindMobileBean {
  /** A `LoginType` value. */
  type = 0;
  mobile = "";
  sms_code = "";
  openid = "";
  unionid = "";
  access_token = "";
  apple_openid = "";
  jwt_token = "";
}

class NewUserReply {
  is_new_user = 0;
}

interface OutsideAccount {
  openid: string;
  unionid: string;
  access_token: string;
  /** The number that the account shall be tied to, if there is one already. */
  mobile: string;
}

export const LoginApi = {
  /** Every sign-in but that of WeChat's own page. A password among the fields travels enciphered. */
  async login(type: number, fields: PlainRecord, options?: HttpOptions): Promise<unknown> {
    const body: PlainRecord = {
      ...fields,
      type,
      client: 1,
      device_id: NativeAction.getDeviceId(),
      prefix_mobile: "086",
    };
    if (Object.hasOwn(body, "password"))
      body.password = await encryptPassword(String(body.password));
    // A sign-in adds nothing, so after a lost answer it may be sent again.
    return Http.postToRead("api/app/login", body, undefined, options);
  },

  loginByPwd: (mobile: string, password: string, extra: PlainRecord = {}) =>
    LoginApi.login(LoginType.PWD, { mobile, password, ...extra }),

  /** The loading cover shows that it is busy: after the choice of a campus it runs without a press. */
  loginByCode: (mobile: string, sms_code: string, extra: PlainRecord = {}) =>
    LoginApi.login(LoginType.SMS_CODE, { mobile, sms_code, ...extra }, { showLoading: true }),

  /** Resolves to the whole envelope: for an unknown WeChat account its `msg` names the identity. */
  loginByWebWx: (code: string, mobile = ""): Promise<unknown> =>
    Http.load("api/app/login")
      .body({ type: LoginType.WXH5, code, mobile })
      // It runs without a press, so no control shows that it is busy.
      .options({ showLoading: true, deviceType: "WXH5" })
      .originResponse()
      .purpose("read")
      .post(),

  loginByOauth: (type: LoginType, account: OutsideAccount) => LoginApi.login(type, { ...account }),

  loginByGuest: () =>
    LoginApi.login(LoginType.GUEST, {}, { header: { DeviceId: NativeAction.getDeviceId() } }),

  loginByApple: (jwt_token: string, apple_openid: string) =>
    LoginApi.login(LoginType.APPLE, { jwt_token, apple_openid }),

  loginByPwdApple: (password: string, apple_openid: string) =>
    LoginApi.login(LoginType.APPLE, { password, apple_openid }),

  /** Signs in with an outside account and ties a mobile number to it. */
  bindMobile: (bean: BindMobileBean) => LoginApi.login(bean.type, classToPlain(bean)),

  getCaptcha: async () => plainToClass(CaptchaBean, await Http.get("api/app/captcha")),

  checkNewUser: async (mobile: string) =>
    plainToClass(NewUserReply, await Http.get(path`api/app/checkUser/${mobile}`)),

  /** The details that the school asks for; the sign-in is pending, so its token comes along. */
  collectUserInfo: (token: string, options?: HttpOptions) =>
    Http.get("api/app/user/collect", undefined, { ...options, token }),

  /** Sent once more after a lost answer, it changes nothing. */
  setCollectUserInfo: (body: PlainRecord, token: string) =>
    Http.postToRead("api/app/user/collect/set", body, undefined, { token }),

  /** Coupons that the learner may claim after a sign-in. */
  getLoginCoupon: () => getCoupons("api/app/loginCoupon"),
};
