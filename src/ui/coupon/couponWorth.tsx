import { yuan } from "../../core/text/price";
import type { CouponBean } from "../../school/coupon/CouponBean";
import { PriceView, type PriceViewProps } from "../price/PriceView";

/** What a coupon is worth, wherever that is told. Each place has its own words for it. */

type Worth = Pick<CouponBean, "discounted_price" | "full_reduction">;

const WORDS = {
  /** Beside the amount on a ticket, in the checkout and in the points mall. */
  ticket: (_: number, from: number) => `满${yuan(from)}可用`,
  payTicket: (_: number, from: number) => `满${from / 100}可用`,
  mallTicket: (_: number, from: number) => `满￥${Math.round(from / 100)}可用`,
  /** Alone: on the page of what it is for, and once it is chosen for an order or for one of its items. */
  offer: (off: number, from: number) => ` 满${from / 100}减${off / 100}`,
  order: (off: number, from: number) => `满 ${from / 100} 减 ${off / 100}`,
  item: (off: number, from: number) => `满${from / 100}-${off / 100}`,
};

export const worthText = (place: keyof typeof WORDS, coupon: Worth): string =>
  WORDS[place](coupon.discounted_price, coupon.full_reduction);

/** The amount on a ticket. */
export const CouponAmount = ({
  coupon,
  ...look
}: { coupon: Worth } & Omit<PriceViewProps, "price">) => (
  <PriceView price={coupon.discounted_price} isNeedShowFree={false} {...look} />
);
