import { isRecord } from "../../core/beans";
import { closeModal, MODAL_KEY } from "../../core/dialogs/dialogs";
import { showFailure } from "../../core/http/showFailure";
import { CommonApi } from "../common/CommonApi";
import { globalStore } from "../globalStore";
import { ports, type RefreshCaptcha } from "../ports";

const WRONG_CAPTCHA = "图形验证码错误，请重新输入";

/** The number that a code is on its way to. A second press asks for no second code, but a corrected number gets its own. */
let current: string | undefined;

interface SmsCode {
  mobile: string;
  smsType: string;
  /** The modal host that shows the captcha. */
  host?: string;
  /** The code isn't on its way. The learner has been told why, and can try again. */
  onFailure?: () => void;
}

/** Sends an SMS code, after a picture captcha where the school wants one. Settles once the code is on its way. */
export const sendSmsCode = ({
  mobile,
  smsType,
  host = MODAL_KEY,
  onFailure,
}: SmsCode): Promise<void> =>
  new Promise((resolve) => {
    const send = async (request: () => Promise<unknown>, refresh?: RefreshCaptcha) => {
      if (current === mobile) return;
      current = mobile;
      try {
        await request();
        if (current !== mobile) return;
        closeModal(host);
        resolve();
      } catch (failure) {
        if (current !== mobile) return;
        showFailure(failure);
        // Each picture can be answered once, whatever the school refused.
        const isWrong = isRecord(failure) && failure.msg === WRONG_CAPTCHA;
        if (refresh) refresh(false, isWrong ? WRONG_CAPTCHA : "");
        else onFailure?.();
      } finally {
        if (current === mobile) current = undefined;
      }
    };

    if (smsType === "verifyOldMobile") {
      void send(CommonApi.sendChangeMobileSmsCode);
    } else if (globalStore.configStore.isShowSendSmsVerify()) {
      ports.showSmsCaptcha((refresh, answer) => {
        void send(() => CommonApi.sendSmsCode(mobile, smsType, { ...answer }), refresh);
      }, host);
    } else {
      void send(() => CommonApi.sendSmsCode(mobile, smsType));
    }
  });
