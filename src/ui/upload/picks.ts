import { showToast } from "../../core/dialogs/dialogs";

/** Files on their way from the phone's album or camera to the server. */
export const picks = {
  underWay: 0,

  /** For a form that is about to be sent: whatever is still under way would be missing from it. */
  areDone(): boolean {
    if (this.underWay === 0) return true;
    showToast("图片上传中，请稍候");
    return false;
  },
};
