/*
 * Shows a chip for signing in as a guest and puts a warning before it. A press only opens the
 * dialog, and touristLogin runs from its confirm button alone.
 */
import { showNoPromiseConfirm } from "../../core/dialogs/dialogs";
import { NativeAction } from "../../core/host/NativeAction";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { OauthLoginHandler } from "../../school/login/OauthLoginHandler";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";

/**
 * Joined with line breaks, so that a single Text shows the points one below the other.
 */
const NOTICE = [
  "1.游客模式只限于本设备使用;",
  "2.游客模式下的数据将在删除本应用,更换设备后清除;",
  "3.对此造成的损失,平台不承担任何责任;",
  "4.我们强烈建议您登录后购买!",
].join("\n");

/** Signs in without an account, on an iPhone whose host allows it. */
export function GuestEntry() {
  // Where the host says no, nothing is drawn, so whoever places this needs no test.
  if (!NativeAction.isNeedGuestView()) return null;
  const ask = () =>
    showNoPromiseConfirm({
      title: "",
      message: <Text style={styles.notice}>{NOTICE}</Text>,
      cancelText: "取消",
      confirmText: "确认",
      // The handler is made on confirming, so a cancelled dialog has started nothing.
      onConfirm: () => new OauthLoginHandler().touristLogin(),
    });
  return (
    <Touchable style={styles.chip} onPress={ask}>
      <Text style={styles.text}>游客登录</Text>
    </Touchable>
  );
}

const styles = ScaledStyleSheet.create({
  chip: {
    position: "absolute",
    top: 12,
    right: 15,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: globalColors.mainColorLight1,
  },
  text: { fontSize: 12, color: globalColors.mainTextColor },
  notice: { margin: 20, fontSize: 14, lineHeight: 22, color: globalColors.contentColor },
});
