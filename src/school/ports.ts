import type { CouponBean } from "./coupon/CouponBean";

/** What this floor needs drawn by the one above it. The shell fills these in at start-up. */

export interface SmsCaptcha {
  captcha: string;
  key: string;
}

/** Fetches a new captcha; `turn` lets the refresh icon turn first, `error` is shown under the field. */
export type RefreshCaptcha = (turn?: boolean, error?: string) => Promise<void>;

export interface Ports {
  /** Shows a new learner the initial password and settles once the notice is gone. */
  showInitialPassword: (password: string) => Promise<void>;
  /** Asks for a picture captcha before an SMS code is sent; settles once the dialog is gone. */
  showSmsCaptcha: (
    onConfirm: (refresh: RefreshCaptcha, answer: SmsCaptcha) => Promise<void>,
    host: string,
  ) => Promise<void>;
  /** The sheet with the coupons of a sign-in; `action` is a CouponActionEnum value. */
  showCouponSheet: (action: number, coupons: CouponBean[], clickUseEnable: boolean) => void;
}

const notFilled = (name: string) => () => {
  throw new Error(`${name} is called before start-up has filled it in`);
};

export const ports: Ports = {
  showInitialPassword: notFilled("showInitialPassword"),
  showSmsCaptcha: notFilled("showSmsCaptcha"),
  showCouponSheet: notFilled("showCouponSheet"),
};
