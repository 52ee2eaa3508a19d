/**
 * Holds three titles and adds their keys to the dictionary's type.
 */
export const texts = {
  schedule: "我的排课",
  scheduleComment: "课次评价",
  contractOutline: "合同",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
