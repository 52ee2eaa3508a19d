/*
 * Builds the captcha card with its closing bound to `closeModal`, so a caller supplies just what
 * happens on confirming.
 */
import type { ComponentProps } from "react";
import { closeModal } from "../../core/dialogs/dialogs";
import { SmsCodeVerify } from "./SmsCodeVerify";

export const OtherViewHelper = {
  /** The captcha dialog, for `showModal`. */
  smsCodeVerify: (onConfirm: ComponentProps<typeof SmsCodeVerify>["onConfirm"]) => (
    <SmsCodeVerify close={() => closeModal()} onConfirm={onConfirm} />
  ),
};
