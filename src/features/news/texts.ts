export const texts = {
  news: "资讯",
  news_detail: "资讯详情",
  browser_fmt: "{{number}}次浏览",
};
