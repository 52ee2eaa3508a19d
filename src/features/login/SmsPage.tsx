/*
 * Shows the SMS half of the sign-in page: the code field, a hint and, when the store calls for it,
 * a picture code above them. All typed values live in loginStore, where its login method finds
 * them, so nothing has to be handed back to the screen.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { globalStore } from "../../school/globalStore";
import { InputItemView } from "../../ui/form/InputItemView";
import { SmsCodeField } from "../../ui/form/SmsCodeField";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { useNextScreens } from "../../ui/page/useNextScreens";

export const SmsPage = observer(function SmsPage() {
  // isShowCaptcha is called during render, so the observer follows what it reads and the picture
  // code appears without further wiring.
  const { mobile, smsCode, setSmsCode, login, codeErrorCount, isShowCaptcha } =
    globalStore.loginStore;
  // After a new learner has typed the code, nothing may start the page anew.
  useNextScreens("campus");
  // The code field gets the number as well, because it is also the place from which a code is
  // sent. A failed sending is reported to the store through codeErrorCount.
  return (
    <>
      {isShowCaptcha() ? <CaptchaView /> : null}
      <View style={styles.field}>
        <SmsCodeField
          mobile={mobile}
          smsType="login"
          onSendFailed={codeErrorCount}
          value={smsCode}
          onChangeText={setSmsCode}
          onSubmitEditing={login}
        />
      </View>
      <Text style={styles.hint}>{" 未注册的手机号登录时将自动注册"}</Text>
    </>
  );
});

/** Asked for once an attempt has failed. */
const CaptchaView = observer(function CaptchaView() {
  // A press on the picture fetches another one.
  const { captcha, captchaText, setCaptchaText, getCaptcha, login } = globalStore.loginStore;
  // Borrows the input type of the SMS code but sets its own placeholder and turns autofill off,
  // since this answer has to be read from the picture. It takes at most 4 characters.
  return (
    <InputItemView
      inputType="smsCode"
      containerStyle={styles.field}
      inputProps={{
        value: captchaText,
        onChangeText: setCaptchaText,
        onSubmitEditing: login,
        maxLength: 4,
        autoComplete: "off",
        placeholder: itn("captchaPlaceHolder"),
      }}
      rightView={
        <Touchable onPress={getCaptcha} label="换一张图形验证码">
          <Image url={captcha.img} style={styles.captcha} resizeMode="contain" />
        </Touchable>
      }
    />
  );
});

const styles = ScaledStyleSheet.create({
  field: { marginTop: 20 },
  captcha: { width: 130, height: 35 },
  // As high as the link of the password page, so that the buttons stay where they are.
  hint: { fontSize: 12, lineHeight: 36, color: globalColors.quietColor },
});
