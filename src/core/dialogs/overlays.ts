import { makeAutoObservable, observableRef, observableShallow } from "mobx";
import type { ReactNode } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";

/** Toasts, alerts and dialogs that are open. The kit draws them above the navigator. */

export interface DialogButton {
  text: string;
  onPress?: () => void;
  style?: StyleProp<TextStyle>;
}

export interface AlertOverlay {
  key: number;
  title: string;
  message: ReactNode;
  buttons: DialogButton[];
}

export interface ToastOverlay {
  key: number;
  text: string;
  seconds: number;
}

/** How a modal host presents a view. */
export interface ModalOptions {
  visible?: boolean;
  children?: ReactNode;
  /** Read out as the name of the dialog. */
  label?: string;
  /** A tap on the dimmed mask closes the dialog. */
  maskClosable?: boolean;
  transparent?: boolean;
  /** A sheet at the bottom edge. */
  popup?: boolean;
  animationType?: "slide-up" | "slide-down" | "fade";
  maskStyle?: StyleProp<ViewStyle>;
  style?: ViewStyle;
  styles?: { wrap?: ViewStyle };
  /** Stays above the soft keyboard. */
  isListenerKeybord?: boolean;
}

class Overlays {
  alerts: AlertOverlay[] = [];
  toast: ToastOverlay | null = null;
  /** The dialog of each host, by the key of the host. A closed one stays while it fades out. */
  dialogs = new Map<string, ModalOptions>();
  private lastKey = 0;

  constructor() {
    makeAutoObservable(
      this,
      { alerts: observableShallow, toast: observableRef, dialogs: observableShallow },
      { autoBind: true },
    );
  }

  /** Shows an alert above those that are open; the key removes it. */
  alert(title: string, message: ReactNode, buttons: DialogButton[]): number {
    const key = ++this.lastKey;
    this.alerts.push({ key, title, message, buttons });
    return key;
  }

  removeAlert(key: number): void {
    this.alerts = this.alerts.filter((alert) => alert.key !== key);
  }

  openDialog(host: string, options: ModalOptions): void {
    this.dialogs.set(host, { ...options, visible: true });
  }

  closeDialog(host: string): void {
    const dialog = this.dialogs.get(host);
    if (dialog) this.dialogs.set(host, { ...dialog, visible: false });
  }

  forgetDialog(host: string): void {
    this.dialogs.delete(host);
  }

  changeDialogStyle(host: string, style: ViewStyle): void {
    const dialog = this.dialogs.get(host);
    if (dialog) this.dialogs.set(host, { ...dialog, style: { ...dialog.style, ...style } });
  }

  showToast(text: string, seconds: number): void {
    this.toast = { key: ++this.lastKey, text, seconds };
  }

  removeToast(key: number): void {
    if (this.toast?.key === key) this.toast = null;
  }
}

export const overlays = new Overlays();
