export const texts = {
  editSchool: "切换企业",
  search_main_tip: "请输入网校名称或地址",
  search_main_recently_visit: "访问记录",
  search_main_cancel: "取消",
  search_school: "搜索网校",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
