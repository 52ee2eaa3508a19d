import { overlays } from "../../core/dialogs/overlays";

/** Notices with a time of their own; `showToast` shows the common ones. */
export const Toast = {
  info: (text: string, seconds = 2): void => overlays.showToast(text, seconds),
};
