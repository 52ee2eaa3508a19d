/**
 * Holds the feature's titles and adds their keys to `Texts`.
 */
export const texts = {
  group: "拼团",
  groupDetail: "拼团详情",
  groupUser: "团员概况",
  groupIntroduce: "拼团玩法",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
