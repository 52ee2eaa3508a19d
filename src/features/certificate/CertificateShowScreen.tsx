import { View } from "react-native";
import { NativeAction } from "../../core/host/NativeAction";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { Button } from "../../ui/kit/Button";
import { Image } from "../../ui/kit/Image";
import { HeaderView } from "../../ui/page/HeaderView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";

/** The picture of a certificate, to look at and to keep. */
export default function CertificateShowScreen(props: ScreenProps<"certificateShow">) {
  const { url = "" } = globalRouter.getParams(props);
  return wrapWithSafe(
    <View style={styles.page}>
      <HeaderView title={itn("certificateShow")} />
      <Image url={url} style={styles.picture} resizeMode="contain" alt="证书" />
      <Button
        type="primary"
        style={styles.button}
        onPress={() => NativeAction.saveToCameraRoll(url)}
      >
        保存图片
      </Button>
    </View>,
  );
}

const styles = ScaledStyleSheet.create({
  page: { ...globalStyles.flex, backgroundColor: "#fff" },
  picture: { flex: 1, margin: 15 },
  button: { alignSelf: "center", width: 280, height: 44, borderRadius: 22, marginBottom: 50 },
});
