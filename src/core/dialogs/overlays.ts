import { observableShallow } from "mobx";
import type { ReactNode } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { makeStore } from "../makeStore";

/** Toasts, alerts and dialogs that are open. The kit draws them above the navigator. */

export interface DialogButton {
  text: string;
  onPress?: () => unknown;
  style?: StyleProp<TextStyle>;
}

export interface AlertOverlay {
  key: number;
  title: string;
  message: ReactNode;
  buttons: DialogButton[];
  /** The dialog has gone without an answer, with its page. */
  onDismiss?: () => void;
}

export interface ToastOverlay {
  key: number;
  text: string;
  seconds: number;
  /** The page says the same: the toast is read out, but covers nothing. */
  isOnPage?: boolean;
}

/** How a modal host presents a view. */
export interface ModalOptions {
  visible?: boolean;
  children?: ReactNode;
  /** Read out as the name of the dialog. */
  label?: string;
  /** A tap on the dimmed mask closes the dialog. */
  maskClosable?: boolean;
  /** Only its own buttons close it, neither the mask nor Back nor Escape. */
  needsAnswer?: boolean;
  transparent?: boolean;
  /** A sheet at the bottom edge, which keeps clear of a phone's own line there by itself. */
  popup?: boolean;
  animationType?: "slide-up" | "slide-down" | "fade";
  maskStyle?: StyleProp<ViewStyle>;
  style?: ViewStyle;
  styles?: { wrap?: ViewStyle };
}

class Overlays {
  alerts: AlertOverlay[] = [];
  toast: ToastOverlay | null = null;
  /** Read out without being shown. */
  news: { key: number; text: string } | null = null;
  /** The dialog of each host, by the key of the host. A closed one stays while it fades out. */
  dialogs = new Map<string, ModalOptions & { opening: number }>();
  private lastKey = 0;

  constructor() {
    makeStore(this, { alerts: observableShallow, dialogs: observableShallow });
  }

  /** Shows an alert above those that are open; the key removes it. */
  alert(
    title: string,
    message: ReactNode,
    buttons: DialogButton[],
    onDismiss?: () => void,
  ): number {
    const key = ++this.lastKey;
    this.alerts.push({ key, title, message, buttons, onDismiss });
    return key;
  }

  removeAlert(key: number, isAnswered = false): void {
    const gone = this.alerts.find((alert) => alert.key === key);
    this.alerts = this.alerts.filter((alert) => alert !== gone);
    if (!isAnswered) gone?.onDismiss?.();
  }

  /** Opens a dialog in place of the host's last one. Its number has `closeDialog` close this one only. */
  openDialog(host: string, options: ModalOptions): number {
    const opening = ++this.lastKey;
    this.dialogs.set(host, { ...options, opening, visible: true });
    return opening;
  }

  closeDialog(host: string, opening?: number): void {
    const dialog = this.dialogs.get(host);
    if (!dialog || (opening !== undefined && dialog.opening !== opening)) return;
    this.dialogs.set(host, { ...dialog, visible: false });
  }

  /** The learner has signed out: the next one mustn't see what was open. */
  closeAll(): void {
    this.dialogs.clear();
    for (const { key } of this.alerts) this.removeAlert(key);
  }

  forgetDialog(host: string): void {
    this.dialogs.delete(host);
  }

  showToast(text: string, seconds: number): void {
    this.toast = { key: ++this.lastKey, text, seconds };
  }

  /** Lets a screen reader read out what a page has come to show by itself. A toast that says the same gives way. */
  tell(text: string): void {
    if (text === this.toast?.text) this.toast = { ...this.toast, isOnPage: true };
    else this.news = { key: ++this.lastKey, text };
  }

  forgetNews(key: number): void {
    if (this.news?.key === key) this.news = null;
  }

  removeToast(key = this.toast?.key): void {
    if (this.toast?.key === key) this.toast = null;
  }
}

export const overlays = new Overlays();
