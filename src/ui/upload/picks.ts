import { showToast } from "../../core/dialogs/dialogs";
import { globalRouter } from "../../core/router/RouterManager";

/** One function for each upload: whether the learner is still on its page. On another page nothing waits for it. */
const underWay = new Set<() => boolean>();

/** Files that the learner has chosen, on their way to the server. */
export const picks = {
  /** Call the result when the upload has ended. */
  begin(): () => void {
    const isOnPage = globalRouter.followPage();
    underWay.add(isOnPage);
    return () => underWay.delete(isOnPage);
  },

  /** Ask before a form is sent: a file that is still on its way would be missing from it. The learner is told. */
  areDone(): boolean {
    if (![...underWay].some((isOnPage) => isOnPage())) return true;
    showToast("图片上传中，请稍候");
    return false;
  },

  /** Nothing waits for them any more. */
  forget: () => underWay.clear(),
};
