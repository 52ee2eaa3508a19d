/**
 * Holds the Chinese wording for the app download feature.
 */
export const texts = {
  appDownload: "下载APP",
};
