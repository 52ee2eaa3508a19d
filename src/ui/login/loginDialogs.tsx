import { showModal } from "../../core/dialogs/dialogs";
import type { Ports } from "../../school/ports";
import { InitialPassword } from "./InitialPassword";
import { SmsCodeVerify } from "./SmsCodeVerify";

/** The dialogs that are asked for while a learner signs in. */

export const showInitialPassword: Ports["showInitialPassword"] = (password) =>
  new Promise((resolve) =>
    showModal(<InitialPassword password={password} onGone={resolve} />, {
      // The password is shown only this once, so a slip must not lose it.
      needsAnswer: true,
      transparent: true,
      maskStyle: { backgroundColor: "rgba(0,0,0,0.5)" },
    }),
  );

export const showSmsCaptcha: Ports["showSmsCaptcha"] = (onConfirm, host) =>
  new Promise((resolve) => {
    const close = showModal(
      <SmsCodeVerify close={() => close()} onConfirm={onConfirm} onGone={resolve} />,
      undefined,
      host,
    );
  });
