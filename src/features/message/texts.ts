/**
 * Holds the feature's texts and merges their keys, with their literal values, into the
 * dictionary's `Texts`.
 */
export const texts = {
  messageNotice: "消息通知",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
