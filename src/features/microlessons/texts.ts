/**
 * Holds two page titles and adds their literal types to the app-wide `Texts`.
 */
export const texts = {
  smallVideo: "微课视频",
  lessonDetail: "微课详情",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
