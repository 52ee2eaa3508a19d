import { runInAction } from "mobx";
import { type Id, noId, plainToClass } from "../../core/beans";
import { closeImageSelectModal, closeModal } from "../../core/dialogs/dialogs";
import { overlays } from "../../core/dialogs/overlays";
import { SharePlatForm } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import { askTwiceForLearner } from "../../core/http/askTwice";
import { makeStore } from "../../core/makeStore";
import { isWeb } from "../../core/platform/platform";
import {
  clearLoginCookies,
  getCookieHeader,
  getWebUAInfo,
} from "../../core/platform/webEnvironment";
import { ReadMapConst, type ReturnPage, readMapManager } from "../../core/router/ReadMapManager";
import { globalRouter } from "../../core/router/RouterManager";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { tabStorage } from "../../core/storage/tabStorage";
import { TaskTypeEnum, taskStartManager } from "../../core/tasks";
import { CommonApi } from "../common/CommonApi";
import { forgetSearches } from "../common/searchHistories";
import { INTERRUPTED, LOGIN, StorageKeyConstant } from "../common/storageKeys";
import type { UserInfoBean } from "../common/UserInfoBean";
import { globalStore } from "../globalStore";
import { Learner } from "../Learner";

/** The session as it is stored. */
class LoginRecord {
  isLogin = false;
  isGuest = false;
  user_id = noId();
  token = "";
}

const SIGNED_OUT = { isLogin: false, isGuest: false, token: "" };

/** Without a token that a request can carry nobody is signed in, whatever a damaged record says. */
export async function storedLogin(): Promise<LoginRecord> {
  const stored = await StorageHelper.get(LOGIN);
  const record = plainToClass(LoginRecord, stored);
  const { token } = getCookieHeader();
  // An app around this page tells its learner's token alone, without their id. It counts until they sign out here.
  const isHosts = token && token !== record.token && (record.isLogin || stored === null);
  if (isHosts) return Object.assign(new LoginRecord(), { isLogin: true, token });
  return /^[!-~]+$/.test(record.token) ? record : new LoginRecord();
}

/** The session. After a sign-out the other fields keep their values, so ask `isLogin` first. */
export class AccountStore {
  isLogin = false;
  isGuest = false;
  user_id: Id = 0;
  /** The last one who has signed in. All other code asks `globalStore.learner`. */
  learner = new Learner();
  token = "";
  /** The learner has gone back from the login screen, and opened no other page since. */
  hasDeclined = () => false;
  /** The learner is still on the page on which the last session has ended. */
  isInterrupted = () => false;
  /** Pages of the last session are still open. */
  hasLeftPages = () => false;
  /** The session is that of an earlier start; nobody has signed in since. */
  isRestored = false;
  /** The token that was stored when this page last looked. Where the device can't store any, it isn't the session's. */
  storedToken = "";
  /** The last request for the profile. */
  profile?: Promise<UserInfoBean>;

  constructor() {
    makeStore(this);
    this.configTokenTask();
  }

  /** The token comes first, so that every other start-up request carries it. */
  configTokenTask(): void {
    taskStartManager.addTask(this.tokenTask, TaskTypeEnum.TOKEN);
    taskStartManager.addTask(this.userInfoTask, TaskTypeEnum.NORMAL);
  }

  async tokenTask(): Promise<void> {
    const { token } = await storedLogin();
    this.storedToken = token;
    runInAction(() => {
      this.token = token;
    });
  }

  async userInfoTask(): Promise<void> {
    const { isLogin, isGuest, user_id, token } = await storedLogin();
    runInAction(() => {
      this.user_id = user_id;
    });
    const profile = this.loadUseInfo();
    // The first page stands without the profile, unless that alone tells who has signed in.
    const isUnknown = isLogin && !user_id;
    if (isUnknown) await profile;
    // It may come so late that somebody has signed in or out meanwhile.
    if (isUnknown && token !== this.token) return;
    runInAction(() => {
      this.isGuest = isGuest;
      this.isLogin = isLogin && this.user_id !== 0;
      this.isRestored = this.isLogin;
    });
    if (isUnknown && this.isLogin) globalStore.loginStore.leaveSignIn();
  }

  setLoginStatus(isLogin: boolean): void {
    this.isLogin = isLogin;
  }

  /** The token of requests. A page inside the app's web view has it from the app. */
  getToken(): string {
    return getCookieHeader().token || this.token;
  }

  async loadUseInfo(): Promise<void> {
    // Where no answer comes, the profile stays as it was.
    if (this.token) await this.renewUserInfo().catch(() => undefined);
  }

  async renewUserInfo(): Promise<void> {
    this.profile = askTwiceForLearner(CommonApi.getUserInfo);
    await this.learner.renew("userInfo", this.profile);
    runInAction(() => {
      this.user_id ||= this.learner.userInfo.id;
    });
  }

