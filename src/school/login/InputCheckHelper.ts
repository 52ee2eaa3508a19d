import { Keyboard } from "react-native";
import { closeModal, showToast } from "../../core/dialogs/dialogs";
import { showFailure } from "../../core/http/showFailure";
import { itn } from "../../core/text/dictionary";
import { CommonApi } from "../common/CommonApi";
import { globalStore } from "../globalStore";
import { ports } from "../ports";

/** What the sign-in and account forms check before they send anything. The first fault is shown as a toast. */

export const TIP_PWD = "要求：6-16位，至少含数字、字母、特殊字符2种组合";
export const TIP_BIND_PHONE = "请绑定手机号，便于后续给您发送上课提醒短信，以免错过课程";

function refuse(text: string): false {
  showToast(text);
  return false;
}

/** A double tap must not ask for a second code: the school would refuse it, and the form show a fault. */
let isSending = false;

export const InputCheckHelper = {
  isMobilePass(mobile: string): boolean {
    if (!mobile) return refuse("请输入手机号");
    return mobile.length === 11 || refuse("手机号格式不正确");
  },

  isSmsCodePass: (code: string): boolean => Boolean(code) || refuse("请输入验证码"),

  isCaptchaPass: (text: string | null): boolean =>
    Boolean(text) || refuse(itn("captchaPlaceHolder")),

  isPwdPass(password: string, isNew = false): boolean {
    if (!password) return refuse(isNew ? "请输入新密码" : "请输入密码");
    return (password.length >= 6 && password.length <= 16) || refuse("密码格式不正确");
  },

  isMobileAndSmsCodePass: (mobile: string, code: string): boolean =>
    InputCheckHelper.isMobilePass(mobile) && InputCheckHelper.isSmsCodePass(code),

  isLoginByPwdPass: (mobile: string, password: string): boolean =>
    InputCheckHelper.isMobilePass(mobile) && InputCheckHelper.isPwdPass(password),

  isForgetPwdPass: (mobile: string, code: string, password: string): boolean =>
    InputCheckHelper.isMobileAndSmsCodePass(mobile, code) &&
    InputCheckHelper.isPwdPass(password, true),

  /**
   * Sends an SMS code, after a picture captcha where the school wants one. `onResult` hears true once the code is on
   * its way and false when the number is refused; `onFailure` hears of a failed send without a captcha.
   */
  checkCountDownPress(
    onResult: (isSent: boolean) => void,
    mobile: string,
    smsType: string,
    onFailure?: () => void,
  ): void {
    Keyboard.dismiss();
    if (!InputCheckHelper.isMobilePass(mobile)) {
      onResult(false);
      return;
    }
    const send = (request: () => Promise<unknown>, onFailed?: () => void) => {
      if (isSending) return;
      isSending = true;
      request()
        .then(
          () => {
            onResult(true);
            closeModal();
          },
          (failure: unknown) => {
            showFailure(failure);
            onFailed?.();
          },
        )
        .finally(() => {
          isSending = false;
        });
    };

    if (smsType === "verifyOldMobile") {
      send(CommonApi.sendChangeMobileSmsCode);
    } else if (globalStore.configStore.isShowSendSmsVerify()) {
      ports.showSmsCaptcha((refresh, answer) =>
        send(() => CommonApi.sendSmsCode(mobile, smsType, { ...answer }), refresh),
      );
    } else {
      send(() => CommonApi.sendSmsCode(mobile, smsType), onFailure);
    }
  },
};
