import { useEffect, useState } from "react";
import { showToast } from "../../../core/dialogs/dialogs";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { itn } from "../../../core/text/dictionary";
import { SettingApi } from "../../../school/common/SettingApi";
import { globalStore } from "../../../school/globalStore";
import { InputCheckHelper } from "../../../school/login/InputCheckHelper";
import { CountDown } from "../../../ui/form/CountDown";
import { InputItemView } from "../../../ui/form/InputItemView";
import { MobileArea } from "../../../ui/form/MobileArea";
import { useErrand } from "../../../ui/kit/useErrand";
import { AccountForm } from "./AccountForm";
import { CodeBoxInput } from "./CodeBoxInput";
import { useCodeBoxes } from "./useCodeBoxes";

/** Gives the account another mobile number, which a code of its own proves. */
export default function ModifyPhoneScreen(props: ScreenProps<"modifyPhone">) {
  const oldCode = String(globalRouter.getParams(props).old_sms_code ?? "");
  const [mobile, setMobile] = useState("");
  const { boxes, check } = useCodeBoxes();
  useEffect(() => {
    // No address holds the code, so that it is gone after a reload.
    if (!oldCode) globalRouter.replace("modifyMobileVerify");
  }, []);

  const change = useErrand(async (here) => {
    if (!InputCheckHelper.isMobileAndSmsCodePass(mobile, boxes.value)) return;
    await check(SettingApi.ChangeMobileVerifyNewPhone(mobile, oldCode, boxes.value));
    globalStore.learner.changeUserInfo({ mobile });
    showToast("手机号修改成功");
    here(() => globalRouter.switchTab("index"));
  });
  return (
    <AccountForm
      title={itn("mobileVerify")}
      heading="更换手机号"
      submitText="下一步"
      onSubmit={change}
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
