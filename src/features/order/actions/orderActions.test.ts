/*
 * Checks which actions `actionsOf` offers, one row per situation. Each row lays a few fields over
 * a paid course that can be refunded, so its name and its fields tell what makes the difference.
 * Lists are compared with their order, which means that the rows also fix the sequence of the
 * buttons.
 */
import { plainToClass } from "../../../core/beans";
import { OrderBean } from "../../../school/order/orderBeans";
import { actionsOf } from "./orderActions";

/**
 * The kind for the rows that name none. The row with 10 shows that the same order gets no refund
 * as another kind.
 */
const COURSE = 2;
/**
 * Meets every condition of a refund and of nothing else. A row that expects an empty list
 * therefore shows that its one change is enough to rule the refund out.
 */
const PAID_COURSE = {
  order_status: 2,
  pay_status: 2,
  pay_type: 1,
  order_price: 9900,
  is_overtime: 2,
  is_can_refund: 1,
  is_virtual: 1,
  sign_status: -1,
};
/**
 * Received goods: not virtual, and so with an address to change. Rows set `ship_status` back to 3
 * or 1 for earlier stages.
 */
const GOODS = { ...PAID_COURSE, shop_type: 12, is_virtual: 2, ship_status: 4 };
/**
 * Paid, but still waiting for members; `group_status` 1 makes the group full.
 */
const GROUP = { ...PAID_COURSE, order_status: 1, spell_id: 3, group_status: 2 };

// The columns are the name, the changed fields, the expected actions and, if it isn't `COURSE`,
// the kind.
test.each<[string, object, string[], number?]>([
  ["a paid course", {}, ["refund"]],
  ["a kind that is not given back", {}, [], 10],
  ["a free course", { order_price: 0 }, []],
  ["one got by study card", { pay_type: 5 }, []],
  ["one that was a present", { pay_type: 6 }, []],
  ["one paid at the school", { pay_type: 8 }, []],
  ["one from elsewhere", { source_from: 4 }, []],
  ["one past its refund period", { is_overtime: 1 }, []],
  ["one that the school doesn't take back", { is_can_refund: 0 }, []],
  ["an unpaid order", { order_status: 1, pay_status: 1 }, ["cancel", "pay"]],
  ["a closed order", { order_status: 3, pay_status: 1 }, []],
  ["a refund under way", { pay_status: 3 }, ["refundRecord"]],
  ["a closed order with a refund under way", { order_status: 3, pay_status: 4 }, ["refundRecord"]],
  ["a refused refund", { pay_status: 6 }, ["refundRecord", "refundAgain"]],
  ["a payment that the app doesn't know yet", { pay_status: 99 }, []],
  ["a refund of a part", { items: [{ shop_status: 5 }] }, ["refundRecord", "refund"]],
  ["an item that is being given back", { items: [{ shop_status: 3 }] }, ["refundRecord"]],
  ["an item whose money is on its way", { items: [{ shop_status: 4 }] }, ["refundRecord"]],
  ["an item whose refund failed", { items: [{ shop_status: 6 }] }, ["refundRecord", "refundAgain"]],
  ["an item that isn't taken", { items: [{ shop_status: 7 }] }, ["refundRecord", "refundAgain"]],
  [
    "one of two items that isn't taken",
    { items: [{ shop_status: 7 }, { shop_status: 2 }] },
    ["refundRecord", "refund"],
  ],
  [
    "goods on their way that aren't taken back",
    { ...GOODS, order_status: 1, ship_status: 3, items: [{ shop_status: 7 }] },
    ["refundRecord", "confirmShip", "refund", "changeAddress"],
  ],
  ["a refunded group buy", { ...GROUP, order_status: 3, pay_status: 5 }, ["refundRecord"]],
  ["a group that waits", GROUP, ["groupDetail", "inviteToGroup"]],
  ["a group that is full", { ...GROUP, group_status: 1 }, ["groupDetail", "refund"]],
  ["a group that wasn't paid", { ...GROUP, pay_status: 1 }, ["cancel", "pay"]],
  ["a contract", { sign_status: 0 }, ["refund", "contract"]],
  [
    "goods on their way",
    { ...GOODS, order_status: 1, ship_status: 3 },
    ["confirmShip", "refund", "changeAddress"],
  ],
  ["goods to be sent", { ...GOODS, order_status: 1, ship_status: 1 }, ["refund", "changeAddress"]],
  ["received goods", GOODS, ["refund", "rate", "changeAddress"]],
  ["rated goods", { ...GOODS, is_comment: 1 }, ["refund", "rated", "changeAddress"]],
])("%s", (_, fields, actions, orderType = COURSE) => {
  // The row's fields come last and win over those of the paid course.
  const order = plainToClass(OrderBean, { ...PAID_COURSE, ...fields });
  // With `hasService` false, "service" stays out of every expected list.
  expect(actionsOf(order, { orderType, hasService: false })).toEqual(actions);
});
