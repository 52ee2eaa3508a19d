import { showToast } from "../dialogs/dialogs";

const FAILED = "图片保存失败";

/** Characters that an address mustn't hold. Such a picture shows all the same, but Android refuses to download it. */
const FOREIGN = /[\s"<>\\^`{|}]/g;

/** Saves a picture to the photo album and tells the learner how it went. */
export async function savePicture(url: string): Promise<void> {
  const { File, Paths } = await import("expo-file-system");
  const { Asset, requestPermissionsAsync } = await import("expo-media-library");
  // The album makes a copy of its own, and the phone itself clears away what is in its cache.
  const file = new File(Paths.cache, `${Date.now() + Math.random()}.png`);
  try {
    await File.downloadFileAsync(url.replace(FOREIGN, encodeURIComponent), file);
  } catch {
    showToast(FAILED);
    return;
  }
  let isAllowed: boolean;
  try {
    isAllowed = (await requestPermissionsAsync(true)).granted;
  } catch {
    showToast("申请权限失败");
    return;
  }
  try {
    // Newer Android versions refuse the permission and save all the same, so only saving tells.
    await Asset.create(file.uri);
    showToast("图片已保存至相册");
  } catch {
    showToast(isAllowed ? FAILED : "申请权限失败");
  }
}
