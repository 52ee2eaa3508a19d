import {
  type ConfirmOptions,
  closeAlert,
  isAlertOpen,
  showNoPromiseConfirm,
} from "../../../core/dialogs/dialogs";

/** A page's dialog: while it is open, whatever else the page would ask or tell waits for another time. */
export class OneDialog {
  private key = 0;

  show(options: ConfirmOptions, closesAfter?: number): void {
    if (isAlertOpen(this.key)) return;
    const key = showNoPromiseConfirm(options);
    this.key = key;
    if (closesAfter) setTimeout(() => closeAlert(key), closesAfter);
  }
}
