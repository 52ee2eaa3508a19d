/*
 * Turns the raw codes of an exchange record into the words shown for its status and its validity.
 * The functions are pure and take only the fields they read. A code that none of them knows gives
 * an empty string instead of an error.
 */
import { formatInBeijing } from "../../../core/dates/format";
import { CourseValidType } from "../../../school/course/courseVocabulary";
import { OrderStatusEnum, ShipStatusEnum } from "../../../school/order/orderVocabulary";
import type { ExchangeRecordBean } from "../IntegralApi";

/**
 * The `is_virtual` value with which the ship status counts; with any other value only completion
 * is told.
 */
const PHYSICAL = 2;

const SHIPPING: Record<number, string> = {
  [ShipStatusEnum.UNSHIP]: "待发货",
  [ShipStatusEnum.SHIPPED]: "已发货",
};

type State = Pick<ExchangeRecordBean, "order_status" | "is_virtual" | "ship_status">;

/** What has become of an exchange; empty where there is nothing to tell. */
export function getStatusName({ order_status, is_virtual, ship_status }: State): string {
  // Completion goes first: a finished order whose ship status is still SHIPPED would otherwise
  // read 已发货 and count as on its way.
  if (order_status === OrderStatusEnum.TRADE_COMPLETE) return "已完成";
  return is_virtual === PHYSICAL ? (SHIPPING[ship_status] ?? "") : "";
}

/** The parcel is on its way. */
export const isOnItsWay = (record: State): boolean =>
  getStatusName(record) === SHIPPING[ShipStatusEnum.SHIPPED];

type Validity = Pick<ExchangeRecordBean, "valid_type" | "valid_end_time" | "valid_time">;

export function getOrderEndTime({ valid_type, valid_end_time, valid_time }: Validity): string {
  // The date shown is `valid_end_time` in both dated cases. With DAYS, `valid_time` is only
  // quoted: 30 adds 按有效天数：30天 and moves nothing.
  const end = formatInBeijing(valid_end_time);
  switch (valid_type) {
    case CourseValidType.FOREVER:
      return "长期有效";
    case CourseValidType.END_TIME:
      return `${end}到期 (截止日期：${end})`;
    case CourseValidType.DAYS:
      return `${end}到期 (按有效天数：${valid_time}天)`;
    default:
      return "";
  }
}
