/*
 * Changes the number with two codes: the one for the old number, which comes in as a parameter,
 * and one for the new number. Without the first code the page shows the earlier step in its own
 * place. After a successful request the learner in the store gets the new number too, and the app
 * goes to its index tab.
 */
import { useState } from "react";
import { showToast } from "../../../core/dialogs/dialogs";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { itn } from "../../../core/text/dictionary";
import { globalStore } from "../../../school/globalStore";
import { InputCheckHelper } from "../../../school/login/InputCheckHelper";
import { CountDown } from "../../../ui/form/CountDown";
import { InputItemView } from "../../../ui/form/InputItemView";
import { MobileArea } from "../../../ui/form/MobileArea";
import { useErrand } from "../../../ui/kit/useErrand";
import { SettingApi } from "../SettingApi";
import { AccountForm } from "./AccountForm";
import { CodeBoxInput } from "./CodeBoxInput";
import ModifyMobileVerifyScreen from "./ModifyMobileVerifyScreen";
import { useCodeBoxes } from "./useCodeBoxes";

/** The last step. The page's address doesn't hold the first code, so after a reload the learner needs a new one. */
export default function ModifyPhoneScreen(props: ScreenProps<"modifyPhone">) {
  // `old_sms_code` is missing or empty when the page wasn't reached through the first step.
  const { old_sms_code } = globalRouter.getParams(props);
  return old_sms_code ? <NewNumber oldCode={old_sms_code} /> : <ModifyMobileVerifyScreen />;
}

/** Gives the account another mobile number, which a code of its own proves. */
function NewNumber({ oldCode }: { oldCode: string }) {
  const [mobile, setMobile] = useState("");
  const { boxes, check } = useCodeBoxes();

  const submit = useErrand(async (here) => {
    if (!InputCheckHelper.isMobileAndSmsCodePass(mobile, boxes.value)) return;
    const { accountStore, learner } = globalStore;
    // Noted before the request, because the reload after a failure replaces the number that this
    // compares with.
    const isOther = mobile !== learner.userInfo.mobile;
    const change = SettingApi.ChangeMobileVerifyNewPhone(mobile, oldCode, boxes.value);
    // A failure isn't final until the profile has been loaded again. If that load fails as well,
    // its own error leaves this errand instead of the first one.
    await check(change).catch(async (failure) => {
      // This attempt, or an earlier one, may have gone through without an answer.
      await accountStore.loadUseInfo();
      // Suppose the profile had 13800000001 and 13911112222 was typed. If the reloaded profile has
      // 13911112222, the change is done and the failure is dropped. If 13800000001 itself was
      // typed, the two match without any change, so `isOther` is false and the failure stands.
      if (!isOther || mobile !== learner.userInfo.mobile) throw failure;
    });
    // Observers of the learner show the new number at once, without another request.
    learner.changeUserInfo({ mobile });
    showToast("手机号修改成功");
    here(() => globalRouter.switchTab("index"));
  });
  return (
    <AccountForm
      title={itn("mobileVerify")}
      heading="更换手机号"
      submitText="下一步"
      onSubmit={submit}
    >
      <InputItemView
        inputType="mobile"
        leftView={<MobileArea />}
        inputProps={{ value: mobile, onChangeText: setMobile }}
        rightView={
          <CountDown
            duration={60}
            onClick={(start) => InputCheckHelper.checkCountDownPress(start, mobile, "editMobile")}
          />
        }
      />
      <CodeBoxInput {...boxes} />
    </AccountForm>
  );
}
