/**
 * Holds the page's title and adds its key to Texts.
 */
export const texts = {
  vip: "会员",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
