/**
 * Holds the Chinese texts of this feature and adds their literal types to the app's `Texts`.
 */
export const texts = {
  period_appointment: "课时约课",
  periods_teacher_detail: "约课讲师详情",
  periods_class_action: "课时包约课",
  appoint_success: "提交成功",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
