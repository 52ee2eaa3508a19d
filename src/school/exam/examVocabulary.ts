/** How far a learner's answer sheet is (`test_status`). */
export const TestStatusEnum = {
  Waiting: -1,
  Doing: 0,
  HasReview: 1,
  WaitingReview: 2,
  /** Handed in, and nobody marks it. */
  HasSubmit: 3,
} as const;
export type TestStatusEnum = (typeof TestStatusEnum)[keyof typeof TestStatusEnum];

export const TestStatus: Record<number, string> = {
  [TestStatusEnum.Waiting]: "待考试",
  [TestStatusEnum.Doing]: "待提交",
  [TestStatusEnum.HasReview]: "已批阅",
  [TestStatusEnum.WaitingReview]: "待批阅",
  [TestStatusEnum.HasSubmit]: "已提交",
};

/** Whether a sheet has its final score. */
export const isFinished = (status: number): boolean =>
  status === TestStatusEnum.HasReview || status === TestStatusEnum.HasSubmit;

/** What the button of an exam leads to (`exam_button`). */
export const ExamStatusEnum = { UnStart: 1, Join: 2, Continue: 3, NoTime: 4, EndTime: 5 } as const;
export type ExamStatusEnum = (typeof ExamStatusEnum)[keyof typeof ExamStatusEnum];

/** Whether the school shows scores and results (`show_answer_rule`). */
export const RuleStatusEnum = { Show: 1, Hidden: 2 } as const;
export type RuleStatusEnum = (typeof RuleStatusEnum)[keyof typeof RuleStatusEnum];

/** The result of the check before an exam may be entered. */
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

/** The learner has signed up for an exam, begun it or handed it in. */
export const ExamDetailRefreshKey = "examDetailRefreshKey";
/** The exam reports reload. */
export const EXAM_REPORT_KEY = "ExamReport";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    /** Lists keep their rows meanwhile. */
    [ExamDetailRefreshKey]: true;
    [EXAM_REPORT_KEY]: boolean | undefined;
  }
}