  loginSuccess(token: string, userId: Id, isGuest: boolean): void {
    // The app around the page may have set those of another learner.
    clearLoginCookies();
    const isOther = this.user_id !== 0 && userId !== this.user_id;
    this.begin({ isLogin: true, isGuest, user_id: userId, token });
    void this.store(isOther);
  }

  /** The searches go first: other tabs follow the stored session, and mustn't find those of the learner before. */
  private async store(isOver: boolean): Promise<void> {
    if (isOver) await forgetSearches();
    const { isLogin, isGuest, user_id, token } = this;
    const session = isLogin ? { isLogin, isGuest, user_id, token } : SIGNED_OUT;
    try {
      await StorageHelper.saveWithPromise(LOGIN, session);
      this.storedToken = session.token;
    } catch {
      this.storedToken = (await storedLogin()).token;
    }
  }

  private begin(session: LoginRecord): void {
    const { learner: before } = globalStore;
    if (session.user_id !== this.user_id) this.learner = new Learner();
    // A visitor who was invited is this learner.
    if (!this.isLogin && before.inviter) {
      this.learner.set({ inviter: before.inviter });
      before.set({ inviter: "" });
    }
    Object.assign(this, session);
    this.isRestored = false;
    void this.loadUseInfo();
    // Before they buy anything, so that whoever has recommended it earns by it.
    void globalStore.distributeStore.bindDistribute();
  }

  /**
   * Another tab may have signed somebody in or out since this one last looked, or while the browser kept this page for
   * the way back. The page goes along and changes nothing that they share. Tells whether there was anything to follow.
   */
  async follow(): Promise<boolean> {
    let session = await storedLogin();
    if ([this.token, this.storedToken].includes(session.token)) return false;
    // A visitor's pages stay open: they are this learner's.
    if (this.token && session.user_id !== this.user_id) {
      this.end();
      overlays.closeAll();
    }
    // First the pages hear that the last session is over. What they still send mustn't go out in the next learner's
    // name.
    await new Promise((resolve) => setTimeout(resolve));
    session = await storedLogin();
    // Only now, so that several requests which find out at once all follow.
    this.storedToken = session.token;
    if (session.isLogin && session.token !== this.token) {
      const isOthers = session.user_id !== this.user_id && this.hasLeftPages();
      this.begin(session);
      globalStore.loginStore.leaveSignIn(false, isOthers);
    }
    return true;
  }

  /** Resolves once the device knows it, too. */
  loginOut(clearSchool = true): Promise<void> {
    // This also runs for a visitor's request that needs a sign-in; their searches stay.
    const isOver = this.isLogin;
    this.end();
    clearLoginCookies();
    const isStored = this.store(isOver);
    StorageHelper.save(StorageKeyConstant.LOGIN_INFO, {});
    if (clearSchool) globalStore.campusStore.clearLocalSchool();
    NativeAction.exitAuthorLogin(SharePlatForm.WX);
    NativeAction.exitAuthorLogin(SharePlatForm.QQ);
    NativeAction.nativeLogout();
    return isStored;
  }

  private end(): void {
    if (this.isLogin) {
      this.isInterrupted = globalRouter.followPage();
      this.hasLeftPages = globalRouter.followPages();
    }
    this.token = "";
    this.isLogin = false;
  }

  /** True when signed in; otherwise opens the login screen. */
  checkLogin(action: "push" | "replace" = "push", isReturnWanted = false): boolean {
    if (!this.isLogin) this.goLogin(action, isReturnWanted);
    return this.isLogin;
  }

  /** Opens the login screen. After the sign-in it leads back here if that is wanted, or if it replaced this screen. */
  goLogin(action: "push" | "replace" = "push", isReturnWanted = false): void {
    // Several requests may find out at once that the session has ended.
    if (globalRouter.isInStack("login")) return;
    const route = globalRouter.getCurrentRoute();
    tabStorage.remove(INTERRUPTED);

    let returnPage: ReturnPage | undefined;
    if (action === "replace" || isReturnWanted) {
      const params = route?.params ?? {};
      returnPage = {
        returnName: route?.name,
        // Android browsers get the record itself.
        returnParams: getWebUAInfo()?.android ? params : JSON.stringify(params),
      };
      readMapManager.set(ReadMapConst.LOGIN_RETRUN_PAGE, returnPage);
    }
    this.hasDeclined = globalRouter.followStack();
    // They would cover the sign-in.
    closeModal();
    closeImageSelectModal();
    const params = isWeb() || globalStore.mainStore.isHasNavList() ? returnPage : undefined;
    if (action === "replace" && params) globalRouter.replace("login", params);
    else globalRouter.redirect("login", params);
  }
}
