export const texts = {
  vip: "会员",
  vipTreaty: "会员协议",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
