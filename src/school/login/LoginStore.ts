import { onlyNewest } from "../../core/answersInOrder";
import { type PlainRecord, plainToClass, readRecord } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import { errand, type Here, stayHere } from "../../core/errand";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { NativeAction } from "../../core/host/NativeAction";
import { withLoadingDialog } from "../../core/host/withLoadingDialog";
import { Refusal } from "../../core/http/Refusal";
import { makeStore } from "../../core/makeStore";
import { isIOS, isWeb } from "../../core/platform/platform";
import { readMapManager } from "../../core/router/ReadMapManager";
import { globalRouter, routeTo } from "../../core/router/RouterManager";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { tabStorage } from "../../core/storage/tabStorage";
import { checkEmptyValue } from "../../core/text/checkEmpty";
import { INTERRUPTED, StorageKeyConstant } from "../common/storageKeys";
import { globalStore } from "../globalStore";
import { ports } from "../ports";
import { storedLogin } from "../session/AccountStore";
import { beginAnew, goOn, isSigningIn, offerLoginCoupons } from "./afterLogin";
import { InputCheckHelper } from "./InputCheckHelper";
import { CaptchaBean, LoginApi, LoginReplyBean } from "./LoginApi";
import { LoginEvent, OauthLoginType } from "./loginVocabulary";
import { carriedTarget, OauthLoginHandler } from "./OauthLoginHandler";

/** The two pages of the login screen. */
const LoginPage = { PWD: 1, SMS: 2 } as const;
type LoginPage = (typeof LoginPage)[keyof typeof LoginPage];

interface SignedIn {
  /** The learner has told all that the school asks. */
  isAfterCollect?: boolean;
  isGuest?: boolean;
}

/** The form of the login screen, and the end of every sign-in, whichever way it came. */
export class LoginStore {
  mobile = "";
  passWord = "";
  smsCode = "";
  captcha = new CaptchaBean();
  captchaText = "";
  /** The password page is shown, not that of the SMS code. */
  isPwdPage = false;
  isCheckProtocolPass = false;

  codeLoginErrorCount = 0;
  private readonly attempt = onlyNewest();
  /** The answer that waits for the learner's details. The device keeps it, too, where it can. */
  private waiting: PlainRecord | undefined;
  loginHandler = new OauthLoginHandler();

  constructor() {
    makeStore(this);
  }

  // The form

  initLogin(): void {
    this.emptyForm();
    this.isPwdPage = false;
    this.isCheckProtocolPass = isWeb();
  }

  emptyForm(): void {
    this.mobile = "";
    this.passWord = "";
    this.smsCode = "";
    this.setCaptcha(new CaptchaBean());
    this.codeLoginErrorCount = 0;
  }

  setMobile(mobile: string): void {
    this.mobile = mobile;
  }

  setPassWord(passWord: string): void {
    this.passWord = passWord;
  }

  setSmsCode(smsCode: string): void {
    this.smsCode = smsCode;
  }

  /** Each picture has its own digits. */
  setCaptcha(captcha: CaptchaBean): void {
    this.captcha = captcha;
    this.captchaText = "";
  }

  setCaptchaText(captchaText: string): void {
    this.captchaText = captchaText;
  }

  switchLoginPage(): void {
    this.isPwdPage = !this.isPwdPage;
    this.resetCheckProtocol();
  }

  switchCheckProtocol(): void {
    this.isCheckProtocolPass = !this.isCheckProtocolPass;
  }

  resetCheckProtocol(): void {
    this.isCheckProtocolPass = false;
  }

  checkProtocolPass(): boolean {
    if (isWeb() || this.isCheckProtocolPass) return true;
    showToast("请同意并勾选《服务协议》和《隐私政策》");
    return false;
  }

  isShowCaptcha(): boolean {
    return this.captcha.img !== "";
  }

  getCaptcha = errand(async () => this.setCaptcha(await LoginApi.getCaptcha()));

  /** After a failed SMS sign-in or code the form asks for a picture captcha, a new one each time. */
  codeErrorCount(): void {
    this.codeLoginErrorCount++;
    void this.getCaptcha();
  }

  forgetPwd(): void {
    routeTo("passWord", { mobile: this.mobile });
  }

  // Signing in by mobile number

  /** By page: on a form that was opened anew, a press mustn't join an attempt that still waits for its answer. */
  login(): Promise<void> {
    return this.signIn(globalRouter.getCurrentRoute()?.key);
  }

  private signIn = errand(async (here, _page?: string) => {
    if (!this.checkProtocolPass()) return;
    await withLoadingDialog(this.isPwdPage ? this.loginByPwd(here) : this.loginByCode(here));
  });

  private async loginByPwd(here: Here): Promise<void> {
    const { mobile, passWord } = this;
    if (!InputCheckHelper.isLoginByPwdPass(mobile, passWord)) return;
    await this.requestApi(LoginApi.loginByPwd(mobile, passWord), here);
  }

  private async loginByCode(here: Here): Promise<void> {
    const isComplete =
      (!this.isShowCaptcha() || InputCheckHelper.isCaptchaPass(this.captchaText)) &&
      InputCheckHelper.isMobileAndSmsCodePass(this.mobile, this.smsCode);
    if (!isComplete) return;
    const { is_new_user } = await LoginApi.checkNewUser(this.mobile);
    if (is_new_user === 1 && (await globalStore.campusStore.hasChoice())) {
      // Once the learner has chosen where to register, that screen calls `loginRequest`.
      here(() => globalRouter.redirect("campus", { source: "register" }));
      return;
    }
    // It reads the form again, which may be another one by now.
    await here(this.loginRequest);
  }

