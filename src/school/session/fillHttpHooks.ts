import { httpHooks } from "../../core/http/httpHooks";
import { isWeb } from "../../core/platform/platform";
import { globalRouter } from "../../core/router/RouterManager";
import { tabStorage } from "../../core/storage/tabStorage";
import { INTERRUPTED } from "../common/storageKeys";
import { globalStore } from "../globalStore";
import { HttpUpdateUrl } from "../sites/HttpUpdateUrl";

/** Tells the HTTP client who is signed in and at which campus, and does what the server says about either. */
export function fillHttpHooks(): void {
  Object.assign(httpHooks, {
    baseUrl: HttpUpdateUrl.getNativeBaseUrl,
    token: () => globalStore.accountStore.getToken(),
    learner: () => globalStore.accountStore.learner,
    schoolId: () => globalStore.campusStore.getSchoolId(),
    async onSessionEnd({ clearSchool, goLoginAction, purpose, isOnPage }) {
      const { accountStore } = globalStore;
      // Somebody has signed in in another tab since: this one goes on with their session.
      if (isWeb() && (await accountStore.follow()) && accountStore.isLogin) return;
      // No sign-in opens for a visitor who has left the page that asks, or has just declined and only looks at pages.
      const isContent = !isOnPage || (purpose === "read" && accountStore.hasDeclined());
      if (!accountStore.isLogin && isContent) return;
      accountStore.loginOut(clearSchool);
      const isInterrupted = accountStore.isInterrupted();
      accountStore.goLogin(goLoginAction, isWeb());
      if (isInterrupted) tabStorage.set(INTERRUPTED, String(accountStore.user_id));
    },
    onSchoolDisable() {
      const { campusStore, learner } = globalStore;
      campusStore.setCurrentSchoolById(learner.userInfo.origin_school_id);
      globalRouter.popToRoot("home");
    },
  } satisfies typeof httpHooks);
}
