/**
 * Holds the feature's texts and merges their keys into `Texts`.
 */
export const texts = {
  news: "资讯",
  news_detail: "资讯详情",
  browser_fmt: "{{number}}次浏览",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
