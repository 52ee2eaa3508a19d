/*
 * Shows the learner's masked number, sends a code to it on request and hands the typed code to
 * `submit` along with that number. After a code is sent, a countdown locks the button for the next
 * one. Closing the sheet is left to the caller, since nothing here does it.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { IMAGE_MODAL_KEY, showToast } from "../../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { masked } from "../../../core/text/masked";
import { globalStore } from "../../../school/globalStore";
import { sendSmsCode } from "../../../school/login/sendSmsCode";
import { Text, TextInput } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";

interface Props {
  /** What the code is for: "login", "cashOut" … */
  type?: string;
  /**
   * Isn't called with an empty code.
   */
  submit: (answer: { code: string; mobile: string }) => unknown;
}

/** Seconds until another code can be asked for. */
const PAUSE = 60;

/** Asks for a code that goes to the learner's own number; stands in a sheet. */
export function SmsPopup({ type = "login", submit }: Props) {
  // The same number is used for sending, for display and for the answer, so the code and the
  // number belong together.
  const { mobile } = globalStore.learner.userInfo;
  const [code, setCode] = useState("");
  const { bottom } = useSafeAreaInsets();

  // Undefined means that a code can be asked for; any number, 0 included, locks the button.
  const [left, setLeft] = useState<number>();
  // Each change of `left` sets one timer for the next second: 60, 59 and so on to 0, then
  // undefined, which ends the chain.
  useEffect(() => {
    if (left === undefined) return;
    const timer = setTimeout(() => setLeft(left > 0 ? left - 1 : undefined), 1000);
    // Clears the pending tick when the sheet goes, so no state is set after that.
    return () => clearTimeout(timer);
  }, [left]);

  // The countdown starts only once the code was sent; otherwise the button stays free for another
  // try.
  const ask = async () => {
    // The picture captcha stands above this sheet.
    if (!(await sendSmsCode(mobile, type, IMAGE_MODAL_KEY))) return;
    showToast("验证码已成功发送！");
    setLeft(PAUSE);
  };
  const confirm = () => {
    // Emptying the field only takes effect with the next render, so `code` below still holds what
    // was typed. After a refusal the field is ready for a new code.
    setCode("");
    return code ? submit({ code, mobile }) : undefined;
  };
  // The empty box on the left is as wide as the confirm button, which keeps the title in the
  // middle. The bottom inset is added to the padding: 34 gives 58.
  return (
    <View style={[styles.sheet, { paddingBottom: bottom + 24 }]}>
      <View style={styles.head}>
        <View style={styles.side} />
        <Text style={styles.title} role="heading">
          短信验证
        </Text>
        <Touchable style={styles.side} onPress={confirm}>
          <Text style={styles.confirm}>确定</Text>
        </Touchable>
      </View>
      <Text style={styles.text}>为了保障您的账户安全，我们将通过您的登录手机号：</Text>
      <Text style={styles.text}>+86 {masked(mobile)} 进行短信验证</Text>
      <View style={styles.field}>
        <TextInput
          style={styles.input}
          aria-label="验证码"
          inputMode="numeric"
          autoComplete="one-time-code"
          value={code}
          onChangeText={setCode}
        />
        <Touchable onPress={ask} clickEnable={left === undefined} hitSlop={12}>
          <Text style={[styles.ask, left !== undefined && styles.waiting]}>
            {itn("getVerifyCode")}
            {left === undefined ? "" : `(${left})`}
          </Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * `tabular-nums` gives all digits the same width, so the label doesn't jitter as it counts down.
 */
const styles = ScaledStyleSheet.create({
  sheet: {
    paddingHorizontal: 15,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: "#fff",
  },
  head: { ...globalStyles.rowItemBetweenCenter, height: 52 },
  side: { ...globalStyles.center, width: 48, height: "100%" },
  title: { fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
  confirm: { fontSize: 15, color: globalColors.quietColor },
  text: { textAlign: "center", fontSize: 13, lineHeight: 22, color: globalColors.contentColor },
  field: {
    ...globalStyles.rowItemCenter,
    height: 48,
    marginTop: 16,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: globalColors.backgroundColor,
  },
  input: { flex: 1, height: "100%", padding: 0, fontSize: 16, color: globalColors.titleColor },
  ask: { fontSize: 14, fontVariant: ["tabular-nums"], color: globalColors.mainTextColor },
  waiting: { color: globalColors.quietColor },
});
