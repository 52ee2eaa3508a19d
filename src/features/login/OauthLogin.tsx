/*
 * Offers WeChat, QQ and Apple as far as the settings and the platform allow, and passes what
 * happens to one OauthLoginHandler. Sign-ins reach that handler in three ways: a press on a
 * service, the arrival or return of a web page, and a native event for Apple.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { addNativeEventListener } from "../../core/events/EventListenerHelper";
import { NativeAction } from "../../core/host/NativeAction";
import { isWeb } from "../../core/platform/platform";
import { getWebUAInfo, watchReturn } from "../../core/platform/webEnvironment";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import { OauthLoginType } from "../../school/login/loginVocabulary";
import { OauthLoginHandler } from "../../school/login/OauthLoginHandler";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { IosAppleView } from "./IosAppleView";

interface Props {
  /** Whether the learner has agreed to the school's terms; tells them if not. */
  onCheckPass: () => boolean;
}

/** The row of outside services that the learner can sign in with. */
export const OauthLogin = observer(function OauthLogin({ onCheckPass }: Props) {
  // The initialiser runs once per mount, so later renders keep the same handler and the effect
  // below doesn't subscribe again.
  const [handler] = useState(() => new OauthLoginHandler());
  useEffect(() => {
    // Tried on arrival and again at each return to the page. The effect doesn't depend on the row
    // being visible: it runs even when the component renders null.
    void handler.webWxLogin();
    const endWatch = watchReturn(handler.webWxLogin);
    const listener = addNativeEventListener("appleLogin", (event) => handler.appleLogin(event));
    return () => {
      endWatch();
      listener.remove();
    };
  }, [handler]);

  // Makes the press handler for one service. Consent is asked at the press, not at render, so a
  // tick made in between counts.
  const start = (kind: OauthLoginType) => () => {
    if (onCheckPass()) handler.start(kind);
  };
  const { configStore } = globalStore;
  // A browser needs both the setting and a known user agent; the app needs only the setting.
  const hasWeChat = configStore.isShowWeChatLogin() && (!isWeb() || getWebUAInfo() !== null);
  const hasQq = configStore.isShowQqLogin() && !isWeb();
  const hasApple = NativeAction.isNeedAppleView();
  // This return has to stay below the hooks, which React must meet in the same order on each
  // render. A false isAppCompareStatus hides the row whichever services are on.
  if (!NativeAction.isAppCompareStatus() || !(hasWeChat || hasQq || hasApple)) return null;
  return (
    <View style={styles.row}>
      <View style={globalStyles.rowCenter}>
        <View style={styles.line} />
        <Text style={styles.title}>第三方登录</Text>
        <View style={styles.line} />
      </View>
      <View style={styles.services}>
        {hasWeChat ? (
          <Service name="wechat" label="微信登录" onPress={start(OauthLoginType.weChat)} />
        ) : null}
        {hasQq ? <Service name="qq" label="QQ登录" onPress={start(OauthLoginType.qq)} /> : null}
        {hasApple && IosAppleView ? <IosAppleView style={styles.apple} /> : null}
      </View>
    </View>
  );
});

interface ServiceProps {
  name: "wechat" | "qq";
  label: string;
  onPress: () => void;
}

/**
 * The name completes the picture's name: "qq" gives module_common_ic_qq. A new service needs a
 * picture named in this way.
 */
const Service = ({ name, label, onPress }: ServiceProps) => (
  <Touchable label={label} onPress={onPress}>
    <Image picture={`module_common_ic_${name}`} style={styles.service} />
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  row: { alignItems: "center", paddingVertical: 12 },
  line: { width: 100, height: 1, backgroundColor: globalColors.splitLine },
  title: { marginHorizontal: 12, fontSize: 12, color: globalColors.quietColor },
  services: { ...globalStyles.rowCenter, gap: 40, marginTop: 16 },
  service: { width: 35, height: 35 },
  apple: { width: 135, height: 35 },
});
