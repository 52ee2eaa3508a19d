export const texts = {
  classes: "班级",
  classesDetail: "班级详情",
  classesSearch: "班级搜索",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
