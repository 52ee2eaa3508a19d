/*
 * Serves two kinds of learner with one form. One who is signed in and came to set their own
 * password sees their number masked and can't edit it; anyone else types a number. Both prove it
 * with a code. Afterwards the first is signed out and led to the sign-in, while the second just
 * goes back to the page before.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { showToast } from "../../../core/dialogs/dialogs";
import { followLearner } from "../../../core/http/httpHooks";
import { UnansweredChange } from "../../../core/http/lost/UnansweredChange";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { masked } from "../../../core/text/masked";
import { globalStore } from "../../../school/globalStore";
import { InputCheckHelper, TIP_PWD } from "../../../school/login/InputCheckHelper";
import { FieldLabel } from "../../../ui/form/FieldLabel";
import { MobileField } from "../../../ui/form/MobileField";
import { SmsCodeField } from "../../../ui/form/SmsCodeField";
import { TypedTextInput } from "../../../ui/form/TypedTextInput";
import { Text } from "../../../ui/kit/Text";
import { useErrand } from "../../../ui/kit/useErrand";
import { SettingApi } from "../SettingApi";
import { AccountForm } from "./AccountForm";

/** Sets a new password, also for learners who have forgotten theirs. An SMS code proves the number. */
export default observer(function SetPasswordScreen(props: ScreenProps<"passWord">) {
  const { accountStore, learner } = globalStore;
  const params = globalRouter.getParams(props);
  // Decided once, when the page opens. The sign-out at the end makes `isLogin` false, and a value
  // worked out anew would then turn the page into the other form. `String` lets both the boolean
  // `true` and the text "true" count.
  const [isOwn] = useState(String(params.setPwd) === "true" && accountStore.isLogin);
  const [typedMobile, setMobile] = useState(String(params.mobile ?? ""));
  const [code, setCode] = useState("");
  const [password, setPassword] = useState("");
  // The own number follows the store, so it appears even if the profile loads after the page has
  // opened.
  const mobile = isOwn ? learner.userInfo.mobile : typedMobile;

  const submit = useErrand(async (here) => {
    const { isMobileAndSmsCodePass, isPwdPass } = InputCheckHelper;
    // The password is checked only once the number and the code have passed, so the learner hears
    // of one problem at a time.
    if (!isMobileAndSmsCodePass(mobile, code) || !isPwdPass(password, isOwn)) return;
    // Taken before the request, so that it stands for the learner who sent the form and not for
    // one who signs in while it is under way.
    const isStillSignedIn = followLearner();
    try {
      await SettingApi.setPwd(mobile, password, code);
    } catch (failure) {
      // The code is used up, and only a sign-in can tell whether the new password counts. So the form closes.
      if (failure instanceof UnansweredChange) here(() => globalRouter.goBack());
      // Thrown again in both cases. Closing the form doesn't turn the failure into a success, and
      // the lines below must not run.
      throw failure;
    }
    // Here the session, if there is one, is left alone.
    if (!isOwn) {
      showToast("修改密码成功");
      here(() => globalRouter.goBack());
      return;
    }
    showToast("设置密码成功");
    // The page and the session are asked about separately, and the page first, before the sign-out
    // can change what is shown. If the session has already ended, there is no second sign-out. If
    // the learner has moved on to another page, the sign-in doesn't replace it.
    const isHere = here(() => true);
    if (isStillSignedIn()) accountStore.loginOut();
    if (isHere) accountStore.goLogin("replace");
  });

  return (
    <AccountForm submitText="确认" onSubmit={submit}>
      <View style={styles.row}>
        {isOwn ? (
          <Text style={styles.own}>{`当前绑定手机号:  ${masked(mobile)}`}</Text>
        ) : (
          <MobileField value={mobile} onChangeText={setMobile} />
        )}
      </View>
      <View style={styles.row}>
        <SmsCodeField
          mobile={mobile}
          smsType="getPassword"
          leftView={<FieldLabel>验证码</FieldLabel>}
          value={code}
          onChangeText={setCode}
        />
      </View>
      <View style={styles.row}>
        <TypedTextInput
          inputType="newPassWord"
          leftView={<FieldLabel>{isOwn ? "新密码" : "密码"}</FieldLabel>}
          inputProps={{
            value: password,
            onChangeText: setPassword,
            ...(isOwn ? {} : { placeholder: "请输入密码", maxLength: undefined }),
          }}
        />
      </View>
      <Text style={styles.tip}>{TIP_PWD}</Text>
    </AccountForm>
  );
});

const styles = ScaledStyleSheet.create({
  row: { height: 64, justifyContent: "flex-end" },
  own: { fontSize: 15, lineHeight: 40, color: globalColors.titleColor },
  tip: { marginTop: 14, fontSize: 13, lineHeight: 18, color: globalColors.quietColor },
});
