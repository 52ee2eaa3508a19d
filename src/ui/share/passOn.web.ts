import { showToast } from "../../core/dialogs/dialogs";
import { copyText } from "../../core/host/copyText";
import type { SharePlatForm } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import type { ShareInfoBean } from "../../school/share/shareBeans";

/** A browser's page can't hand anything to another app: the learner gets the link copied, or the picture saved. */

export const shareLink = (_scene: SharePlatForm, { url }: ShareInfoBean): void =>
  void copyText(url, "链接已复制，去微信或QQ粘贴给好友吧");

export async function sharePicture(
  _scene: SharePlatForm,
  { title }: ShareInfoBean,
  png: string,
): Promise<void> {
  if (NativeAction.isWeiXin()) {
    // WeChat's browser drops downloads without a word.
    showToast("微信里无法保存图片，请截屏后发给好友");
    return;
  }
  await NativeAction.saveToCameraRoll(`data:image/png;base64,${png}`, `${title || "海报"}.png`);
  showToast("海报已保存，去微信或QQ发给好友吧");
}
