import { beanList, noFile, noId, numberOrNone } from "../../core/beans";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { YesOrNoEnum } from "../common/constants";
import { ShipStatusEnum } from "./orderVocabulary";

/** Amounts are in fen, times in Unix seconds. */

/** Every list of orders reloads. */
export const ORDER_LIST_REFRESH = "ORDER_LIST_REFRESH";
/** The open page of an order reloads. */
export const ORDER_DETAIL_REFRESH = "ORDER_DETAIL_REFRESH";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [ORDER_LIST_REFRESH]: undefined;
    [ORDER_DETAIL_REFRESH]: undefined;
  }
}

/** An order has changed: the pages that show it load again. */
export function refreshOrders(): void {
  sendEvent(ORDER_LIST_REFRESH);
  sendEvent(ORDER_DETAIL_REFRESH);
}

export class OrderItemBean {
  id = noId();
  /** The course, the goods or whatever else was bought. */
  shop_id = noId();
  /** A `ShopTypeEnum` value. */
  shop_type = 0;
  shop_name = "";
  /** A `ShopStatusEnum` value. */
  shop_status = 0;
  cover_img = noFile();
  /** Pieces, or the lessons of a lesson-hour package. */
  product_number = 0;
  product_price = 0;
  paid_price = 0;
  /** The lessons of a course. */
  periods_num = 0;
  /** Until when a course can be studied: a `CourseValidType` value, 0 for anything else. */
  valid_type = 0;
  valid_end_time = 0;
  /** In days. */
  valid_time = 0;
  /** What the refund forms show and reckon with. */
  can_refund: number = YesOrNoEnum.NO;
  price = 0;
  coupon_price = 0;
  discount_price = 0;
  can_refund_num = 0;
  /** What was paid for one lesson. */
  fact_price = 0;
}

export class OrderBean {
  id = noId();
  order_number = "";
  /** The group-buy offer; 0 for any other order. */
  spell_id = noId();
  /** The size of the buying group. */
  user_num = 0;
  /** An `OrderTypeRespEnum` value. */
  order_type = 0;
  /** An `OrderStatusEnum` value. */
  order_status = 0;
  title = "";
  created_at = 0;
  /** A `ShopTypeEnum` value. */
  shop_type = 0;
  /** Without shipping. */
  order_price = 0;
  ship_price = 0;
  /** A `PayStatusEnum` value. */
  pay_status = 0;
  /** A `PayTypeEnum` value. */
  pay_type = 0;
  /** A `GroupStatusEnum` value. */
  group_status = 0;
  group_id = noId();
  is_virtual: number = YesOrNoEnum.NO;
  /** YES once no refund can be asked for any more. */
  is_overtime = 0;
  is_can_refund = 0;
  /** YES once the goods are rated. */
  is_comment = 0;
  /** The ids of what was bought, joined by commas. */
  shop_ids = "";
  /** A `SignStatusEnum` value, or 2 when only others have still to sign. */
  sign_status = 0;
  ship_status: number = ShipStatusEnum.NO_NEED;
  address_id = noId();
  source_from = 0;
  /** The deposit for a seat in an exam room. */
  bet_price = 0;
  bet_status = 0;
  join_offline_test = 0;
  items = beanList(OrderItemBean);

  getRealPrice(): number {
    return this.order_price + this.ship_price;
  }

  /** The school has returned the deposit for the seat. */
  isDepositBack(): boolean {
    return this.join_offline_test === YesOrNoEnum.YES && this.bet_status === 2;
  }
}

class GroupInfoBean {
  group_status = 0;
  user_num = 0;
}

class ConsigneeBean {
  consignee = "";
  consignee_mobile = "";
  province_name = "";
  city_name = "";
  district_name = "";
  address = "";
}

/** A parcel. */
export class LogisticsBean {
  /** Empty until the carrier has it. */
  logistics_no = "";
  logistics_name = "";
  consignee = "";
  mobile = "";
  province_name = "";
  city_name = "";
  district_name = "";
  address = "";
  material_content = "";
  /** When it counts as received; 0 or -1 for never. */
  auto_confirm_at = 0;
}

/** The learner's seat in an exam room. */
export class OfflineExamInfo {
  place_name = "";
  room_name = "";
  /** The row and the place in it. */
  seat_x = 0;
  seat_y = 0;
  province_name = "";
  city_name = "";
  district_name = "";
  address = "";
}

export class OrderDetailBean extends OrderBean {
  original_price = 0;
  coupon_discount = 0;
  /** What the joint enrolment takes off. */
  other_discount = 0;
  refund_price = 0;
  /** 0 as long as nothing is paid. */
  pay_time = 0;
  /** When the time for refunds ends; 0 for never. */
  refund_end_at = 0;
  /** Seconds left to pay; undefined where nothing ends. */
  order_time_out = numberOrNone();
  group_info = new GroupInfoBean();
  /** These two are empty when the server sends none. */
  address_info = new ConsigneeBean();
  place = new OfflineExamInfo();
  logistics_info = beanList(LogisticsBean);
}

/** Whether the server has sent a record that not every order has. */
export const isSent = (bean: object): boolean => Object.values(bean).some(Boolean);

class TraceEntryBean {
  status = "";
  time = "";
  context = "";
}

/** The way of a parcel, its latest entry first. */
export class OrderLogisticsDetailBean {
  data = beanList(TraceEntryBean);
}

class RefundedItemBean {
  shop_name = "";
  /** How many. */
  refund_num = 0;
}

/** One request for money back. */
export class RefundRecordBean {
  /** The number of the request. */
  refund_num = "";
  /** A `RefundOrderStatusEnum` value. */
  status = 0;
  items = beanList(RefundedItemBean);
  created_at = 0;
  updated_at = 0;
  refund_price = 0;
  /** The learner's. */
  reason = "";
  /** The school's. */
  remark = "";
}
