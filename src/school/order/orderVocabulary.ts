/*
 * Holds the numbers that order, payment, shipping, refund and study-coin records carry, with
 * Chinese texts for several of them. Each enumeration is a constant object paired with a type of
 * the same name, and the text tables are keyed by its numbers. All the tables stay as written
 * except `ShopType`, whose names the school can replace while the app runs.
 */
import { observable, runInAction } from "mobx";

/** The numbers of the server's order records, and the texts that name them. */

/** What kind of thing is sold. */
export const ShopTypeEnum = {
  NONE: 0,
  NORMAL_COURSE: 1,
  CLASS_COURSE: 2,
  PUBLIC_CLASS: 3,
  OTO_CLASS: 4,
  VIDEO_CLASS: 5,
  FACE_CLASS: 7,
  AUDIO_CLASS: 8,
  SYSTEM_CLASS: 9,
  PICTURE_CLASS: 10,
  BALANCE: 11,
  GOODS: 12,
  LIBRARY: 13,
  GROUP_CLASS: 15,
  DOUBLE_TEACHER_CLASS: 16,
  PERIODS_PACKAGE: 17,
  CLOCK_IN: 18,
  CLASSES: 19,
  VIP: 20,
  PAPER_PACKAGE: 21,
  EBOOK: 22,
  LESSON: 23,
  EXAM: 24,
} as const;
/**
 * The union of the numbers above. It shares the object's name, so one import serves as value and
 * as type.
 */
export type ShopTypeEnum = (typeof ShopTypeEnum)[keyof typeof ShopTypeEnum];

/** What members buy for less. */
export const WITH_MEMBER_PRICE = new Set<number>([
  ShopTypeEnum.PAPER_PACKAGE,
  ShopTypeEnum.LESSON,
  ShopTypeEnum.EXAM,
]);

/**
 * The usual names, kept unchanged so that `renameShopTypes` can go back to them.
 */
const shopTypeNames: Record<number, string> = {
  [ShopTypeEnum.NONE]: "",
  [ShopTypeEnum.NORMAL_COURSE]: "普通课程",
  [ShopTypeEnum.CLASS_COURSE]: "班级课程",
  [ShopTypeEnum.PUBLIC_CLASS]: "公开课",
  [ShopTypeEnum.OTO_CLASS]: "一对一",
  [ShopTypeEnum.VIDEO_CLASS]: "点播课",
  [ShopTypeEnum.FACE_CLASS]: "面授课",
  [ShopTypeEnum.AUDIO_CLASS]: "音频课",
  [ShopTypeEnum.SYSTEM_CLASS]: "系统课",
  [ShopTypeEnum.PICTURE_CLASS]: "图文课",
  [ShopTypeEnum.BALANCE]: "充值余额",
  [ShopTypeEnum.GOODS]: "商品",
  [ShopTypeEnum.LIBRARY]: "文库",
  [ShopTypeEnum.GROUP_CLASS]: "分组课",
  [ShopTypeEnum.DOUBLE_TEACHER_CLASS]: "线上双师课",
  [ShopTypeEnum.PERIODS_PACKAGE]: "课时包",
  [ShopTypeEnum.CLOCK_IN]: "打卡",
  [ShopTypeEnum.CLASSES]: "班级",
  [ShopTypeEnum.VIP]: "会员",
  [ShopTypeEnum.PAPER_PACKAGE]: "套卷",
  [ShopTypeEnum.LESSON]: "微课",
};

/**
 * Starts as a copy of the usual names. It is observable, so views that observe it follow a
 * renaming; a name copied out of it earlier does not.
 */
export const ShopType: Record<number, string> = observable({ ...shopTypeNames });

/** Takes over the school's own names; a kind that the school hasn't named gets its usual name back. */
export function renameShopTypes(names: Record<string, unknown>): void {
  // One action for the whole loop, so observers react once, after all names are set, and never see
  // a half-renamed table.
  runInAction(() => {
    for (const [type, usual] of Object.entries(shopTypeNames)) {
      // A missing, empty or null name counts as not given. With { "12": "教材" }, kind 12 becomes
      // "教材" and kind 1 goes back to "普通课程", even if an earlier call had renamed it. Keys without
      // a usual name are ignored, as the loop runs over the usual names.
      ShopType[Number(type)] = names[type] ? String(names[type]) : usual;
    }
  });
}

/** The kind of an order, as order lists filter by it and e-contracts name it. */
export const OrderTypeEnum = {
  NONE: 0,
  OTO: 1,
  COURSE: 2,
  GOODS: 4,
  GROUP: 5,
  PERIODS_PACKAGE: 6,
  COURSE_PACKAGE: 7,
  CLASSES: 8,
  VIP: 9,
  PAPER_PACKAGE: 10,
  EBOOK: 11,
  EXAM: 12,
} as const;
export type OrderTypeEnum = (typeof OrderTypeEnum)[keyof typeof OrderTypeEnum];