  loginRequest(): Promise<void> {
    const { mobile, smsCode, captchaText, captcha } = this;
    const request = LoginApi.loginByCode(mobile, smsCode, {
      captcha: captchaText,
      key: captcha.key,
    });
    return this.requestApi(request, stayHere());
  }

  private async requestApi(request: Promise<unknown>, here: Here): Promise<void> {
    const page = this.isPwdPage ? LoginPage.PWD : LoginPage.SMS;
    const isNewest = this.attempt();
    let reply: unknown;
    try {
      reply = await request;
    } catch (failure) {
      // Without an answer nobody knows whether the code was wrong.
      if (page === LoginPage.SMS && failure instanceof Refusal) this.codeErrorCount();
      throw failure;
    } finally {
      NativeAction.hideLoadingDialog();
    }
    // A newer attempt replaces this one.
    if (!isNewest()) return;

    const login = plainToClass(LoginReplyBean, reply);
    if (needsWeChat(login)) {
      // Signing in with a WeChat account ties it to the number.
      here(() => this.loginHandler.start(OauthLoginType.weChat, login.mobile));
      return;
    }
    await handleNewUser(login, page);
    await this.loginSuccessHandler(reply);
  }

  // The end of every sign-in

  /** Ends it with the answer, unless the learner has tried again or signed in elsewhere meanwhile. */
  async signInWith(request: Promise<unknown>): Promise<void> {
    const isNewest = this.attempt();
    const reply = await request;
    if (isNewest()) await this.loginSuccessHandler(reply);
  }

  async loginSuccessHandler(
    reply: unknown,
    { isAfterCollect = false, isGuest = false }: SignedIn = {},
  ): Promise<void> {
    const { default_pass: _, ...record } = readRecord(reply) ?? {};
    const { id, remember_token, need_collect_data } = plainToClass(LoginReplyBean, record);
    if (!remember_token) throw reply;
    const here = stayHere();
    if (isIOS()) record.isVisitorLogin = isGuest;
    // Only a host asks for the number.
    if (isWeb()) delete record.mobile;
    NativeAction.saveLoginInfo(JSON.stringify(record));
    NativeAction.checkAppPurchaseReceiptPay();
    await StorageHelper.save(StorageKeyConstant.LOGIN_INFO, record);

    if (need_collect_data && !isAfterCollect) {
      // That screen reads the record and comes back here once the learner has told what the school asks.
      this.waiting = record;
      const { params } = globalRouter.getCurrentRoute() ?? {};
      const ask = () => {
        this.emptyForm();
        globalRouter.redirect("collectUserInfo", { ...carriedTarget(), ...params });
        return true;
      };
      if (!isSigningIn() || !here(ask)) await this.giveUp();
      return;
    }
    globalStore.accountStore.loginSuccess(remember_token, id, isGuest);
    this.closeLogin(isAfterCollect);
  }

  /** The answer to a sign-in for which the school wants to know more. */
  async getWaiting(): Promise<PlainRecord> {
    const stored = this.waiting ?? (await StorageHelper.get(StorageKeyConstant.LOGIN_INFO));
    return readRecord(stored) ?? {};
  }

  /** The learner has left without the details that the school asks for. Nobody else may go on with their sign-in. */
  async giveUp(): Promise<void> {
    const { accountStore } = globalStore;
    const { waiting } = this;
    this.waiting = undefined;
    const stored = await StorageHelper.get(StorageKeyConstant.LOGIN_INFO);
    // The stored answer may also be that of a completed sign-in, perhaps in another tab.
    const counting = ["", accountStore.token, (await storedLogin()).token];
    const isGivenUp = (reply: unknown) =>
      !counting.includes(plainToClass(LoginReplyBean, reply).remember_token);
    if (isGivenUp(stored)) StorageHelper.save(StorageKeyConstant.LOGIN_INFO, {});
    // The host has the answer also where the device couldn't store it.
    else if (!isGivenUp(waiting)) return;
    if (!accountStore.isLogin) NativeAction.nativeLogout();
  }

  closeLogin(isForced = false): void {
    this.leaveSignIn(isForced);
    offerLoginCoupons();
  }

  /**
   * Closes the form, and leaves for where the learner wanted to go. `isAnew` leaves whatever is open: it is somebody
   * else's.
   */
  leaveSignIn(isForced = false, isAnew = false): void {
    // An attempt that still waits for its answer no longer counts.
    this.attempt();
    const interrupted = tabStorage.get(INTERRUPTED);
    const isOthers = interrupted && interrupted !== String(globalStore.accountStore.user_id);
    tabStorage.remove(INTERRUPTED);
    this.emptyForm();
    // A learner who has gone back meanwhile stays on that page.
    if (isAnew || (isOthers && isSigningIn())) beginAnew();
    else if (isSigningIn()) goOn(isForced);
    readMapManager.clearMap();
    sendEvent(LoginEvent.LoginSuccess);
  }
}

const needsWeChat = ({ is_force_bind_wx, wx_openid }: LoginReplyBean) =>
  !NativeAction.isSaasSchool() && is_force_bind_wx === 1 && checkEmptyValue(wx_openid);

/** Shows a new learner the password that they have been given; settles once the notice is gone. */
async function handleNewUser(login: LoginReplyBean, page: LoginPage): Promise<void> {
  if (page !== LoginPage.SMS || login.first_login !== 1) return;
  try {
    await ports.showInitialPassword(login.default_pass);
  } catch {
    // The notice could not be loaded. The learner is in all the same, and can set a password.
  }
}
