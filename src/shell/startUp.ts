import { registerFeature } from "../core/feature";
import { reportFault } from "../core/http/reportFault";
import { inTime, onDemand } from "../core/onDemand";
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
  watchStored((key = LOGIN) => {
    if (key === LOGIN) void globalStore.accountStore.follow();
  });
  offerOrderCoupons();
}

/** Dialogs that the lower floors ask for; their code comes when the first of them opens. */
function fillPorts(): void {
  const load = () => import("../ui/login/loginDialogs");
  const login = onDemand(load);
  const coupons = inTime(() => import("../ui/coupon/showCouponAlertView"));
  // The learner isn't signed in before the notice is gone, and a page that starts anew would forget them.
  ports.showInitialPassword = async (password) => (await load()).showInitialPassword(password);
  ports.showSmsCaptcha = async (...captcha) => (await login()).showSmsCaptcha(...captcha);
  ports.showCouponSheet = (...sheet) =>
    void coupons().then(({ showCouponAlertView }) => showCouponAlertView(...sheet), reportFault);
}
