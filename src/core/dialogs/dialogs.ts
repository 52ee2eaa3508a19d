import { when } from "mobx";
import type { ReactNode } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { isWeb } from "../platform/platform";
import { ModalManager } from "../router/ModalManager";
import { globalRouter } from "../router/RouterManager";
import { globalColors } from "../style/colors";
import { checkEmpty } from "../text/checkEmpty";
import { itn } from "../text/dictionary";
import { type ModalOptions, overlays } from "./overlays";

/**
 * Notices, alerts and dialogs, for every screen and store. Alerts and dialogs belong to the route that is shown
 * when they open and close with it. A dialog is drawn by the modal host that listens to its key.
 */

/** The two dialog hosts of the app; a screen may hold one of its own. */
export const MODAL_KEY = "modal_visible";
export const IMAGE_MODAL_KEY = "image_modal_visible";

export interface ConfirmOptions {
  message: ReactNode;
  title?: string;
  cancelText?: string;
  confirmText?: string;
  cancelStyle?: StyleProp<TextStyle>;
  confirmStyle?: StyleProp<TextStyle>;
  onConfirm?: () => unknown;
  onCancel?: () => unknown;
  /** Closes with the route that is shown now. */
  autoClose?: boolean;
}

const MASK: ViewStyle = { backgroundColor: "rgba(0,0,0,0.5)" };
const FULL: ViewStyle = { width: "100%", height: "100%" };

const closeWithPage = (close: () => void) =>
  ModalManager.closeWith(globalRouter.getPageKey(), close);

export function showToast(text: string): void {
  if (!checkEmpty(text)) overlays.showToast(String(text), 2);
}

/** An alert with one button; settles once it is gone. */
export function showAlert(
  message: ReactNode,
  title?: string,
  onPress?: () => void,
  register = true,
  confirmText = itn("confirm"),
): Promise<void> {
  return new Promise((resolve) => {
    const press = () => {
      onPress?.();
      resolve();
    };
    const buttons = [{ text: confirmText, onPress: press }];
    const key = overlays.alert(checkEmpty(title) ? "" : title, message, buttons, resolve);
    if (register) closeWithPage(() => closeAlert(key));
  });
}

export const showNoTitleAlert = (message: ReactNode, onPress?: () => void): Promise<void> =>
  showAlert(message, "", onPress);

/** An alert with two buttons. Tells whether the learner has confirmed; when its page goes, they haven't. */
export const showConfirm = (
  options: Omit<ConfirmOptions, "onConfirm" | "onCancel">,
): Promise<boolean> =>
  new Promise((resolve) => {
    const cancel = () => resolve(false);
    showNoPromiseConfirm({ ...options, onConfirm: () => resolve(true), onCancel: cancel }, cancel);
  });

/** The same for callers that don't wait for the answer; gives the key with which `closeAlert` removes it. */
export function showNoPromiseConfirm(
  {
    message,
    title = "提示",
    cancelText = itn("cancel"),
    confirmText = itn("confirm"),
    cancelStyle = { color: "#666", fontSize: 16 },
    confirmStyle = { color: globalColors.mainColor, fontSize: 16 },
    onConfirm,
    onCancel,
    autoClose = true,
  }: ConfirmOptions,
  onDismiss?: () => void,
): number {
  const buttons = [
    { text: cancelText, style: cancelStyle, onPress: onCancel },
    { text: confirmText, style: confirmStyle, onPress: onConfirm },
  ];
  const key = overlays.alert(title, message, buttons, onDismiss);
  if (autoClose) closeWithPage(() => closeAlert(key));
  return key;
}

export const isAlertOpen = (key: number): boolean =>
  overlays.alerts.some((alert) => alert.key === key);

export const closeAlert = (key: number): void => overlays.removeAlert(key);

/**
 * For what opens by itself: gives a function that tells MobX whether the learner is still on this page, or at the tabs.
 * On any other page it would interrupt what they have begun there.
 */
export function followRest(): () => boolean {
  const isOnPage = globalRouter.followPage();
  return () => {
    ModalManager.watchMoves();
    return isOnPage() || globalRouter.isCurrentRouteTop();
  };
}

/** Opens a dialog that the learner hasn't asked for, once nothing else is open and it interrupts nothing. */
export function whenFree(show: () => void): void {
  const isAtRest = followRest();
  const isAnythingOpen = () =>
    overlays.alerts.length > 0 || [...overlays.dialogs.values()].some(({ visible }) => visible);
  when(() => !isAnythingOpen() && isAtRest(), show);
}

/** Closes the dialog that it was given for, and not one that has replaced it since. */
export type CloseOwn = () => void;

function open(host: string, options: ModalOptions): CloseOwn {
  const opening = overlays.openDialog(host, options);
  const close = () => overlays.closeDialog(host, opening);
  closeWithPage(close);
  return close;
}

/** How a dialog stands in the middle of the screen. */
export const MIDDLE: ModalOptions = {
  transparent: true,
  maskStyle: MASK,
  style: {
    width: "100%",
    backgroundColor: "transparent",
    ...(isWeb() ? {} : { justifyContent: "center" }),
  },
};

/** A dialog in the middle of the screen. Options given replace the whole presentation. */
export function showModal(
  view: ReactNode,
  options: ModalOptions = MIDDLE,
  key: string = MODAL_KEY,
): CloseOwn {
  return open(key, { maskClosable: true, ...options, children: view });
}

/** A second dialog that can stand beside the one of `showModal`. */
export const showImageSelectModal = (
  view: ReactNode,
  options?: ModalOptions,
  key: string = IMAGE_MODAL_KEY,
): CloseOwn => showModal(view, options, key);

export function showBottomModal(
  view: ReactNode,
  options?: ModalOptions,
  key: string = MODAL_KEY,
): CloseOwn {
  return open(key, {
    maskClosable: true,
    children: view,
    popup: true,
    animationType: "slide-up",
    maskStyle: MASK,
    ...options,
  });
}

export function showFullScreenModal(
  view: ReactNode,
  options?: ModalOptions,
  key: string = MODAL_KEY,
): CloseOwn {
  return open(key, {
    children: view,
    maskClosable: true,
    maskStyle: MASK,
    style: FULL,
    styles: { wrap: FULL },
    ...options,
  });
}

/** A dialog that stays when the route leaves, until one of its own buttons closes it. */
export function showStudyCustomAlertView(view: ReactNode): void {
  overlays.openDialog(MODAL_KEY, {
    transparent: true,
    maskStyle: MASK,
    style: { alignItems: "center", width: "100%" },
    animationType: "fade",
    children: view,
  });
}

/** For a press in a dialog that waits for the school: gives a function that closes this dialog, and not a later one. */
export function followModal(): CloseOwn {
  const opening = overlays.dialogs.get(MODAL_KEY)?.opening;
  return () => overlays.closeDialog(MODAL_KEY, opening);
}

export const isModalOpen = (key: string = MODAL_KEY): boolean =>
  overlays.dialogs.get(key)?.visible === true;

/** For a press in the dialog itself. After a wait another dialog may be open: use what `followModal` gave. */
export const closeModal = (key: string = MODAL_KEY): void => overlays.closeDialog(key);

export const closeImageSelectModal = (key: string = IMAGE_MODAL_KEY): void => closeModal(key);
