import { makeAutoObservable, observableRef, observableShallow } from "mobx";
import type { ReactNode } from "react";
import type { StyleProp, TextStyle } from "react-native";

/** Toasts and alerts that wait to be drawn. The kit draws them in one host above the navigator. */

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

class Overlays {
  alerts: AlertOverlay[] = [];
  toast: ToastOverlay | null = null;
  private lastKey = 0;

  constructor() {
    makeAutoObservable(
      this,
      { alerts: observableShallow, toast: observableRef },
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

  showToast(text: string, seconds: number): void {
    this.toast = { key: ++this.lastKey, text, seconds };
  }

  removeToast(key: number): void {
    if (this.toast?.key === key) this.toast = null;
  }
}

export const overlays = new Overlays();
