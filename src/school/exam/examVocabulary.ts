/** What becomes of the check before an exam may be entered. */
export const ExamFinishConditionEnum = {
  /** Some course isn't studied far enough. */
  NotComplete: 0,
  Complete: 1,
  NotBuy: 2,
  CourseExpire: 3,
  NotPublish: 4,
  CountLimit: 5,
  NoStart: 6,
  isExpired: 7,
  PublicExamNotBuy: 8,
} as const;
export type ExamFinishConditionEnum =
  (typeof ExamFinishConditionEnum)[keyof typeof ExamFinishConditionEnum];
