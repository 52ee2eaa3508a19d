/**
 * Holds the feature's texts and adds their keys to the dictionary's types.
 */
export const texts = {
  studyCard: "学习卡",
  studyCardExchange: "学习卡兑换",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
