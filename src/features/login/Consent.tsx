/*
 * Draws the line that names the two agreements, each a link to the same page with a source of its
 * own. In a browser plain words say that signing in accepts them. On phones a checkbox takes the
 * place of those words, and its state lives in the shared login store, where it can be read
 * outside this line.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { isWeb } from "../../core/platform/platform";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { ProtocolType } from "../../school/common/constants";
import { globalStore } from "../../school/globalStore";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { useNextScreens } from "../../ui/page/useNextScreens";

/** The agreements that a sign-in accepts. Phones want them ticked. */
export function Consent() {
  // Names the one screen that both links lead to.
  useNextScreens("agreement");
  return (
    <View style={styles.line}>
      {isWeb() ? <Text style={styles.text}>登录即代表您已阅读并同意</Text> : <ConsentBox />}
      <Agreement title="《服务协议》" source={ProtocolType.REGISTER} />
      <Text style={styles.text}>和</Text>
      <Agreement title="《隐私政策》" source={ProtocolType.PROTECT} />
    </View>
  );
}

/**
 * An observer of its own, so that a tick redraws the box and leaves the links alone.
 */
const ConsentBox = observer(function ConsentBox() {
  // One flag drives both the picture and aria-checked, so what is seen and what is read aloud
  // agree.
  const { isCheckProtocolPass, switchCheckProtocol } = globalStore.loginStore;
  return (
    <Touchable
      role="checkbox"
      aria-checked={isCheckProtocolPass}
      style={styles.consent}
      onPress={switchCheckProtocol}
    >
      <Image
        picture={`module_common_ic_${isCheckProtocolPass ? "checked" : "un_check"}`}
        style={styles.box}
        tintColor={globalColors.mainColor}
      />
      <Text style={styles.text}>请阅读并同意</Text>
    </Touchable>
  );
});

/**
 * In the style array agreement comes after text, so its link colour wins over the quiet one.
 */
const Agreement = ({ title, source }: { title: string; source: ProtocolType }) => (
  <Touchable role="link" style={styles.link} onPress={() => routeTo("agreement", { source })}>
    <Text style={[styles.text, styles.agreement]}>{title}</Text>
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  line: { ...globalStyles.rowCenter, flexWrap: "wrap", paddingVertical: 12 },
  consent: { ...globalStyles.rowItemCenter, paddingVertical: 8 },
  box: { width: 16, height: 16, marginRight: 6 },
  text: { fontSize: 12, color: globalColors.quietColor },
  link: { paddingVertical: 8 },
  agreement: { color: globalColors.linkColor },
});
