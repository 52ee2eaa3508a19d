import { registerFeature } from "../core/feature";
import { onDemand } from "../core/onDemand";
import { watchStored } from "../core/platform/webEnvironment";
import { LOGIN } from "../school/common/storageKeys";
import { globalStore, setGlobalStore } from "../school/globalStore";
import { offerOrderCoupons } from "../school/main/offerOrderCoupons";
import { ports } from "../school/ports";
import { RootStore } from "../school/RootStore";
import { features } from "./features";
import { startHostServices } from "./hostServices";

/** Puts the app together, once, before anything is drawn. */
export function startUp(): void {
  startHostServices();
  features.forEach(registerFeature);
  fillPorts();
  setGlobalStore(new RootStore());
  watchStored(LOGIN, () => void globalStore.accountStore.follow());
  offerOrderCoupons();
}

/** Dialogs that the lower floors ask for; their code comes when the first of them opens. */
function fillPorts(): void {
  const login = onDemand(() => import("../ui/login/loginDialogs"));
  const coupons = onDemand(() => import("../ui/coupon/showCouponAlertView"));
  ports.showInitialPassword = async (password) => (await login()).showInitialPassword(password);
  ports.showSmsCaptcha = async (...captcha) => (await login()).showSmsCaptcha(...captcha);
  ports.showCouponSheet = async (...sheet) => (await coupons()).showCouponAlertView(...sheet);
}
