/*
 * Draws the sign-in page over loginStore, which holds the typed values, the choice between
 * password and SMS code, and the sign-in itself. The number field and the main button are common
 * to both pages; only the part between them changes. Two layout effects run in order: the first
 * prepares the store, the second fits the page to the school's settings.
 */
import { observer } from "mobx-react-lite";
import { useLayoutEffect } from "react";
import { NativeAction } from "../../core/host/NativeAction";
import { isWeb } from "../../core/platform/platform";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { globalStore } from "../../school/globalStore";
import { MobileField } from "../../ui/form/MobileField";
import { Button } from "../../ui/kit/Button";
import { Image } from "../../ui/kit/Image";
import { wrapWithBottomSafe } from "../../ui/page/wrapWithSafe";
import { Consent } from "./Consent";
import { GuestEntry } from "./GuestEntry";
import { LoginFrame } from "./LoginFrame";
import { OauthLogin } from "./OauthLogin";
import { PasswordPage } from "./PasswordPage";
import { SmsPage } from "./SmsPage";

/** Signs a learner in by mobile number, with a password or an SMS code, or through another service. */
export default observer(function LoginScreen() {
  const { loginStore, configStore } = globalStore;
  // The methods go to the fields and buttons as bare functions, so they must work without the
  // store as their receiver.
  const { isPwdPage, mobile, setMobile, login, switchLoginPage } = loginStore;
  const isShowRegister = configStore.isShowRegister();

  // React takes whatever initLogin returns as the effect's cleanup.
  useLayoutEffect(() => loginStore.initLogin(), [loginStore]);

  // A school without registration has the password page alone, since the SMS code would register new learners. Settings
  // that come late, or never, don't take away a page on which the learner has begun.
  useLayoutEffect(() => {
    // Read from the store at this moment, since initLogin may have changed the values after this
    // render.
    const isBegun = loginStore.mobile || loginStore.passWord;
    // Equal flags mean the wrong page: both true is the password page although registration is
    // open, both false is the SMS page although it is closed. One switch sets either right.
    if (loginStore.isPwdPage === isShowRegister && !isBegun) loginStore.switchLoginPage();
  }, [loginStore, isShowRegister]);

  // In a browser, the outside services show only inside WeChat. The second button stays on the SMS
  // page even without registration, or a learner who had begun there couldn't reach the password.
  return wrapWithBottomSafe(
    <LoginFrame
      footer={
        <>
          {!isWeb() || NativeAction.isWeiXin() ? (
            <OauthLogin onCheckPass={loginStore.checkProtocolPass} />
          ) : null}
          <Consent />
        </>
      }
    >
      <GuestEntry />
      <Image
        url={configStore.loginLogo()}
        style={styles.logo}
        resizeMode="contain"
        alt={configStore.configs.system_webConfig?.web_title}
      />
      <MobileField
        value={mobile}
        onChangeText={setMobile}
        onSubmitEditing={login}
        autoComplete={isPwdPage ? "username" : "tel-national"}
      />
      {isPwdPage ? <PasswordPage /> : <SmsPage />}
      <Button type="primary" style={styles.button} onPress={login}>
        {itn(isPwdPage ? "login" : "loginOrRegister")}
      </Button>
      {isShowRegister || !isPwdPage ? (
        <Button type="ghost" style={[styles.button, styles.otherPage]} onPress={switchLoginPage}>
          {isPwdPage ? "验证码登录/注册" : "密码登录"}
        </Button>
      ) : null}
    </LoginFrame>,
    undefined,
    false,
  );
});

const styles = ScaledStyleSheet.create({
  logo: { width: 281.5, height: 36, marginTop: 64, marginBottom: 48, alignSelf: "center" },
  button: { height: 46, marginTop: 28, borderRadius: 23 },
  otherPage: { marginTop: 14 },
});
