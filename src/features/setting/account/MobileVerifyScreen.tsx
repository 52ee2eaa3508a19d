/*
 * Sends an SMS code to the school and, once it is accepted, moves on to the last question. It also
 * stands in for that question's page when no code is in the route; the redirect then leads to the
 * same page, now with a code.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { masked } from "../../../core/text/masked";
import { SmsCodeField } from "../../../ui/form/SmsCodeField";
import { Text } from "../../../ui/kit/Text";
import { useErrand } from "../../../ui/kit/useErrand";
import { SettingApi } from "../SettingApi";
import { AccountForm } from "./AccountForm";
import { useProfile } from "./useProfile";

/** Before the account is closed, a code proves that the number is the learner's. */
export default observer(function MobileVerifyScreen() {
  const { mobile } = useProfile();
  const [code, setCode] = useState("");
  const goOn = useErrand(async (here) => {
    // Only an empty code is stopped here; whether it is right is for the school to say.
    if (!code) return;
    await SettingApi.CancellationAccount(code);
    // Reached only if the request didn't throw. The code travels along because the last step sends
    // it again.
    here(() => globalRouter.redirect("confirmCancellation", { code }));
  });
  return (
    <AccountForm submitText="确认" onSubmit={goOn}>
      <Text style={styles.mobile}>当前绑定手机号{masked(mobile)}</Text>
      <SmsCodeField mobile={mobile} smsType="cancelAccount" value={code} onChangeText={setCode} />
    </AccountForm>
  );
});

const styles = ScaledStyleSheet.create({
  mobile: {
    marginVertical: 30,
    textAlign: "center",
    fontSize: 18,
    lineHeight: 25,
    color: globalColors.titleColor,
  },
});
