/*
 * Works out the kind of an order from its first item and from how the order came about. The tests
 * run in a fixed order, and the first that fits decides.
 */
import { OrderTypeEnum, OrderTypeRespEnum, ShopTypeEnum } from "./orderVocabulary";

/**
 * GROUP_CLASS is a form of teaching; group buying shows in `order_type` instead.
 */
const COURSES = new Set<number>([
  ShopTypeEnum.NORMAL_COURSE,
  ShopTypeEnum.VIDEO_CLASS,
  ShopTypeEnum.FACE_CLASS,
  ShopTypeEnum.AUDIO_CLASS,
  ShopTypeEnum.PICTURE_CLASS,
  ShopTypeEnum.GROUP_CLASS,
  ShopTypeEnum.DOUBLE_TEACHER_CLASS,
]);

const KINDS: Record<number, number | undefined> = {
  [ShopTypeEnum.CLASSES]: OrderTypeEnum.CLASSES,
  [ShopTypeEnum.VIP]: OrderTypeEnum.VIP,
  [ShopTypeEnum.PAPER_PACKAGE]: OrderTypeEnum.PAPER_PACKAGE,
};

interface Order {
  /** An `OrderTypeRespEnum` value. */
  order_type: number;
  items: readonly { shop_type: number }[];
}

/** The `OrderTypeEnum` of an order, as its page and its buttons take it; 0 for what has none. */
export function orderKindOf({ order_type, items: [first] }: Order): number {
  if (!first) return OrderTypeEnum.NONE;
  if (COURSES.has(first.shop_type)) return OrderTypeEnum.COURSE;
  if (first.shop_type === ShopTypeEnum.GOODS) return OrderTypeEnum.GOODS;
  // Courses and goods are settled before this, so a group-bought course (`order_type` 5,
  // `shop_type` 1) stays COURSE, while group-bought CLASSES (`shop_type` 19) become GROUP.
  if (order_type === OrderTypeRespEnum.GROUP) return OrderTypeEnum.GROUP;
  if (first.shop_type === ShopTypeEnum.PERIODS_PACKAGE) return OrderTypeEnum.PERIODS_PACKAGE;
  if (order_type === OrderTypeRespEnum.COURSE_PACKAGE) return OrderTypeEnum.COURSE_PACKAGE;
  // With `order_type` 1, `shop_type` 19 gives CLASSES, 8, and 11 gives NONE, 0.
  return KINDS[first.shop_type] ?? OrderTypeEnum.NONE;
}
