import { View } from "react-native";
import { closeModal, MODAL_KEY, showModal, showToast } from "../core/dialogs/dialogs";
import { overlays } from "../core/dialogs/overlays";
import { pageUrl } from "../core/platform/webEnvironment";
import { ScaledStyleSheet } from "../core/style/ScaledStyleSheet";
import { Image } from "../ui/kit/Image";
import { Text } from "../ui/kit/Text";
import { Touchable } from "../ui/kit/Touchable";

/** Inside a WeChat mini program the page only shows itself: every tap leads to the assistant or to the app. */
export function guardMiniProgram(): void {
  const query = new URL(pageUrl()).searchParams;
  if (query.get("device_type") !== "xcx") return;
  // Anybody can write such a link, so elsewhere, also in WeChat's browser, its picture isn't shown as the school's.
  const picture = /miniprogram/i.test(window.navigator.userAgent) && query.get("group_img");
  const assistant = picture ? <Assistant picture={picture} /> : null;
  const isOpen = () => {
    const dialog = overlays.dialogs.get(MODAL_KEY);
    return dialog?.visible === true && dialog.children === assistant;
  };
  const onClick = (event: MouseEvent) => {
    if (isOpen()) return;
    event.preventDefault();
    event.stopPropagation();
    if (!assistant) {
      showToast("详情请访问APP或H5");
      return;
    }
    showModal(assistant, {
      maskClosable: false,
      transparent: true,
      style: { width: "100%", height: "100%", justifyContent: "center", alignItems: "center" },
      maskStyle: { backgroundColor: "rgba(0,0,0,0.5)" },
      animationType: "fade",
    });
  };
  document.addEventListener("click", onClick, true);
}

function Assistant({ picture }: { picture: string }) {
  return (
    <>
      <View style={styles.box}>
        <Image url={picture} style={styles.picture} alt="助教二维码" />
        <Text style={styles.text}>截图微信扫码，添加助教了解</Text>
      </View>
      <Touchable onPress={() => closeModal()} label="关闭" style={styles.close}>
        <Image picture="module_common_closeCommon" style={styles.icon} />
      </Touchable>
    </>
  );
}

const styles = ScaledStyleSheet.create({
  box: {
    width: 260,
    height: 260,
    borderRadius: 6,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#fff",
  },
  picture: { width: 200, height: 200 },
  text: { marginTop: 10, fontSize: 14, color: "#333" },
  close: { marginTop: 20 },
  icon: { width: 30, height: 30 },
});
