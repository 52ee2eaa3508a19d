/**
 * Holds the feature's screen titles and adds their keys to the dictionary's type.
 */
export const texts = {
  teacher: "讲师",
  teacherDetail: "讲师详情",
  consultingCenter: "咨询中心",
  initiateConsultation: "发起咨询",
  consultationDetail: "咨询详情",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
