import type { DistributeOrder } from "./data/distribution.ts";
import type { Data } from "./data/index.ts";
import type { Order } from "./data/orders.ts";
import { type Call, insert, refuse, signedIn } from "./router.ts";

/** What affiliates earn: learners who bring the school its customers. */

export interface Commission {
  /** 0 an amount in fen, 1 a rate in percent of what is paid. */
  commission_type: number;
  commission: number;
  commission_rate: number;
}

export const APPROVED = 2;
const REMOVED = 4;
const BOUND = 1;

const UNPAID = 1;
const REFUNDED = 5;

export function distributor(call: Call) {
  const record = call.data.distributors[signedIn(call).id];
  // Whoever was removed may still look at the centre and withdraw.
  const admitted = record?.status === APPROVED || record?.status === REMOVED;
  return admitted ? record : refuse("您还不是分销员");
}

/** What a thing pays to an affiliate: for courses a rate that grows with the level. Nobody else earns anything. */
export function commissionOn(data: Data, id: unknown, affiliate = 0): Commission | null {
  const { status, level = 0 } = data.distributors[affiliate] ?? {};
  if (status !== APPROVED) return null;
  const key = String(id);
  const rated = data.courses[key] ?? data.coursePackages[key];
  if (rated) {
    const commission_rate = data.distributeLevels[level]?.commission_rate ?? 0;
    return rated.price ? { commission_type: 1, commission: 0, commission_rate } : null;
  }
  const ebook = data.ebooks[key];
  const fixed = data.goods[key] ?? data.classes[key] ?? data.lessonPacks[key];
  const price = ebook?.price ?? (fixed && ("sale_price" in fixed ? fixed.sale_price : fixed.price));
  const commission = ebook ? Math.round(ebook.price / 10) : (fixed?.commission ?? 0);
  return price && commission ? { commission_type: 0, commission, commission_rate: 0 } : null;
}

/** In fen, for `count` pieces that cost `paid` together. */
export function earnedWith(commission: Commission | null, paid: number, count = 1): number {
  if (!commission) return 0;
  const { commission_type, commission: amount, commission_rate } = commission;
  return commission_type === 1 ? Math.round((paid * commission_rate) / 100) : amount * count;
}

/** What affiliates have sold, as it stands now. */
export const affiliateSales = ({ distributeOrders, orders }: Data): DistributeOrder[] =>
  Object.values(distributeOrders).map((sale) => {
    const order = orders[sale.order_id];
    if (!order) return sale;
    const { order_status, pay_status, ship_status, pay_type } = order;
    return { ...sale, order_status, pay_status, ship_status, pay_type };
  });

/** Only orders that were paid, and not given back, bring money. */
export const total = (
  orders: DistributeOrder[],
  field: "commission" | "parent_commission" | "order_price",
) =>
  orders
    .filter(({ pay_status }) => pay_status > UNPAID && pay_status !== REFUNDED)
    .reduce((sum, order) => sum + order[field], 0);

/** What the orders of a distributor and of those invited have brought within a time. */
export function earnings(
  { data }: Call,
  distributorId: number,
  from = 0,
  to = Number.POSITIVE_INFINITY,
) {
  const orders = affiliateSales(data).filter(
    ({ created_at }) => created_at >= from && created_at < to,
  );
  const own = orders.filter((order) => order.distributor_id === distributorId);
  const invited = orders.filter(
    (order) => data.distributors[order.distributor_id]?.parent_uid === distributorId,
  );
  const self_commission = total(own, "commission");
  const subordinate_commission = total(invited, "parent_commission");
  return {
    self_commission,
    self_count: own.length,
    subordinate_commission,
    subordinate_count: invited.length,
    all: self_commission + subordinate_commission,
    sales: total(own, "order_price"),
  };
}

/** Notes who has brought the order, if anybody has. */
export function creditAffiliate({ data, now }: Call, order: Order) {
  const bond = Object.values(data.customers).find(
    ({ learner_id, status }) => learner_id === order.learner_id && status === BOUND,
  );
  const affiliate = bond && data.distributors[bond.distributor_id];
  const [first] = order.items;
  if (affiliate?.status !== APPROVED || !first) return;
  const { learner_id: distributor_id, parent_uid } = affiliate;
  const paid = order.items.reduce((sum, { paid_price }) => sum + paid_price, 0);
  const commission = order.package_id
    ? earnedWith(commissionOn(data, order.package_id, distributor_id), paid)
    : order.items.reduce((sum, { shop_id, paid_price, product_number }) => {
        // A package of lesson hours counts them, and is sold once.
        const count = data.lessonPacks[shop_id] ? 1 : product_number;
        return sum + earnedWith(commissionOn(data, shop_id, distributor_id), paid_price, count);
      }, 0);
  if (!commission) return;
  const inviteRate = data.distributeLevels[data.distributors[parent_uid]?.level ?? 0]?.invite_rate;
  insert(data.distributeOrders, {
    distributor_id,
    customer_id: order.learner_id,
    order_id: order.id,
    product_name: order.title,
    cover_img: first.cover_img,
    shop_type: first.shop_type,
    order_price: order.order_price,
    ship_price: order.ship_price,
    order_status: order.order_status,
    pay_status: order.pay_status,
    ship_status: order.ship_status,
    pay_type: order.pay_type,
    commission,
    parent_commission: Math.round((order.order_price * (inviteRate ?? 0)) / 100),
    created_at: now,
  });
}
