import type { RouteName } from "../../../core/router/routes";
import type { OrderItemBean } from "../../../school/order/orderBeans";

/**
 * Three kinds of orders are given back in three ways: by the piece, by the course, or by the lesson. Amounts are
 * applied for; the school decides.
 */

export interface RefundKind {
  /** Lessons are counted, and any item can be chosen. */
  isByLesson?: boolean;
  /** Shipping is given back too. */
  isWithShipping?: boolean;
  /** How many of an item are given back; `count` is what the learner has typed. */
  numberOf: (item: OrderItemBean, count: string) => number | string;
  /** What is applied for, for all that is given back of an item. */
  priceOf: (item: OrderItemBean, count: string) => number;
}

const paidPrice = ({ paid_price }: OrderItemBean) => paid_price;

export const refundKinds = {
  orderRefund: {
    isWithShipping: true,
    numberOf: ({ product_number }) => product_number,
    priceOf: paidPrice,
  },
  orderCoursePackageRefund: { numberOf: () => 1, priceOf: paidPrice },
  orderPeriodPackageRefund: {
    isByLesson: true,
    numberOf: (_, count) => count,
    priceOf: lessonsPrice,
  },
} satisfies { [Name in RouteName]?: RefundKind };

export type RefundRoute = keyof typeof refundKinds;

/** For all lessons of an unused package the price that was paid, with its discounts; otherwise a price per lesson. */
function lessonsPrice(item: OrderItemBean, count: string): number {
  const { product_number, can_refund_num, paid_price, fact_price } = item;
  const isWhole = can_refund_num !== 0 && can_refund_num === product_number;
  const lessons = Number(count);
  return isWhole && lessons === product_number ? paid_price : lessons * fact_price;
}

/** A typed number of lessons, within those that were bought; undefined for what is no number. */
export function readCount(text: string, { product_number }: OrderItemBean): string | undefined {
  if (text === "") return "";
  const count = Number(text);
  return Number.isNaN(count) ? undefined : String(Math.min(Math.max(count, 0), product_number));
}
