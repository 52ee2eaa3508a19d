/**
 * The feature's texts, whose keys are also merged into the type of the common dictionary.
 */
export const texts = {
  my_study: "我的课程",
  hide_study: "隐藏课程",
  expire_study: "过期课程",
  has_learned: "已学习",
  expire: "到期",
  today: "今天",
  studyCalendar: "学习日历",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
