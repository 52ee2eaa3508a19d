/** Group buys: what is offered, and the states of offers, groups and buttons. */

export const GroupBuyType = { COURSE: 1, GOODS: 2 } as const;
export type GroupBuyType = (typeof GroupBuyType)[keyof typeof GroupBuyType];

export const GroupBuyTypeText: Record<number, string> = {
  [GroupBuyType.COURSE]: "课程",
  [GroupBuyType.GOODS]: "商品",
};

/** What requests call them. */
export const GroupBuyTypeVal = {
  [GroupBuyType.COURSE]: "course",
  [GroupBuyType.GOODS]: "goods",
} as const;

export const GroupActivityStatus = { LOADING: 1, UN_START: 2, END: 3 } as const;
export type GroupActivityStatus = (typeof GroupActivityStatus)[keyof typeof GroupActivityStatus];

/** One group: filled, waiting for members, or failed. */
export const GroupJoinStatus = { SUCCESS: 1, WAIT: 2, CANCEL: 3 } as const;
export type GroupJoinStatus = (typeof GroupJoinStatus)[keyof typeof GroupJoinStatus];

/** What a button offers. */
export const GroupBuyStatus = { SINGLE_BUY: 1, GROUP_BUY: 2, GROUP_INFO: 3 } as const;
export type GroupBuyStatus = (typeof GroupBuyStatus)[keyof typeof GroupBuyStatus];

export const GroupBuyStatusText: Record<GroupBuyStatus, string> = {
  [GroupBuyStatus.SINGLE_BUY]: "单独购买",
  [GroupBuyStatus.GROUP_BUY]: "我要开团",
  [GroupBuyStatus.GROUP_INFO]: "查看我的团",
};

/** The buttons on the page of one group. */
export const GroupDetailActionText = {
  ORDER_DETAIL: "查看订单详情",
  BUY: "单独购买",
  GO_STUDY: "前往学习",
  RE_OPEN: "重新开团",
  LOOK_AROUND: "随便逛逛",
  JOIN_GROUP: "立即参团",
  INVITE_FRIENDS_JOIN_GROUP: "邀请好友拼团",
} as const;