/** How an order came about (`order_type` of an order record). */
export const OrderTypeRespEnum = {
  NONE: 0,
  NORMAL: 1,
  DONATE: 2,
  STUDY_CARD: 3,
  GROUP: 5,
  INTEGRAL: 6,
  LIANBAO: 7,
  COURSE_PACKAGE: 8,
  CLOCKIN: 9,
} as const;
/**
 * Not interchangeable with `OrderTypeEnum`, though both are plain numbers in the beans: GROUP is 5
 * in both, but a course package is 8 here and 7 there, and 6 means INTEGRAL here and
 * PERIODS_PACKAGE there. `orderKindOf` translates.
 */
export type OrderTypeRespEnum = (typeof OrderTypeRespEnum)[keyof typeof OrderTypeRespEnum];

/**
 * ALL is a filter value: as 0 it leaves an `OrderQuery` unnarrowed.
 */
export const OrderStatusEnum = { ALL: 0, TRADING: 1, TRADE_COMPLETE: 2, TRADE_CLOSE: 3 } as const;
export type OrderStatusEnum = (typeof OrderStatusEnum)[keyof typeof OrderStatusEnum];

/** The state of one item of an order. */
export const ShopStatusEnum = {
  NONE: 0,
  UNPAID: 1,
  PAID: 2,
  REFUND_APPLING: 3,
  REFUNDING: 4,
  REFUNDED: 5,
  REFUND_FAIL: 6,
  REFUND_REFUSE: 7,
  REFUND_PART: 8,
  UNSHIP: 9,
  SHIPED: 10,
  CONFIRM_SHIP: 11,
  CANCEL: 12,
} as const;
/**
 * Values 0 to 6 agree with `PayStatusEnum`; from 7 on they exist for items alone.
 */
export type ShopStatusEnum = (typeof ShopStatusEnum)[keyof typeof ShopStatusEnum];

/**
 * A number outside the table gives undefined, not "".
 */
export const ShopStatus: Record<number, string> = {
  [ShopStatusEnum.NONE]: "",
  [ShopStatusEnum.UNPAID]: "待支付",
  [ShopStatusEnum.PAID]: "已支付",
  [ShopStatusEnum.REFUND_APPLING]: "已申请",
  [ShopStatusEnum.REFUNDING]: "退款中",
  [ShopStatusEnum.REFUNDED]: "已退款",
  [ShopStatusEnum.REFUND_FAIL]: "退款失败",
  [ShopStatusEnum.REFUND_REFUSE]: "退款拒绝",
  [ShopStatusEnum.REFUND_PART]: "部分退款",
  [ShopStatusEnum.UNSHIP]: "待发货",
  [ShopStatusEnum.SHIPED]: "已发货",
  [ShopStatusEnum.CONFIRM_SHIP]: "确认发货",
  [ShopStatusEnum.CANCEL]: "订单取消",
};

/** How an order was paid. The ways that the pay screen offers are another enumeration. */
export const PayTypeEnum = {
  NONE: 0,
  WX: 1,
  ZHIFUBAO: 2,
  VIRTUAL: 3,
  APPLE: 4,
  STUDY_CARD_EXCHANGE: 5,
  DONATE: 6,
  COUPON: 7,
  OFFLINE: 8,
  FREE: 10,
} as const;
export type PayTypeEnum = (typeof PayTypeEnum)[keyof typeof PayTypeEnum];

/**
 * NONE has no text, so an order whose `pay_type` is still 0 gives undefined here, where
 * `ShopStatus` gives "" for its 0.
 */
export const PayType: Record<number, string> = {
  [PayTypeEnum.WX]: "微信",
  [PayTypeEnum.ZHIFUBAO]: "支付宝",
  [PayTypeEnum.VIRTUAL]: "虚拟币支付",
  [PayTypeEnum.APPLE]: "苹果支付",
  [PayTypeEnum.STUDY_CARD_EXCHANGE]: "学习卡兑换",
  [PayTypeEnum.DONATE]: "赠送",
  [PayTypeEnum.COUPON]: "优惠券支付",
  [PayTypeEnum.OFFLINE]: "线下支付",
  [PayTypeEnum.FREE]: "免费",
};

export const PayStatusEnum = {
  NONE: 0,
  UNPAID: 1,
  PAID: 2,
  REFUND_APPLING: 3,
  REFUNDING: 4,
  REFUNDED: 5,
  REFUND_FAIL: 6,
} as const;
export type PayStatusEnum = (typeof PayStatusEnum)[keyof typeof PayStatusEnum];

