/*
 * Turns the validity of an order's item into lines of text. It first checks that the item is a
 * course and that the learner holds it, then words the validity by its kind and adds a note after
 * a refund. An empty array means that there is nothing to show.
 */
import { formatInBeijing } from "../../../core/dates/format";
import { CourseValidType } from "../../../school/course/courseVocabulary";
import type { OrderDetailBean, OrderItemBean } from "../../../school/order/orderBeans";
import {
  OrderStatusEnum,
  ShopStatusEnum,
  ShopTypeEnum,
} from "../../../school/order/orderVocabulary";

const isCourse = (type: number) =>
  (type >= ShopTypeEnum.NORMAL_COURSE && type <= ShopTypeEnum.PICTURE_CLASS) ||
  type === ShopTypeEnum.GROUP_CLASS ||
  type === ShopTypeEnum.DOUBLE_TEACHER_CLASS;

type Order = Pick<OrderDetailBean, "group_id" | "order_status">;

/** Until when a bought course can be studied, in lines; none where it can't be, or isn't known. */
export function validityOf(item: OrderItemBean, { group_id, order_status }: Order): string[] {
  const { shop_status } = item;
  const isRefunded = shop_status === ShopStatusEnum.REFUNDED;
  // One of three grounds is enough, and a `group_id` rules out only the first. That one is a
  // numeric range, so it depends on the order of the enum's values.
  const isHeld =
    (shop_status >= ShopStatusEnum.PAID && shop_status <= ShopStatusEnum.SHIPED && !group_id) ||
    order_status === OrderStatusEnum.TRADE_COMPLETE ||
    (order_status === OrderStatusEnum.TRADE_CLOSE && isRefunded);
  if (!isCourse(item.shop_type) || !isHeld) return [];
  const validity = validityText(item);
  // An unknown kind of validity yields an empty text, which is dropped here, so the refund note
  // can stand alone.
  return [...(validity ? [validity] : []), ...(isRefunded ? ["退款课程无法继续学习"] : [])];
}

function validityText({ valid_type, valid_end_time, valid_time }: OrderItemBean): string {
  const end = formatInBeijing(valid_end_time);
  switch (valid_type) {
    case CourseValidType.FOREVER:
      return "长期有效";
    case CourseValidType.END_TIME:
      return `${end}到期（截至日期：${end}）`;
    case CourseValidType.DAYS:
      return `${end}到期（按有效天数：${valid_time}天）`;
    default:
      return "";
  }
}
