/*
 * Draws one pressable line for each entry of a table and calls the entry's function when the line
 * is pressed. Sharing and signing in go to `NativeAction` directly, payments through their own
 * helpers.
 */
import { SharePlatForm } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { samplePicture, samples } from "../samples";
import { payWithAlipay, payWithWeChat } from "./payments";

const { WX, QQ } = SharePlatForm;

const share = (scene: SharePlatForm, title: string, desc: string) =>
  NativeAction.shareUrl({ scene, title, desc, url: samples.page, thumbImage: samplePicture().uri });

/**
 * The key is both the label on screen and the React key, and the lines appear in the order written
 * here.
 */
const ACTIONS: Record<string, () => unknown> = {
  微信分享: () => share(WX, "AA", "BBBB"),
  QQ分享: () => share(QQ, "CC", "DDd"),
  微信支付: payWithWeChat,
  支付宝支付: payWithAlipay,
  // Without the catch, a sign-in that fails would leave an unhandled rejection, as nothing awaits
  // the result of a press.
  微信登陆: () => NativeAction.authorLogin(WX).catch(() => {}),
  微信登陆退出: () => NativeAction.exitAuthorLogin(WX),
  QQ登陆: () => NativeAction.authorLogin(QQ).catch(() => {}),
  QQ登陆退出: () => NativeAction.exitAuthorLogin(QQ),
};

/** Calls the host's sharing, payments and sign-ins, without showing their results. */
export default function ShareAndPayDemoScreen() {
  return wrapWithSafe(
    Object.entries(ACTIONS).map(([name, act]) => (
      <Text key={name} style={styles.action} onPress={act}>
        {name}
      </Text>
    )),
  );
}

const styles = ScaledStyleSheet.create({ action: { margin: 10 } });
