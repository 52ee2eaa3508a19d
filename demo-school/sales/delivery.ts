/*
 * Hands out what a paid order contains: purchases, memberships, appointments, exam applications
 * and coupon claims. deliver is the entry; an ordinary order is handed out at once, while a group
 * order first joins its group and waits until that is full. The payment that fills the group
 * triggers the delivery for all its members. The functions write straight into the shared data and
 * into the order itself.
 */
import type { Learner } from "../data/account.ts";
import type { Coupon } from "../data/coupons.ts";
import type { Group } from "../data/groupBuys.ts";
import type { Order, OrderItem } from "../data/orders.ts";
import type { ItemKind } from "../data/study.ts";
import { apply } from "../exams.ts";
import { handOutHours } from "../lessonHours.ts";
import { type Call, insert } from "../router.ts";
import { EXAM, kindOf, OTO, VIP } from "./wares.ts";

/** What a paid order brings. */

const UNIT_DAYS: Record<number, number> = { 1: 1, 2: 30, 3: 90, 4: 180, 5: 365 };

/**
 * UNSHIPPED is a shop_status of an order item; FILLED and WAITING are statuses of a group.
 */
const UNSHIPPED = 9;
const FILLED = 1;
const WAITING = 2;

/**
 * Expects an order that is already paid and does not test this itself. For a group buy each call
 * adds a member and takes a place, so it should run once per order.
 */
export function deliver(call: Call, order: Order) {
  if (!order.spell_id) return hand(call, order);
  const group = joinGroup(call, order);
  if (group.status !== FILLED) return;
  // The members include the order that has just joined, so it needs no separate delivery.
  for (const { order_id } of group.members) {
    const paid = call.data.orders[order_id];
    if (paid) hand(call, paid);
  }
}

/** A group opens with its first payment. What was bought comes when it is full. */
function joinGroup({ data, now }: Call, order: Order): Group {
  const offer = data.groupOffers[order.spell_id];
  // An order without an existing group opens one. It runs for a day or until the offer ends,
  // whichever is sooner: an offer with one hour left gives the group one hour.
  const group =
    data.groups[order.group_id] ??
    insert(data.groups, {
      offer_id: order.spell_id,
      created_at: now,
      end_time: Math.min(now + 86400, offer?.end_time ?? now),
      members: [],
      status: WAITING,
    });
  // Written back because a newly opened group gets its id only now.
  order.group_id = group.id;
  group.members.push({ learner_id: order.learner_id, order_id: order.id, join_at: now });
  if (group.members.length >= (offer?.user_num ?? 0)) group.status = FILLED;
  // Counts places per paid member, not per group or piece; bill.ts subtracts it from the offer's
  // stock.
  if (offer) offer.sales_num += 1;
  return group;
}

function hand(call: Call, order: Order) {
  // A package is recorded as one purchase under its own id, and its items are not handed out one
  // by one.
  if (order.package_id) own(call, order, "package", order.package_id);
  else for (const item of order.items) handItem(call, order, item);
  // Orders to be shipped keep their order_status here; their items are marked as unshipped
  // instead.
  if (order.ship_status !== 1) order.order_status = 2;
  else for (const item of order.items) item.shop_status = UNSHIPPED;
}

function handItem(call: Call, order: Order, item: OrderItem) {
  const { data, now } = call;
  const { learner_id } = order;
  switch (item.shop_type) {
    case EXAM:
      apply(call, item.shop_id, learner_id);
      return;
    case OTO: {
      const course = data.otoCourses[item.shop_id];
      if (!course) return;
      const { teacher_id, title, start_at, end_at } = course;
      insert(data.appointments, { learner_id, teacher_id, title, start_at, end_at });
      return;
    }
    case VIP: {
      const old = data.memberships[learner_id];
      // Renewing the same level adds to the time left; another level, or one that has run out,
      // starts now. With 10 days left, vip_type 2 and vip_number 3 add 90 days, so the membership
      // ends in 100.
      const from = old?.vip_id === item.shop_id ? Math.max(now, old.end_at) : now;
      const days = (UNIT_DAYS[order.vip_type] ?? 0) * order.vip_number;
      // Replaces the old record, so a learner has one membership at a time. day_price is rounded
      // down to whole fen: 10000 over 90 days gives 111.
      data.memberships[learner_id] = {
        learner_id,
        vip_id: item.shop_id,
        end_at: from + days * 86400,
        day_price: Math.floor(item.product_price / days),
      };
      return;
    }
    default: {
      // Item types for which kindOf has no kind leave no purchase.
      const kind = kindOf(item.shop_type);
      if (kind) own(call, order, kind, item.shop_id);
    }
  }
}

function own(call: Call, order: Order, kind: ItemKind, item_id: number) {
  const { data, now } = call;
  const { learner_id, id: order_id } = order;
  insert(data.purchases, { learner_id, kind, item_id, order_id, created_at: now });
  // Lesson packs also bring hours, besides the purchase record.
  if (kind === "pack") handOutHours(call, order, item_id);
  const hasContract =
    (kind === "course" && data.courses[item_id]?.contract) ||
    (kind === "class" && data.classes[item_id]?.has_contract);
  // Set on the order, not the purchase, and only when a course or class comes with a contract.
  if (hasContract) order.sign_status = 0;
}

/**
 * The validity is fixed at the moment of claiming: valid_type 1 counts valid_day days from now,
 * other types end at the coupon's own date. used_at 0 is what usableCoupons takes as unspent.
 */
export function grant({ data, now }: Call, coupon: Coupon, learner: Learner) {
  insert(data.couponClaims, {
    coupon_id: coupon.id,
    learner_id: learner.id,
    claimed_at: now,
    used_at: 0,
    expires_at: coupon.valid_type === 1 ? now + coupon.valid_day * 86400 : coupon.valid_end,
  });
}
