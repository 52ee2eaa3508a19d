/*
 * Draws links to the service agreement and the privacy policy, with an optional logo and slogan
 * above them. The host decides through NativeAction whether anything is drawn at all, and a press
 * goes to the shared agreement route with the matching type.
 */
import { View } from "react-native";
import { NativeAction } from "../../core/host/NativeAction";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { ProtocolType } from "../../school/common/constants";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";

/**
 * Returns a handler instead of navigating: `open(...)` runs on each render, and the route changes
 * only when the returned function is called by a press.
 */
const open = (source: ProtocolType) => () => routeTo("agreement", { source, is_entrance: true });

/** Links to the agreements of an app that serves many schools. In any other app nothing. */
export function SaasFooter({ isLogoShown }: { isLogoShown: boolean }) {
  // Comes before any layout, so elsewhere the footer takes up no space, not even its margin.
  if (!NativeAction.isSaasSchool()) return null;
  return (
    <View style={[styles.footer, isLogoShown && styles.withLogo]}>
      {isLogoShown ? (
        <>
          <Image picture="module_search_portal_search_app_logo_icon" style={styles.logo} />
          <Text style={styles.slogan}>SaaS网校，就用Sorvalune校！</Text>
        </>
      ) : null}
      <View style={globalStyles.rowCenter}>
        <Touchable role="link" onPress={open(ProtocolType.REGISTER)}>
          <Text style={styles.link}>{" 服务协议 "}</Text>
        </Touchable>
        <Text style={styles.link}>|</Text>
        <Touchable role="link" onPress={open(ProtocolType.PROTECT)}>
          <Text style={styles.link}>{" 隐私政策 "}</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * `withLogo` follows `footer` in the style array, so the bottom margin grows from 10 to 30 when
 * the logo is shown.
 */
const styles = ScaledStyleSheet.create({
  footer: { alignItems: "center", justifyContent: "flex-end", marginBottom: 10 },
  withLogo: { marginBottom: 30 },
  logo: { width: 97, height: 20 },
  slogan: { marginVertical: 8, fontSize: 12, color: globalColors.quietColor },
  link: { fontSize: 12, lineHeight: 24, color: globalColors.mainColor },
});
