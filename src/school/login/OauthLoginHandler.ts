import { isRecord, type PlainRecord, readRecord } from "../../core/beans";
import { SharePlatForm } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import { openLink } from "../../core/host/openLink";
import { HttpCodeEnum } from "../../core/http/HttpCodeEnum";
import { showFailure } from "../../core/http/showFailure";
import { isWeb } from "../../core/platform/platform";
import { settings } from "../../core/platform/settings";
import { getWebUAInfo, pageUrl } from "../../core/platform/webEnvironment";
import { globalRouter } from "../../core/router/RouterManager";
import { checkEmpty } from "../../core/text/checkEmpty";
import { globalStore } from "../globalStore";
import { LoginApi } from "./LoginApi";
import { LoginType, OauthLoginType } from "./loginVocabulary";

export const OauthLoginHelper = {
  /** The number under which the host knows the service. */
  getOauthPlatForm: (kind: OauthLoginType) =>
    kind === OauthLoginType.qq ? SharePlatForm.QQ : SharePlatForm.WX,
};

/** Stands in the session storage while this browser is away at WeChat's authorisation page. */
const STARTED_HERE = "wechat_login_started";

/** The outside account for which this browser is asking a mobile number. */
const UNBOUND_ACCOUNT = "wechat_unbound_account";

/**
 * Whether a sign-in of this app brought the account that the bind page is given. An address can name any account, and
 * a stranger's must not be tied to the learner's number. Numbers come from the app only; an address holds texts.
 */
export const isOwnAccount = ({ openid, type }: PlainRecord): boolean =>
  typeof type === "number" || (isWeb() && sessionStorage.getItem(UNBOUND_ACCOUNT) === openid);

const text = (value: unknown): string => (typeof value === "string" ? value : "");

const signIn = (reply: unknown) => globalStore.loginStore.loginSuccessHandler(reply);

/** Signs in with an account of WeChat, QQ or Apple, or as a guest. Each flow fills the fields anew. */
export class OauthLoginHandler {
  /** The outside access token, or Apple's identity token. */
  token = "";
  openId = "";
  unionId = "";
  /** Apple gives it in place of a token when the learner has saved one. */
  password = "";
  /** The number to which a forced WeChat account is tied. */
  mobile = "";

  /** Leaves for the service in whichever way there is here. `mobile` is tied to the account that it names. */
  start(kind: OauthLoginType, mobile = ""): void {
    if (!isWeb()) void this.authorLogin(kind, mobile);
    else if (getWebUAInfo()?.weiXin) this.onWebWxTap(mobile);
    // Other browsers can't ask WeChat; that page tells which can.
    else if (!NativeAction.isSaasSchool()) globalRouter.redirect("loginTip");
  }

  /** Asks the host for an outside account and signs in with it. Whoever declines stays on the screen. */
  async authorLogin(kind: OauthLoginType, mobile = ""): Promise<void> {
    let account: unknown;
    try {
      account = await NativeAction.authorLogin(OauthLoginHelper.getOauthPlatForm(kind));
    } catch {
      return;
    }
    await this.oauthLogin({ ...readRecord(account), oauthType: kind }, mobile);
  }

  /** Takes the host's account, a record or its JSON text, with its kind as `oauthType`. */
  async oauthLogin(account: unknown, mobile = ""): Promise<void> {
    const { oauthType, access_token, unionid, openId } = readRecord(account) ?? {};
    this.token = text(access_token);
    this.unionId = text(unionid);
    this.openId = text(openId);
    this.mobile = mobile;
    if (oauthType === OauthLoginType.weChat) await this.oauthLoginRequest(LoginType.WE_CHAT);
    if (oauthType === OauthLoginType.qq && (await this.queryQqLoginUnionId())) {
      await this.oauthLoginRequest(LoginType.QQ);
    }
  }

  /** Asks QQ whose token it is; false when QQ doesn't tell. */
  async queryQqLoginUnionId(): Promise<boolean> {
    const query = `unionid=1&access_token=${encodeURIComponent(this.token)}`;
    try {
      const response = await fetch(`${settings.qqIdentityUrl}/oauth2.0/me?${query}`, {
        headers: { Accept: "application/json", "Content-Type": "application/json" },
      });
      const reply = await response.text();
      // The record stands inside a function call.
      const identity = readRecord(reply.slice(reply.indexOf("{"), reply.lastIndexOf("}") + 1));
      this.openId = text(identity?.openid);
      this.unionId = text(identity?.unionid).replace("UID_", "");
    } catch {
      this.openId = "";
    }
    if (!this.openId) showFailure(null);
    return this.openId !== "";
  }

