import { atMost } from "../../core/atMost";
import { isRecord, type PlainRecord, readRecord } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import { errand, type Here, stayHere } from "../../core/errand";
import { SharePlatForm } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import { openLink } from "../../core/host/openLink";
import { withLoadingDialog } from "../../core/host/withLoadingDialog";
import { HttpCodeEnum } from "../../core/http/HttpCodeEnum";
import { NoAnswer } from "../../core/http/NoAnswer";
import { Refusal } from "../../core/http/Refusal";
import { isWeb } from "../../core/platform/platform";
import { settings } from "../../core/platform/settings";
import { getWebUAInfo, leaveNote, pageUrl, readNote } from "../../core/platform/webEnvironment";
import { globalRouter } from "../../core/router/RouterManager";
import { tabStorage } from "../../core/storage/tabStorage";
import { checkEmpty } from "../../core/text/checkEmpty";
import { globalStore } from "../globalStore";
import { LoginApi } from "./LoginApi";
import { LoginType, OauthLoginType } from "./loginVocabulary";

export const OauthLoginHelper = {
  /** The number under which the host knows the service. */
  getOauthPlatForm: (kind: OauthLoginType) =>
    kind === OauthLoginType.qq ? SharePlatForm.QQ : SharePlatForm.WX,
};

/** Holds a random text in the session storage while this browser is away at WeChat's authorisation page. */
const STARTED_HERE = "wechat_login_started";

/** True from then on until the form has opened again. */
export const isAtWeChat = () => tabStorage.get(STARTED_HERE) !== null;

/** What WeChat brings back unchanged as the `state`, by which a stranger's code is told from an own one. */
export const randomText = () => crypto.getRandomValues(new Uint32Array(2)).join("");

/** The page that many schools share for WeChat. It sends the browser on to a school's own `page`, with WeChat's code. */
export function relayTo(page: string): string {
  const { login_auth_url } = globalStore.configStore.configs.system_webConfig ?? {};
  const relay = login_auth_url || new URL(page).origin;
  return `${relay}/h5/login-middle?saas_redirect_url=${encodeURIComponent(page)}`;
}

/** The note that is left meanwhile at the form's place in the browser's history: whether a page lies below the form. */
const LEFT = { onPage: "WeChat's sign-in above a page", alone: "WeChat's sign-in" };
let note = readNote();

/** The outside account for which this browser is asking a mobile number. */
const UNBOUND_ACCOUNT = "wechat_unbound_account";

/**
 * Whether a sign-in of this app brought the account that the bind page is given. An address can name any account, and
 * a stranger's must not be tied to the learner's number. Numbers come from the app only; an address holds texts.
 */
export const isOwnAccount = ({ openid, type }: PlainRecord): boolean =>
  typeof type === "number" || (isWeb() && tabStorage.get(UNBOUND_ACCOUNT) === openid);

/**
 * The page that the learner wanted when this browser left for WeChat, which gives it back in the address. It counts
 * also when the school refuses the code, and the learner signs in in another way.
 */
export function carriedTarget(): PlainRecord {
  const { returnName, returnParams } =
    readRecord(globalRouter.getCurrentRoute()?.params?.state) ?? {};
  return { returnName, returnParams };
}

/**
 * After a sign-in through WeChat the browser's Back leads to the old form again. Leaves it; false for any other form.
 */
function leaveOldForm(): boolean {
  const { accountStore, loginStore } = globalStore;
  const left = Object.values(LEFT).includes(note) && accountStore.isLogin ? note : "";
  note = "";
  if (left === LEFT.onPage) globalRouter.goBack();
  // The form may be drawn before the navigator can leave it.
  else if (left) setTimeout(() => loginStore.leaveSignIn());
  return left !== "";
}

const text = (value: unknown): string => (typeof value === "string" ? value : "");

/** How long (ms) QQ may take to tell whose token it is. */
const QQ_PATIENCE = 15_000;

const signIn = (reply: unknown) => globalStore.loginStore.loginSuccessHandler(reply);

