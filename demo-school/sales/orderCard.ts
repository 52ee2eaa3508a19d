/*
 * Turns a stored order into the two shapes that the app reads: a card for lists and a fuller page.
 * orderDetail builds on orderCard, drops three of its fields and adds the learner, the time left
 * to pay, the parcels, the group and the exam seat. What is joined on is looked up by id in
 * call.data, and gives 0, an empty string or no field when nothing is found. Nothing here writes
 * to the data.
 */
import type { Order, OrderItem } from "../data/orders.ts";
import type { Call } from "../router.ts";
import { isUnpaid, PAY_WITHIN, seatsOf } from "./orders.ts";

/** A refund that has failed or was refused can be asked for again. */
const FAILED = 6;
const REFUSED = 7;

/** How lists and the page of an order see it. */
export function orderCard({ data, now }: Call, order: Order) {
  // These two are named only to keep them out of fields; whatever else the order holds is passed
  // on.
  const { coupon_claims: _, learner_id: __, ...fields } = order;
  const group = data.groups[order.group_id];
  const user_num = data.groupOffers[order.spell_id]?.user_num ?? 0;
  const [first] = order.items;
  return {
    ...fields,
    shop_type: first?.shop_type ?? 0,
    shop_ids: order.items.map(({ shop_id }) => shop_id).join(","),
    address_id: order.address?.id ?? 0,
    is_virtual: order.ship_status === 2 ? 1 : 2,
    user_num,
    group_status: group?.status ?? 0,
    items: order.items.map((item) => ({ ...item, ...refundable(order, item) })),
    is_overtime: order.pay_time && order.pay_time + REFUND_WITHIN < now ? 1 : 2,
    is_can_refund: [2, FAILED].includes(order.pay_status) && order.order_price > 0 ? 1 : 0,
  };
}

/** What of an item may be given back, and for how much. */
function refundable(order: Order, item: OrderItem) {
  const { product_number, product_price, paid_price, refunding_num, refunded_num } = item;
  const isFree =
    [2, FAILED, REFUSED, 8, 9, 10].includes(item.shop_status) && order.pay_status !== 1;
  // Units already refunded or waiting for it come off the count: of 10, with a refunding_num of 2
  // and a refunded_num of 3, 5 can still go back. The price of one unit is rounded down, so 1000
  // paid for 3 gives 333.
  return {
    price: product_price * product_number,
    can_refund: isFree ? 1 : 2,
    can_refund_num: isFree ? product_number - refunding_num - refunded_num : 0,
    fact_price: Math.floor(paid_price / product_number),
  };
}

/** Seconds after sending until a parcel counts as received. */
const RECEIVED_AFTER = 7 * 86400;

/** Seconds after the payment in which a refund can be asked for. */
const REFUND_WITHIN = 7 * 86400;

export function orderDetail(call: Call, order: Order) {
  const { data, now } = call;
  const learner = data.learners[order.learner_id];
  const group = data.groups[order.group_id];
  const place = data.examPlaces[order.place_id];
  const room = place?.rooms.find(({ id }) => id === order.room_id);
  // A room stores only its size and the seats taken, so the position is worked out again by
  // seatsOf.
  const seat = room && seatsOf(room).find(({ seat_id }) => seat_id === order.seat_id);
  // Lists alone tell these three.
  const { shop_type: _, shop_ids: __, is_overtime: ___, ...card } = orderCard(call, order);
  // An order created at 1000 and read at 1600 has 1000 + 1800 - 1600 = 1200 seconds left to pay.
  // While pay_time is 0, refund_end_at is 0 as well.
  return {
    ...card,
    nickname: learner?.nickname ?? "",
    mobile: learner?.mobile ?? "",
    order_time_out: isUnpaid(order) ? order.created_at + PAY_WITHIN - now : 0,
    refund_end_at: order.pay_time && order.pay_time + REFUND_WITHIN,
    address_info: order.address && {
      ...order.address,
      consignee: order.address.user_name,
      consignee_mobile: order.address.mobile,
    },
    logistics_info: parcelsOf(order),
    refund_price: refundedOf(call, order),
    group_info: group && {
      group_bn: `T${String(group.id).padStart(8, "0")}`,
      group_status: group.status,
      join_num: group.members.length,
      open_group_uid: group.members[0]?.learner_id ?? 0,
      user_num: card.user_num,
    },
    ...(place && {
      place: {
        ...{ ...place, rooms: undefined },
        place_name: place.name,
        room_name: room?.room_name ?? "",
        seat_x: seat?.seat_x ?? 0,
        seat_y: seat?.seat_y ?? 0,
      },
    }),
  };
}

function parcelsOf({ address, shipped_at, logistics_no = "", follows, items }: Order) {
  // Without an address or before sending there is no parcel, and the app gets an empty list.
  if (!address || !shipped_at) return [];
  const parcel = {
    ...address,
    consignee: address.user_name,
    logistics_no,
    logistics_name: "顺丰速运",
    material_content: items.map(({ shop_name }) => shop_name).join("、"),
    auto_confirm_at: shipped_at + RECEIVED_AFTER,
  };
  // What follows later is a second parcel to the same address, with no number or carrier yet.
  return follows
    ? [parcel, { ...parcel, logistics_no: "", logistics_name: "", material_content: follows }]
    : [parcel];
}

/**
 * Only refunds with status 2 count, the one that endGroups gives to money paid back; without any
 * the sum is 0.
 */
const refundedOf = ({ data }: Call, { id }: Order) =>
  Object.values(data.refunds)
    .filter(({ order_id, status }) => order_id === id && status === 2)
    .reduce((sum, { refund_price }) => sum + refund_price, 0);
