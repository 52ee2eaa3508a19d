import type { Order } from "../data/orders.ts";
import {
  type Call,
  forLearners,
  get,
  insert,
  int,
  isRecord,
  jsonList,
  paged,
  post,
  put,
  refuse,
  signedIn,
  text,
} from "../router.ts";
import { orderCard, orderDetail } from "../sales/orderCard.ts";
import { addRefund, closeOrder, isUnpaid, orderOf, ordersOf } from "../sales/orders.ts";
import { CLASS, EBOOK, EXAM, GOODS, OTO, PACK, PAPER, VIP } from "../sales/wares.ts";

/** How the lists' kinds of orders are numbered, by what is sold; anything else is a course. */
const KINDS: Record<number, number> = {
  [OTO]: 1,
  [GOODS]: 4,
  [PACK]: 6,
  [CLASS]: 8,
  [VIP]: 9,
  [PAPER]: 10,
  [EBOOK]: 11,
  [EXAM]: 12,
};

const APPLIED = 3;
const RECEIVED = 4;

/** A page of the learner's orders that have the states asked for. */
function list(call: Call, asked: Record<string, unknown>, isGroup = false) {
  const fits = (order: ReturnType<typeof orderCard>) =>
    (["order_status", "pay_status", "group_status", "ship_status"] as const).every(
      (field) => !int(asked[field]) || order[field] === int(asked[field]),
    ) &&
    (!int(asked.order_type) || (KINDS[order.shop_type] ?? 2) === int(asked.order_type));
  const cards = ordersOf(call)
    .filter(({ spell_id }) => !isGroup || spell_id)
    .map((order) => orderCard(call, order));
  return paged(cards.filter(fits), asked);
}

/** Asks for money back. How much of each item is in the request. */
function applyForRefund(call: Call) {
  const order = orderOf(call, call.params.id);
  if (order.pay_status === 1 || order.pay_status === 5) refuse("该订单无法申请退款");
  const items = jsonList(call.query.items)
    .filter(isRecord)
    .map(({ order_item_id, refund_num }) => {
      const item = order.items.find(({ id }) => id === int(order_item_id));
      const count = int(refund_num);
      if (!item || count < 1) return refuse("请选择需要退款的商品");
      if (count > item.product_number - item.refunding_num - item.refunded_num)
        return refuse("退款数量超过可退数量");
      return { item, count };
    });
  if (items.length === 0) refuse("请选择需要退款的商品");
  for (const { item, count } of items) {
    item.refunding_num += count;
    item.shop_status = APPLIED;
  }
  order.pay_status = APPLIED;
  addRefund(call, order, items, { status: 1, reason: text(call.query.reason) });
}

function trace(order: Order) {
  const sent = order.shipped_at ?? 0;
  const day = (offset: number) => new Date((sent + offset) * 1000).toLocaleString("zh-CN");
  return [
    {
      status: "派送中",
      time: day(100000),
      context: "【杭州滨江】快递员王师傅正在为您派件，电话 139****2017",
    },
    { status: "运输中", time: day(43000), context: "快件已到达杭州滨江营业点" },
    { status: "已揽收", time: day(0), context: "禾屿学堂已发货，快件由顺丰速运揽收" },
  ];
}

export const orderRoutes = forLearners([
  post("api/app/myOrder", (call) => list(call, call.body)),
  get("api/app/mySpellGroup/order", (call) => list(call, call.query, true)),

  post("api/app/myOrder/detail", (call) => orderDetail(call, orderOf(call, call.body.order_id))),

  post("api/app/myOrder/cancel", (call) => {
    const order = orderOf(call, call.body.order_id);
    if (!isUnpaid(order)) refuse("订单已支付或已关闭，无法取消");
    closeOrder(call, order);
  }),

  put("api/app/orderShip/confirm/:id", (call) => {
    const order = orderOf(call, call.params.id);
    if (order.ship_status !== 3) refuse("商品尚未发货");
    Object.assign(order, { ship_status: RECEIVED, order_status: 2 });
    for (const item of order.items) item.shop_status = 2;
  }),

  get("api/app/logistics/:number", (call) => {
    const order = ordersOf(call).find(({ logistics_no }) => logistics_no === call.params.number);
    return { message: "ok", result: true, returnCode: "200", data: order ? trace(order) : [] };
  }),

  get("api/app/myOrder/application/:id", applyForRefund),

  get("api/app/myOrder/refundDetail/:number", (call) => {
    const order = ordersOf(call).find(({ order_number }) => order_number === call.params.number);
    if (!order) return refuse("订单不存在");
    return Object.values(call.data.refunds)
      .filter(({ order_id }) => order_id === order.id)
      .reverse();
  }),

  post("api/app/goods/comment", (call) => {
    const { goods_id, grade, content, order_num } = call.body;
    const order = ordersOf(call).find(({ order_number }) => order_number === text(order_num));
    if (!order || order.is_comment === 1) return refuse("该订单已评价或不存在");
    order.is_comment = 1;
    for (const id of text(goods_id).split(",")) {
      insert(call.data.comments, {
        type: 3,
        type_id: int(id),
        learner_id: signedIn(call).id,
        grade: int(grade),
        content: text(content),
        created_at: call.now,
      });
    }
  }),
]);
