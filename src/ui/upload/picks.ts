import { showToast } from "../../core/dialogs/dialogs";
import { globalRouter } from "../../core/router/RouterManager";

/** Each tells whether the learner is still on its page: what they have left behind holds nothing up. */
const underWay = new Set<() => boolean>();

/** Files on their way from the phone's album or camera to the server. */
export const picks = {
  /** Gives what tells that it has ended. */
  begin(): () => void {
    const isOnPage = globalRouter.followPage();
    underWay.add(isOnPage);
    return () => underWay.delete(isOnPage);
  },

  /** For a form that is about to be sent: whatever is still under way would be missing from it. */
  areDone(): boolean {
    if (![...underWay].some((isOnPage) => isOnPage())) return true;
    showToast("图片上传中，请稍候");
    return false;
  },

  /** Waits for none of them any more. */
  forget: () => underWay.clear(),
};
