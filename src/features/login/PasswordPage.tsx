/*
 * Shows the password half of the sign-in page. The typed password lives in loginStore, so the
 * screen's own button and the keyboard's submit key send the same value.
 */
import { observer } from "mobx-react-lite";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import { TypedTextInput } from "../../ui/form/TypedTextInput";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { AccountName } from "./AccountName";

export const PasswordPage = observer(function PasswordPage() {
  const { passWord, setPassWord, login, forgetPwd } = globalStore.loginStore;
  return (
    <>
      <AccountName />
      <TypedTextInput
        inputType="password"
        containerStyle={styles.field}
        inputProps={{ value: passWord, onChangeText: setPassWord, onSubmitEditing: login }}
      />
      <Touchable style={styles.forgotten} onPress={forgetPwd}>
        <Text style={styles.link}>忘记密码?</Text>
      </Touchable>
    </>
  );
});

/**
 * The 36 of the link's box equals the line height of the SMS page's hint. Change both together, or
 * the buttons below jump when the learner switches pages.
 */
const styles = ScaledStyleSheet.create({
  field: { marginTop: 20 },
  forgotten: { alignSelf: "flex-end", height: 36, justifyContent: "center" },
  link: { fontSize: 13, color: globalColors.contentColor },
});
