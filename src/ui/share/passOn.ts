import type { SharePlatForm } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import type { ShareInfoBean } from "../../school/share/shareBeans";

const record = (scene: SharePlatForm, { title, content, url, cover_img }: ShareInfoBean) => ({
  scene,
  title,
  desc: content,
  url,
  thumbImage: cover_img,
});

/** Hands the link to an app, which shows it as a card. */
export const shareLink = (scene: SharePlatForm, info: ShareInfoBean): void =>
  NativeAction.shareUrl(record(scene, info));

/** Hands a picture to an app; `png` is its Base64 text. */
export const sharePicture = (scene: SharePlatForm, info: ShareInfoBean, png: string): void =>
  NativeAction.shareImage({ ...record(scene, info), image: png, thumbImage: png });