/**
 * The numbers don't follow the way of a parcel: NO_NEED, 2, lies between UNSHIP and SHIPPED.
 * Compare with single values, not with < or >. `OrderBean` starts from NO_NEED.
 */
export const ShipStatusEnum = { NONE: 0, UNSHIP: 1, NO_NEED: 2, SHIPPED: 3, RECEIVED: 4 } as const;
export type ShipStatusEnum = (typeof ShipStatusEnum)[keyof typeof ShipStatusEnum];

/** The state of a request for a refund. */
export const RefundOrderStatusEnum = {
  NONE: 0,
  APPLYING: 1,
  SUCCESS: 2,
  CANCEL: 3,
  FAIL: 4,
  REFUSE: 5,
  REFUNDING: 6,
} as const;
export type RefundOrderStatusEnum =
  (typeof RefundOrderStatusEnum)[keyof typeof RefundOrderStatusEnum];

/**
 * REFUNDING is 6, above the finished states, so a higher number doesn't mean a later stage. These
 * numbers also differ from those of `ShopStatusEnum`, where REFUNDING is 4.
 */
export const RefundOrderStatus: Record<number, string> = {
  [RefundOrderStatusEnum.NONE]: "",
  [RefundOrderStatusEnum.APPLYING]: "退款申请中",
  [RefundOrderStatusEnum.SUCCESS]: "退款成功",
  [RefundOrderStatusEnum.CANCEL]: "取消申请",
  [RefundOrderStatusEnum.FAIL]: "退款失败",
  [RefundOrderStatusEnum.REFUSE]: "退款被驳回",
  [RefundOrderStatusEnum.REFUNDING]: "退款中",
};

/** The state of a group purchase. */
export const GroupStatusEnum = { NONE: 0, GROUPED: 1, UNGROUP: 2, GROUP_FAIL: 3 } as const;
/**
 * `OrderApi.getDetail` takes a NONE in the group's own record as not told and keeps the status on
 * the order.
 */
export type GroupStatusEnum = (typeof GroupStatusEnum)[keyof typeof GroupStatusEnum];

/** The state of an order's e-contract; an order without one has NONE. */
export const SignStatusEnum = { NONE: -1, UN_SIGN: 0, SIGNED: 1 } as const;
/**
 * Don't test this for truth: NONE is -1 and truthy, while UN_SIGN is 0 and falsy.
 */
export type SignStatusEnum = (typeof SignStatusEnum)[keyof typeof SignStatusEnum];

/** What moved the learner's study coins. */
export const CurrencyActionTypeEnum = {
  RECHARGE: 1,
  BUY_COURSE: 2,
  COURSE_REFUND: 3,
  PURCHASE_COURSE: 4,
  CANCEL_COURSE: 5,
  PLATEFORM_ADD: 6,
  PLATEFORM_REDUCE: 7,
  BUY_CLASS: 8,
  BUY_COURSEPACHAGE: 9,
  BUY_VIP: 10,
  BUY_TACKLING: 11,
  BUY_EBOOK: 12,
} as const;
export type CurrencyActionTypeEnum =
  (typeof CurrencyActionTypeEnum)[keyof typeof CurrencyActionTypeEnum];

/**
 * The texts separate what the constant names blur: BUY_COURSE, 2, is a course bought,
 * PURCHASE_COURSE, 4, a lesson booked, and BUY_COURSEPACHAGE, 9, a package of lesson hours. There
 * is no entry for 0.
 */
export const CurrencyActionType: Record<number, string> = {
  [CurrencyActionTypeEnum.RECHARGE]: "充值",
  [CurrencyActionTypeEnum.BUY_COURSE]: "购买课程",
  [CurrencyActionTypeEnum.COURSE_REFUND]: "课程退款",
  [CurrencyActionTypeEnum.PURCHASE_COURSE]: "购买约课",
  [CurrencyActionTypeEnum.CANCEL_COURSE]: "取消约课",
  [CurrencyActionTypeEnum.PLATEFORM_ADD]: "平台增加",
  [CurrencyActionTypeEnum.PLATEFORM_REDUCE]: "平台扣减",
  [CurrencyActionTypeEnum.BUY_CLASS]: "购买班级",
  [CurrencyActionTypeEnum.BUY_COURSEPACHAGE]: "购买课时包",
  [CurrencyActionTypeEnum.BUY_VIP]: "购买会员",
  [CurrencyActionTypeEnum.BUY_TACKLING]: "购买套卷",
  [CurrencyActionTypeEnum.BUY_EBOOK]: "购买电子书",
};
