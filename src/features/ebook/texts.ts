export const texts = {
  ebooks: "电子书",
  ebooks_detail: "详情",
  ebooks_brief: "电子书介绍",
  ebooks_my: "我的电子书",
  composite: "综合",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