/** Apple's accounts are refused, where others get an empty reply, while the school doesn't know them. */
function readUnknown(failure: unknown): null {
  if (failure instanceof Refusal && failure.code === HttpCodeEnum.ERROR_INTERCEPT) return null;
  throw failure;
}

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
    // No button offers it then, but a school may insist on it.
    if (kind === OauthLoginType.weChat && !NativeAction.isWeChatAppInstalled())
      showToast("学校要求绑定微信，请先安装微信");
    else if (!isWeb()) this.authorLogin(kind, mobile);
    else if (getWebUAInfo()?.weiXin) this.onWebWxTap(mobile);
    // Other browsers can't ask WeChat; that page tells which can.
    else if (!NativeAction.isSaasSchool()) globalRouter.redirect("loginTip");
  }

  /**
   * Asks the host for an outside account and signs in with it. Whoever declines stays on the screen. No control waits for
   * it: the other app may never answer.
   */
  private authorLogin(kind: OauthLoginType, mobile: string): void {
    const here = stayHere();
    NativeAction.authorLogin(OauthLoginHelper.getOauthPlatForm(kind)).then(
      (account) => here(() => this.oauthLogin({ ...readRecord(account), oauthType: kind }, mobile)),
      () => {},
    );
  }

  /** Takes the host's account, a record or its JSON text, with its kind as `oauthType`. */
  oauthLogin = errand(async (here, account: unknown, mobile: string = "") => {
    const { oauthType, access_token, unionid, openId } = readRecord(account) ?? {};
    this.token = text(access_token);
    this.unionId = text(unionid);
    this.openId = text(openId);
    this.mobile = mobile;
    if (oauthType === OauthLoginType.weChat) {
      await withLoadingDialog(this.oauthLoginRequest(LoginType.WE_CHAT, here));
    }
    if (oauthType === OauthLoginType.qq) await withLoadingDialog(this.qqLoginRequest(here));
  });

  private async qqLoginRequest(here: Here): Promise<void> {
    await this.queryQqLoginUnionId();
    await this.oauthLoginRequest(LoginType.QQ, here);
  }

  /** Asks QQ whose token it is. */
  private async queryQqLoginUnionId(): Promise<void> {
    const query = `unionid=1&access_token=${encodeURIComponent(this.token)}`;
    const response = await atMost(
      QQ_PATIENCE,
      fetch(`${settings.qqIdentityUrl}oauth2.0/me?${query}`, {
        headers: { Accept: "application/json", "Content-Type": "application/json" },
      }),
    );
    const reply = await response.text();
    // The record stands inside a function call.
    const identity = readRecord(reply.slice(reply.indexOf("{"), reply.lastIndexOf("}") + 1));
    this.openId = text(identity?.openid);
    this.unionId = text(identity?.unionid).replace("UID_", "");
    if (!this.openId) throw new NoAnswer("QQ doesn't know the token");
  }

  private async oauthLoginRequest(type: LoginType, here: Here): Promise<void> {
    const { openId: openid, unionId: unionid, token: access_token, mobile } = this;
    const reply = await LoginApi.loginByOauth(type, { openid, unionid, access_token, mobile });
    await here(() => this.bindMobileOrLogin(reply, type));
  }

  /** The server answers with nothing while no account belongs to the outside one. */
  private bindMobileOrLogin(reply: unknown, type: LoginType): Promise<void> | undefined {
    if (!checkEmpty(reply)) return signIn(reply);
    globalRouter.replace("bindMobile", {
      openid: this.openId,
      type,
      unionid: this.unionId,
      access_token: this.token,
    });
    return undefined;
  }

  /** Takes what the host tells once its Apple button was used. */
  appleLogin = errand(async (here, event: unknown) => {
    const account = readRecord(event);
    if (!account) return;
    this.token = text(account.jwt_token);
    this.openId = text(account.apple_openid);
    this.unionId = "";
    this.password = text(account.password);
    await withLoadingDialog(this.appleLoginRequest(here));
  });

  private async appleLoginRequest(here: Here): Promise<void> {
    if (!this.token) {
      const reply = await LoginApi.loginByPwdApple(this.password, this.openId);
      await here(() => signIn(reply));
      return;
    }
    const reply = await LoginApi.loginByApple(this.token, this.openId).catch(readUnknown);
    await here(() => this.bindMobileOrLogin(reply, LoginType.APPLE));
  }

  touristLogin = errand(async (here) => {
    const reply = await withLoadingDialog(LoginApi.loginByGuest());
    await here(() => globalStore.loginStore.loginSuccessHandler(reply, { isGuest: true }));
  });

  /** Leaves the page for WeChat's authorisation; `webWxLogin` goes on when the browser comes back. */
  onWebWxTap(mobile = ""): void {
    const { params } = globalRouter.getCurrentRoute() ?? {};
    const { returnName, returnParams } = { ...carriedTarget(), ...params };
    const { origin, pathname } = new URL(pageUrl());
    const { oauthConfig } = globalStore.configStore;
    const page = origin + pathname;
    const redirect = NativeAction.isSaasSchool() ? relayTo(page) : page;
    const mark = randomText();
    const state = JSON.stringify({
      mark,
      url: origin,
      returnParams: checkEmpty(returnParams) ? {} : returnParams,
      returnName: checkEmpty(returnName) ? "person" : returnName,
      mobile,
    });

    tabStorage.set(STARTED_HERE, mark);
    leaveNote(globalRouter.canGoBack() ? LEFT.onPage : LEFT.alone);
    openLink(
      `${settings.wechatAuthUrl}connect/oauth2/authorize?appid=${encodeURIComponent(oauthConfig.mpLogin.appId)}` +
        `&redirect_uri=${encodeURIComponent(redirect)}&response_type=code&scope=snsapi_userinfo` +
        `&state=${encodeURIComponent(state)}#wechat_redirect`,
    );
  }

  /** Called when the form opens: the browser may be back from WeChat, with a code or without. */
  webWxLogin = errand(async (here) => {
    if (!getWebUAInfo()?.weiXin || leaveOldForm()) return;
    const started = tabStorage.get(STARTED_HERE);
    tabStorage.remove(STARTED_HERE);
    // The parameters of the page address. The address itself has lost the code by now.
    const { code, state } = globalRouter.getCurrentRoute()?.params ?? {};
    if (!code || !started) return;
    // A link with somebody else's code must not sign this learner in to that account. To one of many schools only the
    // code comes back, without the state.
    const isOwn = state ? JSON.stringify(state).includes(started) : NativeAction.isSaasSchool();
    if (!isOwn) return;

    const { mobile, ...target } = readRecord(state) ?? {};
    const { data, msg } = readRecord(await LoginApi.loginByWebWx(text(code), text(mobile))) ?? {};
    if (isRecord(data) && data.id) {
      await here(() => signIn(data));
      return;
    }
    const [unionid = "", openid] = text(msg).split(",");
    if (!openid) throw new NoAnswer("WeChat names no account");
    here(() => {
      // The page may be loaded anew while the learner looks up the SMS code.
      tabStorage.set(UNBOUND_ACCOUNT, openid);
      const returnName = text(target.returnName);
      const returnParams = readRecord(target.returnParams) ?? undefined;
      const type = LoginType.WXH5;
      globalRouter.replace("bindMobile", { openid, unionid, type, returnName, returnParams });
    });
  });
}
