import {
  type ConfirmOptions,
  closeAlert,
  isAlertOpen,
  showNoPromiseConfirm,
} from "../../../core/dialogs/dialogs";

/** A page's only dialog: what the page would ask or tell while it is open is left out. */
export class OneDialog {
  private key = 0;

  show(options: ConfirmOptions, closesAfter?: number): void {
    if (isAlertOpen(this.key)) return;
    const key = showNoPromiseConfirm(options);
    this.key = key;
    if (closesAfter) setTimeout(() => closeAlert(key), closesAfter);
  }
}