  oauthLoginRequest(type: LoginType): Promise<void> {
    const { openId: openid, unionId: unionid, token: access_token, mobile } = this;
    return LoginApi.loginByOauth(type, { openid, unionid, access_token, mobile }).then(
      (reply) => this.bindMobileOrLogin(reply, type),
      showFailure,
    );
  }

  /** The server answers with nothing while no account belongs to the outside one. */
  bindMobileOrLogin(reply: unknown, type: LoginType): void {
    if (!checkEmpty(reply)) {
      signIn(reply);
      return;
    }
    globalRouter.replace("bindMobile", {
      openid: this.openId,
      type,
      unionid: this.unionId,
      access_token: this.token,
    });
  }

  /** Takes what the host tells once its Apple button was used. */
  async appleLogin(event: unknown): Promise<void> {
    const account = readRecord(event);
    if (!account) return;
    this.token = text(account.jwt_token);
    this.openId = text(account.apple_openid);
    this.unionId = "";
    this.password = text(account.password);
    await this.appleLoginRequest();
  }

  appleLoginRequest(): Promise<void> {
    if (!this.token) {
      return LoginApi.loginByPwdApple(this.password, this.openId).then(signIn, showFailure);
    }
    return LoginApi.loginByApple(this.token, this.openId).then(
      (reply) => this.bindMobileOrLogin(reply, LoginType.APPLE),
      (failure: unknown) => {
        const isUnknown = isRecord(failure) && failure.code === HttpCodeEnum.ERROR_INTERCEPT;
        if (isUnknown) this.bindMobileOrLogin(null, LoginType.APPLE);
        else showFailure(failure);
      },
    );
  }

  touristLogin(): Promise<void> {
    return LoginApi.loginByGuest().then(
      (reply) => globalStore.loginStore.loginSuccessHandler(reply, { isGuest: true }),
      showFailure,
    );
  }

  /** Leaves the page for WeChat's authorisation; `webWxLogin` goes on when the browser comes back. */
  onWebWxTap(mobile = ""): void {
    const { returnName, returnParams } = globalRouter.getCurrentRoute()?.params ?? {};
    const { origin, pathname } = new URL(pageUrl());
    const { configs, oauthConfig } = globalStore.configStore;
    const page = origin + pathname;
    const relay = configs.system_webConfig?.login_auth_url || origin;
    const redirect = NativeAction.isSaasSchool()
      ? `${relay}/h5/login-middle?saas_redirect_url=${encodeURIComponent(page)}`
      : page;
    const state = JSON.stringify({
      url: origin,
      returnParams: checkEmpty(returnParams) ? {} : returnParams,
      returnName: checkEmpty(returnName) ? "person" : returnName,
      mobile,
    });

    sessionStorage.setItem(STARTED_HERE, "1");
    openLink(
      `${settings.wechatAuthUrl}/connect/oauth2/authorize?appid=${encodeURIComponent(oauthConfig.mpLogin.appId)}` +
        `&redirect_uri=${encodeURIComponent(redirect)}&response_type=code&scope=snsapi_userinfo` +
        `&state=${encodeURIComponent(state)}#wechat_redirect`,
    );
  }

  async webWxLogin(): Promise<void> {
    if (!getWebUAInfo()?.weiXin) return;
    // A link with somebody else's code must not sign this learner in to that account.
    const startedHere = sessionStorage.getItem(STARTED_HERE) !== null;
    sessionStorage.removeItem(STARTED_HERE);
    // The parameters of the page address. The address itself has lost the code by now.
    const { code, state } = globalRouter.getCurrentRoute()?.params ?? {};
    if (!code || !startedHere) return;

    const { mobile, returnName, returnParams } = readRecord(state) ?? {};
    let envelope: unknown;
    try {
      envelope = await LoginApi.loginByWebWx(text(code), text(mobile));
    } catch (failure) {
      showFailure(failure);
      return;
    }
    const { data, msg } = readRecord(envelope) ?? {};
    if (isRecord(data) && data.id) {
      globalStore.loginStore.loginSuccessHandler(data, {
        returnName: text(returnName),
        returnParams,
      });
      return;
    }
    const [unionid = "", openid] = text(msg).split(",");
    if (!openid) {
      showFailure(null);
      return;
    }
    // The page may be loaded anew while the learner looks up the SMS code.
    sessionStorage.setItem(UNBOUND_ACCOUNT, openid);
    globalRouter.replace("bindMobile", {
      openid,
      unionid,
      type: LoginType.WXH5,
      returnName: text(returnName),
      returnParams: readRecord(returnParams) ?? undefined,
    });
  }
}
