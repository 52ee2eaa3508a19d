/** The state of a learner's class, by which the list of classes is asked for. */
export const MyClassesStatusEnum = { IN_CLASS: 1, DONE: 2, ALL: 3 } as const;
export type MyClassesStatusEnum = (typeof MyClassesStatusEnum)[keyof typeof MyClassesStatusEnum];

/** The state of a meeting of a class. */
export const LiveStatus = { WILL: 1, PLAYING: 2, FINISH: 3 } as const;
export type LiveStatus = (typeof LiveStatus)[keyof typeof LiveStatus];

/** What the buy button of a class offers. */
export const ClassesBuyStatus = { BUY: 1, GO_STUDY: 2, SELL_OUT: 3, GO_USER: 4 } as const;
export type ClassesBuyStatus = (typeof ClassesBuyStatus)[keyof typeof ClassesBuyStatus];

export const ClassesBuyStatusText: Record<ClassesBuyStatus, string> = {
  [ClassesBuyStatus.BUY]: "立即报名",
  [ClassesBuyStatus.GO_STUDY]: "立即学习",
  [ClassesBuyStatus.SELL_OUT]: "售罄",
  [ClassesBuyStatus.GO_USER]: "联系客服报名",
};
