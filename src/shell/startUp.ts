import { registerFeature } from "../core/feature";
import { setGlobalStore } from "../core/globalStore";
import { startHostServices } from "../core/host/hostServices";
import { ports } from "../core/ports";
import { RootStore } from "../core/RootStore";
import { features } from "./features";

/** Puts the app together, once, before anything is drawn. */
export function startUp(): void {
  startHostServices();
  features.forEach(registerFeature);
  fillPorts();
  setGlobalStore(new RootStore());
}

/** Dialogs that core asks for; their code comes when the first of them opens. */
function fillPorts(): void {
  const login = () => import("../ui/login/loginDialogs");
  ports.showInitialPassword = async (password) => (await login()).showInitialPassword(password);
  ports.showSmsCaptcha = async (onConfirm) => (await login()).showSmsCaptcha(onConfirm);
  ports.showCouponSheet = async (...sheet) =>
    (await import("../ui/coupon/showCouponAlertView")).showCouponAlertView(...sheet);
}
