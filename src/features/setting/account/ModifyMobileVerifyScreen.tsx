/*
 * Sends a code to the learner's present number, has the school check it, and then hands it to the
 * next page. The countdown calls `sendCode` both by itself and on a press, and the typed code
 * lives in `useCodeBoxes`. An accepted code travels on as `old_sms_code`, because the request for
 * the new number has to contain it again.
 */
import { observer } from "mobx-react-lite";
import { globalRouter } from "../../../core/router/RouterManager";
import { itn } from "../../../core/text/dictionary";
import { globalStore } from "../../../school/globalStore";
import { InputCheckHelper } from "../../../school/login/InputCheckHelper";
import { sendSmsCode } from "../../../school/login/sendSmsCode";
import { CountDown, type StartCountDown } from "../../../ui/form/CountDown";
import { InputItemView } from "../../../ui/form/InputItemView";
import { MobileArea } from "../../../ui/form/MobileArea";
import { useErrand } from "../../../ui/kit/useErrand";
import { SettingApi } from "../SettingApi";
import { AccountForm } from "./AccountForm";
import { CodeBoxInput } from "./CodeBoxInput";
import { useCodeBoxes } from "./useCodeBoxes";
import { useProfile } from "./useProfile";

/** Before the number is changed, a code proves that the present one is the learner's. It is sent when the page opens. */
export default observer(function ModifyMobileVerifyScreen() {
  const { mobile } = useProfile();
  const { boxes, check } = useCodeBoxes();
  const sendCode = useErrand(async (_, start: StartCountDown) => {
    const { accountStore, learner } = globalStore;
    // When the page opens, the profile may still be empty. Without this wait there would be no
    // number, and the next check would end the errand without a code.
    if (!learner.userInfo.id) await accountStore.renewUserInfo();
    // Read from the store after the wait, since the `mobile` of the render may be older than the
    // profile that has just arrived.
    const { mobile } = learner.userInfo;
    if (!InputCheckHelper.isMobilePass(mobile)) return;
    if (await sendSmsCode(mobile, "verifyOldMobile")) start(true);
  });
  const goOn = useErrand(async (here) => {
    // `check` throws a refusal again after marking the boxes, so a wrong code never reaches the
    // redirect.
    await check(SettingApi.ChangeMobileVerfiyOldPhone(boxes.value));
    here(() => globalRouter.redirect("modifyPhone", { old_sms_code: boxes.value }));
  });
  return (
    <AccountForm
      title={itn("mobileVerify")}
      heading="安全验证"
      hint="为确保是你本人操作，请完成以下验证"
      submitText="下一步"
      onSubmit={goOn}
    >
      <InputItemView
        inputType="imageCode"
        editEnable={false}
        leftView={<MobileArea />}
        inputProps={{ value: mobile, maxLength: undefined, "aria-label": "当前绑定手机号" }}
        rightView={
          <CountDown duration={60} onCallBackStartCountDown={sendCode} onClick={sendCode} />
        }
      />
      <CodeBoxInput {...boxes} />
    </AccountForm>
  );
});
