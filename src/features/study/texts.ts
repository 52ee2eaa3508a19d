export const texts = {
  my_study: "我的课程",
  hide_study_done: "已隐藏课程",
  expire_study_done: "已过期课程",
  hide_study: "隐藏课程",
  expire_study: "过期课程",
  study_detail: "学习详情",
  course_mark: "写评价",
  see_course_mark: "查看评价",
  course_detail: "课程详情",
  cancle_course: "取消隐藏",
  has_learned: "已学习",
  live_broad_cast_today: "今日有直播/正在直播",
  in_class_today: "今日有课/正在上课",
  class_hour: "课时",
  expire: "到期",
  also: "(还有",
  today: "今天",
  tomorrow: "明天",
  after_tomorrow: "后天",
  day: "天",
  studyCalendar: "学习日历",
  studyPictureCourseView: "图文课",
  classHourList: "课时列表",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
