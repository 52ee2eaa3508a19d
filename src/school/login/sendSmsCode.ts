import { MODAL_KEY } from "../../core/dialogs/dialogs";
import { errand, type Here } from "../../core/errand";
import { Refusal } from "../../core/http/Refusal";
import { CommonApi } from "../common/CommonApi";
import { globalStore } from "../globalStore";
import { ports } from "../ports";

/** With these the school expects the fields of a captcha also where there was none. */
const WITH_CAPTCHA = ["landPageChannelLink", "cashOut"];
const WRONG_CAPTCHA = "图形验证码错误，请重新输入";

/**
 * Sends an SMS code, after a picture captcha where the school wants one; `host` is the modal host that shows it. Gives
 * true once the code is on its way. `onRefused` doesn't hear of a lost answer: the code may be on its way all the same.
 */
export const sendSmsCode = errand(
  async (
    here,
    mobile: string,
    smsType: string,
    host: string = MODAL_KEY,
    onRefused?: () => void,
  ) => {
    try {
      return await send(here, mobile, smsType, host);
    } catch (failure) {
      if (failure instanceof Refusal) onRefused?.();
      throw failure;
    }
  },
);

async function send(here: Here, mobile: string, smsType: string, host: string): Promise<boolean> {
  if (smsType === "verifyOldMobile") {
    await CommonApi.sendChangeMobileSmsCode();
    return true;
  }
  const { configStore } = globalStore;
  await configStore.known();
  if (configStore.isShowSendSmsVerify())
    return here(() => sendWithCaptcha(mobile, smsType, host)) ?? false;
  const none = WITH_CAPTCHA.includes(smsType) ? { captcha: "", key: "" } : undefined;
  await CommonApi.sendSmsCode(mobile, smsType, none);
  return true;
}

const sendWithCaptcha = (mobile: string, smsType: string, host: string) =>
  new Promise<boolean>((resolve, reject) => {
    const gone = ports.showSmsCaptcha(async (refresh, answer) => {
      try {
        await CommonApi.sendSmsCode(mobile, smsType, { ...answer });
        resolve(true);
      } catch (failure) {
        // Each picture can be answered once, whatever the school refused.
        const isWrong = failure instanceof Refusal && failure.msg === WRONG_CAPTCHA;
        refresh(false, isWrong ? WRONG_CAPTCHA : "");
        throw failure;
      }
    }, host);
    gone.then(() => resolve(false), reject);
  });
