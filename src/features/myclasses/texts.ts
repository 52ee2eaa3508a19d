/**
 * Holds the page titles of the class feature and adds them to the shared dictionary type.
 */
export const texts = {
  myClasses: "我的班级",
  classDetail: "班级详情",
  classAnnouncement: "班级公告",
  classFile: "班级课件",
  classesCourse: "班级课程",
  classLeave: "请假",
  classMeeting: "班会",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
