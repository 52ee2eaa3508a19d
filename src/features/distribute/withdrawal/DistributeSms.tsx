import { useEffect, useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { type CloseOwn, IMAGE_MODAL_KEY, showBottomModal } from "../../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { masked } from "../../../core/text/masked";
import type { SmsConfirmation } from "../../../school/distribute/DistributeApi";
import { globalStore } from "../../../school/globalStore";
import { InputCheckHelper } from "../../../school/login/InputCheckHelper";
import { CountDown } from "../../../ui/form/CountDown";
import { InputItemView } from "../../../ui/form/InputItemView";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";

interface Props {
  /** What the code is for. */
  type?: string;
  onOk: (confirmation: SmsConfirmation) => unknown;
  /** The sheet has left the screen. */
  onGone: () => void;
}

/** Confirms with a code, sent to the learner's own number, what is done with money. */
function DistributeSms({ type = "login", onOk, onGone }: Props) {
  useEffect(() => onGone, []);
  const { bottom } = useSafeAreaInsets();
  const [code, setCode] = useState("");
  const { mobile } = globalStore.learner.userInfo;
  const confirm = () => (InputCheckHelper.isSmsCodePass(code) ? onOk({ code, mobile }) : undefined);
  return (
    <View style={[styles.sheet, { paddingBottom: bottom }]}>
      <View style={styles.head}>
        <Text style={styles.title} role="heading">
          短信验证
        </Text>
        <Touchable style={styles.ok} onPress={confirm}>
          <Text style={[styles.okText, code !== "" && styles.ready]}>确定</Text>
        </Touchable>
      </View>
      <Text style={styles.hint}>为了保障您的账户安全，我们将通过您的登录手机号：</Text>
      <Text style={styles.hint}>+86{masked(mobile)}进行短信验证</Text>
      <View style={styles.field}>
        <InputItemView
          inputType="smsCode"
          inputProps={{
            value: code,
            onChangeText: setCode,
            placeholder: "请输入验证码",
            "aria-label": "请输入验证码",
          }}
          rightView={
            <CountDown
              duration={60}
              countDownFmt="smsCountDown"
              onClick={(start) => InputCheckHelper.checkCountDownPress(start, mobile, type)}
            />
          }
        />
      </View>
    </View>
  );
}

/**
 * Asks for a code; `onOk` may close the sheet at once or leave it open until the school has accepted the code. Settles
 * when the sheet is gone. A picture captcha opens above it.
 */
export const askSmsCode = (
  onOk: (confirmation: SmsConfirmation, close: CloseOwn) => unknown,
): Promise<void> =>
  new Promise((resolve) => {
    const close = showBottomModal(
      <DistributeSms onOk={(confirmation) => onOk(confirmation, close)} onGone={resolve} />,
      { isListenerKeybord: true },
      IMAGE_MODAL_KEY,
    );
  });

/** The code that the learner has typed, or nothing when the sheet was closed without it. */
export const confirmBySms = (): Promise<SmsConfirmation | undefined> =>
  new Promise((resolve) => {
    const gone = askSmsCode((confirmation, close) => {
      close();
      resolve(confirmation);
    });
    void gone.then(() => resolve(undefined));
  });

const styles = ScaledStyleSheet.create({
  sheet: { backgroundColor: "#fff" },
  head: { ...globalStyles.center, height: 50, marginBottom: 15 },
  title: { fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
  ok: { ...globalStyles.center, position: "absolute", right: 0, height: 50, paddingHorizontal: 15 },
  okText: { fontSize: 15, color: globalColors.quietColor },
  ready: { fontWeight: "bold", color: globalColors.mainTextColor },
  hint: { textAlign: "center", fontSize: 13, lineHeight: 22, color: globalColors.contentColor },
  field: { marginTop: 20, marginBottom: 40, marginHorizontal: 30 },
});
