/**
 * Holds this feature's wording and adds its keys to the dictionary's types.
 */
export const texts = {
  miniProgram: "小程序入口",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
