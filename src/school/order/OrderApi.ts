import { type Id, listOf, pageOf, plainToClass, recordOf, toRecord } from "../../core/beans";
import { schoolNow } from "../../core/dates/timeManager";
import { Http } from "../../core/http/Http";
import type { HttpOptions } from "../../core/http/HttpClient";
import { path } from "../../core/http/path";
import { YesOrNoEnum } from "../common/constants";
import { ContractBean } from "./ContractBean";
import {
  OrderBean,
  OrderDetailBean,
  OrderLogisticsDetailBean,
  RefundRecordBean,
} from "./orderBeans";

/** A page of the learner's orders; all but the page narrow it when they are not 0. */
export type OrderQuery = {
  page: number;
  /** An `OrderStatusEnum` value. */
  order_status: number;
  /** An `OrderTypeEnum` value. */
  order_type?: number;
  pay_status?: number;
  group_status?: number;
  ship_status?: number;
};

/** The contracts of an order, or of a course or class; `content_type` is 2 for a class, 1 for anything else. */
export type ContractQuery = ({ order_id: Id } | { content_id: Id }) & { content_type: 1 | 2 };

/** The comment on the goods of an order. */
export type GoodsComment = { goods_id: string; grade: number; content: string; order_num: string };

export const OrderApi = {
  getList: async (query: OrderQuery) =>
    pageOf(OrderBean, await Http.postToRead("api/app/myOrder", query)),

  /** Group buys alone. */
  getGroupList: async (query: OrderQuery) =>
    pageOf(OrderBean, await Http.get("api/app/mySpellGroup/order", query)),

  async getDetail(order_id: Id, options?: HttpOptions): Promise<OrderDetailBean> {
    const reply = toRecord(
      await Http.postToRead("api/app/myOrder/detail", { order_id }, undefined, options),
    );
    // The seat in an exam room has a record of its own, or stands on the order.
    const { place_name, room_name, seat_x, seat_y } = reply;
    const place = { place_name, room_name, seat_x, seat_y, ...toRecord(reply.place) };
    const order = recordOf(OrderDetailBean, { ...reply, place }, { id: order_id });
    const { items, refund_end_at, group_info } = order;
    // So has its group.
    order.group_status = group_info.group_status || order.group_status;
    order.user_num = group_info.user_num || order.user_num;
    // What lists tell of an order needn't be repeated here.
    const isOvertime = refund_end_at > 0 && refund_end_at < schoolNow();
    order.is_overtime ||= isOvertime ? YesOrNoEnum.YES : YesOrNoEnum.NO;
    order.shop_type ||= items[0]?.shop_type ?? 0;
    order.shop_ids ||= items.flatMap(({ shop_id }) => shop_id || []).join(",");
    return order;
  },

  cancelOrder: (order_id: Id) => Http.postToChange("api/app/myOrder/cancel", { order_id }),

  /** The learner has received what was sent. */
  confirmShip: (id: Id) => Http.put(path`api/app/orderShip/confirm/${id}`),

  goodsComment: (comment: GoodsComment) => Http.post("api/app/goods/comment", comment),

  getLogisticsDetail: async (number: Id) =>
    plainToClass(OrderLogisticsDetailBean, await Http.get(path`/api/app/logistics/${number}`)),

  /** Asks for money back; `items` is the JSON text of a list of `order_item_id` and `refund_num`. */
  applyRefund: (id: Id, request: { items: string; reason: string }) =>
    Http.getToAdd(path`api/app/myOrder/application/${id}`, request, { identity: request.items }),

  getRefundRecordList: async (orderNumber: Id) =>
    listOf(RefundRecordBean, await Http.get(path`api/app/myOrder/refundDetail/${orderNumber}`)),

  signContract: async (contract: ContractQuery) =>
    listOf(
      ContractBean,
      await Http.postToRead("api/app/contract-sign/sign", contract, {}, { showLoading: true }),
    ),

  /** The contracts of an order to look at, once they are signed. */
  watchContract: async (contract: ContractQuery) =>
    listOf(
      ContractBean,
      await Http.get("api/app/contract-sign/file", contract, { showLoading: true }),
    ),
};
