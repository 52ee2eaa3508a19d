import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { View } from "react-native";
import {
  type CloseOwn,
  IMAGE_MODAL_KEY,
  showBottomModal,
  showToast,
} from "../../core/dialogs/dialogs";
import { stopwatch } from "../../core/stopwatch";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { masked } from "../../core/text/masked";
import type { SmsConfirmation } from "../../school/distribute/DistributeApi";
import { globalStore } from "../../school/globalStore";
import { InputCheckHelper } from "../../school/login/InputCheckHelper";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { InputItemView } from "./InputItemView";

interface Options {
  /** What the code is for. */
  type?: string;
  /** A toast says that a code was sent. The field has no hint, and is emptied at each try. */
  isPlain?: boolean;
}

interface Props extends Options {
  onOk: (confirmation: SmsConfirmation) => unknown;
  /** The sheet has left the screen. */
  onGone: () => void;
}

/** Asks for a code, sent to the learner's own number, before money moves. */
const SmsSheet = observer(function SmsSheet({
  type = "login",
  isPlain = false,
  onOk,
  onGone,
}: Props) {
  const [code, setCode] = useState("");
  const { mobile } = globalStore.learner.userInfo;
  useEffect(() => {
    // Its answer was lost when the app was opened.
    if (!mobile) globalStore.accountStore.loadUseInfo();
    return onGone;
  }, []);
  const hint = isPlain ? "" : "请输入验证码";
  const confirm = () => {
    if (isPlain) setCode("");
    const isTyped = isPlain ? code !== "" : InputCheckHelper.isSmsCodePass(code);
    return isTyped ? onOk({ code, mobile }) : undefined;
  };
  return (
    <View style={styles.sheet}>
      <View style={styles.head}>
        <Text style={styles.title} role="heading">
          短信验证
        </Text>
        <Touchable style={styles.ok} onPress={confirm}>
          <Text style={[styles.okText, !isPlain && code !== "" && styles.ready]}>确定</Text>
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
            placeholder: hint,
            "aria-label": hint || "验证码",
          }}
          rightView={<SendButton type={type} isPlain={isPlain} mobile={mobile} />}
        />
      </View>
    </View>
  );
});

/** Seconds until another code can be asked for. */
const PAUSE = 60;

function SendButton({ type, isPlain, mobile }: Required<Options> & { mobile: string }) {
  const [passed, setPassed] = useState<() => number>();
  const [left, setLeft] = useState(0);
  useEffect(() => {
    if (!passed) return;
    const timer = setInterval(() => {
      // Measured, not counted: the timer may rest while the learner reads the message in another app.
      const seconds = PAUSE - Math.round(passed() / 1000);
      setLeft(seconds);
      if (seconds < (isPlain ? 0 : 1)) setPassed(undefined);
    }, 1000);
    return () => clearInterval(timer);
  }, [passed, isPlain]);

  const onSent = (isSent: boolean) => {
    if (!isSent) return;
    if (isPlain) showToast("验证码已成功发送！");
    setLeft(PAUSE);
    setPassed(() => stopwatch());
  };
  const isWaiting = passed !== undefined;
  return (
    <Touchable
      style={styles.send}
      clickEnable={!isWaiting}
      onPress={() => InputCheckHelper.checkCountDownPress(onSent, mobile, type)}
    >
      <Text style={[styles.sendText, isWaiting && styles.waiting]}>
        {itn("getVerifyCode")}
        {isWaiting ? `(${left})` : ""}
      </Text>
    </Touchable>
  );
}

/**
 * Asks for a code; `onOk` may close the sheet at once or leave it open until the school has accepted the code. Settles
 * when the sheet is gone. A picture captcha opens above it.
 */
export const askSmsCode = (
  onOk: (confirmation: SmsConfirmation, close: CloseOwn) => unknown,
  options?: Options,
): Promise<void> => {
  const { accountStore } = globalStore;
  // A guest has no number, and gets one by signing in.
  if (accountStore.isLogin && accountStore.isGuest) return Promise.resolve(accountStore.goLogin());
  return new Promise((resolve) => {
    const close = showBottomModal(
      <SmsSheet {...options} onOk={(confirmation) => onOk(confirmation, close)} onGone={resolve} />,
      undefined,
      IMAGE_MODAL_KEY,
    );
  });
};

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
  send: { paddingVertical: 10, paddingLeft: 10 },
  sendText: {
    fontSize: 15,
    lineHeight: 20,
    fontVariant: ["tabular-nums"],
    color: globalColors.mainTextColor,
  },
  waiting: { color: globalColors.quietColor },
});
