/**
 * Wording of the homework pages, whose keys are also added to the dictionary's `Texts` interface.
 */
export const texts = {
  myHomework: "我的作业",
  answerQuestion: "答题",
  homeworkDetail: "答题详情",
  attributionCourse: "所属课程",
  attributionPeriod: "所属课时",
  waitRead: "待批改",
  HaveRead: "已批改",
  noDo: "未做",
  totalScore: "总分",
} as const;

/**
 * An interface cannot extend `typeof texts` directly, so the type needs a name first.
 */
type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
