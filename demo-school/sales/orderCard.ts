import type { Order } from "../data/orders.ts";
import type { Call } from "../router.ts";
import { isUnpaid, PAY_WITHIN, seatsOf } from "./orders.ts";

/** How lists and the page of an order see it. */
export function orderCard({ data, now }: Call, order: Order) {
  const { coupon_claims: _, learner_id: __, ...fields } = order;
  const group = data.groups[order.group_id];
  const user_num = data.groupOffers[order.spell_id]?.user_num ?? 0;
  const [first] = order.items;
  return {
    ...fields,
    shop_type: first?.shop_type ?? 0,
    shop_id: first?.shop_id ?? 0,
    shop_ids: order.items.map(({ shop_id }) => shop_id).join(","),
    address_id: order.address?.id ?? 0,
    is_virtual: order.ship_status === 2 ? 1 : 2,
    user_num,
    group_status: group?.status ?? 0,
    is_overtime: order.pay_time && order.pay_time + REFUND_WITHIN < now ? 1 : 2,
    is_can_refund: order.pay_status === 2 && order.order_price > 0 ? 1 : 0,
  };
}

/** Seconds after the payment in which a refund can be asked for. */
const REFUND_WITHIN = 7 * 86400;

export function orderDetail(call: Call, order: Order) {
  const { data, now } = call;
  const learner = data.learners[order.learner_id];
  const group = data.groups[order.group_id];
  const place = data.examPlaces[order.place_id];
  const room = place?.rooms.find(({ id }) => id === order.room_id);
  const seat = room && seatsOf(room).find(({ seat_id }) => seat_id === order.seat_id);
  const card = orderCard(call, order);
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
    group_info: group && {
      group_bn: `T${String(group.id).padStart(8, "0")}`,
      group_status: group.status,
      join_num: group.members.length,
      open_group_uid: group.members[0]?.learner_id ?? 0,
      user_num: card.user_num,
    },
    ...(place && {
      place_name: place.name,
      room_name: room?.room_name ?? "",
      seat_x: seat?.seat_x ?? 0,
      seat_y: seat?.seat_y ?? 0,
      place: { ...place, rooms: undefined },
    }),
  };
}
