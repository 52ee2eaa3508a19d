/*
 * Shows one certificate picture as large as the page allows, with a button that saves it. The
 * picture and the button use the same `url`, which comes with the route.
 */
import { NativeAction } from "../../core/host/NativeAction";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Button } from "../../ui/kit/Button";
import { Image } from "../../ui/kit/Image";
import { TitledPage } from "../../ui/page/TitledPage";

/** The picture of a certificate, to look at and to keep. */
export default function CertificateShowScreen(props: ScreenProps<"certificateShow">) {
  // The default keeps `url` a string for both uses when the route brings none.
  const { url = "" } = globalRouter.getParams(props);
  return (
    <TitledPage isWhite>
      <Image url={url} style={styles.picture} resizeMode="contain" alt="证书" />
      <Button
        type="primary"
        style={styles.button}
        onPress={() => NativeAction.saveToCameraRoll(url)}
      >
        保存图片
      </Button>
    </TitledPage>
  );
}

/**
 * The picture takes the height that the button leaves, and `contain` fits it in without cropping.
 */
const styles = ScaledStyleSheet.create({
  picture: { flex: 1, margin: 15 },
  button: { alignSelf: "center", width: 280, height: 44, borderRadius: 22, marginBottom: 50 },
});
