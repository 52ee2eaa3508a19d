/**
 * Holds the search hint and adds its key to the dictionary's types.
 */
export const texts = {
  search_main_tip: "请输入网校名称或地址",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
