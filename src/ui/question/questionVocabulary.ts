import { PracticeType } from "../../school/practise/practiseVocabulary";

/** What the drawer of the answering page shows. */
export const SheetModalKey = { CLOSE: 0, CARD: 1, FEEDBACK: 2, PAPAERINFO: 3, DRAFT: 4 } as const;
export type SheetModalKey = (typeof SheetModalKey)[keyof typeof SheetModalKey];

/** What the colours of an answer card say: answered or not, or how it was graded. */
export const CARDMODE = { COMMON: 1, SPECIAL: 2 } as const;

export const CorrectErrorType = { QUESSTEM: 1, OPTIONS: 2, ANSWER: 3, PARSING: 4 } as const;

export const CorrectErrorTypeContent: Record<number, string> = {
  [CorrectErrorType.QUESSTEM]: "题干错误",
  [CorrectErrorType.OPTIONS]: "选项错误",
  [CorrectErrorType.ANSWER]: "答案错误",
  [CorrectErrorType.PARSING]: "解析错误",
};

/** Kinds of which the school keeps no report: the page grades them, and there is neither a clock nor a hand-in. */
export const isCollectAndErrorType = (type: PracticeType): boolean =>
  type === PracticeType.ERROR || type === PracticeType.COLLECTION || type === PracticeType.CLOCK;
