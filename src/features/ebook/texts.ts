/**
 * Adds the e-book titles to the dictionary and to its type.
 */
export const texts = {
  ebooks: "电子书",
  ebooks_my: "我的电子书",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
