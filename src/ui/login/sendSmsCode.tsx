import { isRecord } from "../../core/beans";
import { closeModal, showModal, showToast } from "../../core/dialogs/dialogs";
import { showFailure } from "../../core/http/showFailure";
import { CommonApi } from "../../school/common/CommonApi";
import { globalStore } from "../../school/globalStore";
import type { RefreshCaptcha } from "../../school/ports";
import { SmsCodeVerify } from "./SmsCodeVerify";

/** The modal host that shows the captcha. Whatever screen sends codes holds one, above the sheet that asks for them. */
export const SmsPopupModalKey = "SmsCodeVerify";

const WRONG_CAPTCHA = "图形验证码错误，请重新输入";

let isSending = false;

/**
 * Sends an SMS code, after a picture captcha where the school wants one. Settles once the code is on its way and never
 * when it isn't; the learner has been told why and can try again.
 */
export const sendSmsCode = (mobile: string, sms_type: string): Promise<void> =>
  new Promise((resolve) => {
    const send = async (answer = { captcha: "", key: "" }, refresh?: RefreshCaptcha) => {
      if (isSending) return;
      isSending = true;
      try {
        await CommonApi.sendSmsCode(mobile, sms_type, answer);
        showToast("验证码已成功发送！");
        closeModal(SmsPopupModalKey);
        resolve();
      } catch (failure) {
        showFailure(failure);
        // Each picture can be answered once, whatever the school refused.
        const isWrong = isRecord(failure) && failure.msg === WRONG_CAPTCHA;
        refresh?.(false, isWrong ? WRONG_CAPTCHA : "");
      } finally {
        isSending = false;
      }
    };

    if (!globalStore.configStore.isShowSendSmsVerify()) {
      void send();
      return;
    }
    showModal(
      <SmsCodeVerify
        close={() => closeModal(SmsPopupModalKey)}
        onConfirm={(refresh, answer) => void send(answer, refresh)}
      />,
      undefined,
      SmsPopupModalKey,
    );
  });
