/** The numbers by which the school and the answering page name things. */

export const QuestionTypeKey = {
  SINGLECHOICE: 1,
  JUDGMENT: 2,
  MULTIPLECHOICE: 3,
  INDEFINITECHOICE: 4,
  BRIEFANSWER: 5,
  MATERIAL: 6,
  FILLBLANK: 7,
} as const;
export type QuestionTypeKey = (typeof QuestionTypeKey)[keyof typeof QuestionTypeKey];

const questionTypeNames: Record<QuestionTypeKey, string> = {
  [QuestionTypeKey.SINGLECHOICE]: "单选",
  [QuestionTypeKey.JUDGMENT]: "判断",
  [QuestionTypeKey.MULTIPLECHOICE]: "多选",
  [QuestionTypeKey.INDEFINITECHOICE]: "不定项",
  [QuestionTypeKey.BRIEFANSWER]: "简答",
  [QuestionTypeKey.MATERIAL]: "材料",
  [QuestionTypeKey.FILLBLANK]: "填空",
};
/** The school may send others. */
export const QuestionType: Record<number, string | undefined> = questionTypeNames;

/** What the answering page is opened for. The school's own numbers of practice kinds differ: `PractiseTypeEnum`. */
export const PracticeType = {
  RANDOM: 1,
  PAPER: 2,
  SPECIAL: 3,
  /** The learner's mistakes. */
  ERROR: 5,
  FREE: 6,
  /** An exam. */
  TEST: 7,
  COLLECTION: 8,
  HOMEWORK: 9,
  /** A question of a clock-in challenge. */
  CLOCK: 10,
  POINT: 11,
  /** A question behind a scanned code, to look at only. */
  SUBJECT: 12,
} as const;
export type PracticeType = (typeof PracticeType)[keyof typeof PracticeType];

/** The school's numbers: of reports, records and the request that creates a report. */
export const PractiseTypeEnum = { RANDOM: 1, PAPER: 2, SPECIAL: 3, FREE: 6, POINT: 8 } as const;

export const PractiseType: Record<number, string> = {
  [PractiseTypeEnum.RANDOM]: "AI刷题",
  [PractiseTypeEnum.PAPER]: "真题套卷",
  [PractiseTypeEnum.SPECIAL]: "分阶刷题",
  [PractiseTypeEnum.FREE]: "AI组卷",
  [PractiseTypeEnum.POINT]: "专项刷题",
};

/** The kinds that have free answers of their own, by the school's numbers. */
export const checkUseCountKey = {
  RANDOM: 1,
  SPECIAL: 3,
  FREE: 6,
  POINT: 8,
  ERROR: "error",
} as const;

/** Answers are revealed at the end, or each one as soon as it is confirmed. */
export const PracticeModeKeyENUM = { EXAM: 1, TEST: 2 } as const;

/** A number on the answer card while answering. */
export const ISDONE = { DONE: 2, NODONE: 3 } as const;

/** The same once it is graded; `NOSUPORT` is an answer that nobody can grade by itself. */
export const ANSWERSTATUS = { RIGHT: 1, ERROR: 2, NODONE: 3, NOSUPORT: 4 } as const;
export const HOMEWORKANSWERSTATUS = {
  RIGHT: 1,
  ERROR: 2,
  NODONE: 3,
  NOREVIEW: 4,
  REVIEW: 5,
} as const;

export const HWSTATUS = {
  NOSUBMIT: 1,
  NOREVIEW: 2,
  ISREVIEW: 3,
  EXPIRED: 4,
  HASWITHDRAWN: 5,
} as const;

/** A draft can be continued. */
export const ReportStatusEnum = { SUBMIT: 1, DRAFT: 2 } as const;

/** What an answer card is asked for. */
export const ScantronType = { ISANALYSIS: 1, ANSWER: 2 } as const;

/** By what mistakes are grouped. */
export const MISTAKESDATATYPE = { ALL: 0, POINTTYPE: 1, PAPERTYPE: 2, SPECIALTYPE: 3 } as const;

/** Which questions of a report an analysis shows. */
export const REPORTTYPE = { ALLANALYSIS: 1, ERRORANALYSIS: 2 } as const;

/** The sale state of a paper package for this learner. */
export const showTypeEnum = {
  UpPrice: 1,
  Free: 2,
  Price: 3,
  Deblocking: 4,
  OnlyLook: 5,
  VipPirce: 6,
  VipFree: 7,
  DisAbled: 8,
} as const;

/** The letter of an option, by its id. */
export const letterOf = (id: number): string => "ABCDEFGHIJKLMNOPQRSTUVWXYZ"[id - 1] ?? "";

export const lettersOf = (ids: readonly number[]): string => ids.map(letterOf).join("");
