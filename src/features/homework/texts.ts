export const texts = {
  myHomework: "我的作业",
  search: "作业搜索",
  answerQuestion: "答题",
  lookDetail: "查看详情",
  homeworkDetail: "答题详情",
  attributionCourse: "所属课程",
  attributionPeriod: "所属课时",
  homeworkScore: "作业总分",
  homeworkRemark: "作业备注",
  immediatelyAnswerQuestion: "立即答题",
  importHomeworkKeyWorks: "请输入课程关键字 ",
  answerError: "答错",
  waitRead: "待批改",
  HaveRead: "已批改",
  noDo: "未做",
  teacherComment: "老师评语",
  homeworkIncludeShortAnswer: "作业含有简答题",
  thePartWaitTeacherRead: "该部分需等待老师批阅",
  answerTime: "作答时长",
  completion: "完成率",
  totalScore: "总分",
  maxCorrect: "最高正确率",
  limit: "截止",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
