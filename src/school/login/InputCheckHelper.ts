import { Keyboard } from "react-native";
import { showToast } from "../../core/dialogs/dialogs";
import { itn } from "../../core/text/dictionary";
import { sendSmsCode } from "./sendSmsCode";

/** What the sign-in and account forms check before they send anything. The first fault is shown as a toast. */

export const TIP_PWD = "要求：6-16位，至少含数字、字母、特殊字符2种组合";
export const TIP_BIND_PHONE = "请绑定手机号，便于后续给您发送上课提醒短信，以免错过课程";

function refuse(text: string): false {
  showToast(text);
  return false;
}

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
   * its way and false when the number is refused; `onFailure` hears of a refusal without a captcha.
   */
  async checkCountDownPress(
    onResult: (isSent: boolean) => void,
    mobile: string,
    smsType: string,
    onFailure?: () => void,
  ): Promise<void> {
    Keyboard.dismiss();
    if (!InputCheckHelper.isMobilePass(mobile)) {
      onResult(false);
      return;
    }
    if (await sendSmsCode(mobile, smsType, undefined, onFailure)) onResult(true);
  },
};
