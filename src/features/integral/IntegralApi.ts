import {
  asSent,
  type Id,
  listOf,
  noFile,
  noId,
  pageOf,
  plainToClass,
  recordOf,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { refusalOf } from "../../core/http/Refusal";
import { OrderTypeReqEnum } from "../../school/pay/PayConfirmBean";

/** What the mall sells for points. */
export const MallKind = { COURSE: 1, GOODS: 2, COUPON: 3 } as const;
export type MallKind = (typeof MallKind)[keyof typeof MallKind];

/** Whether the learner can exchange an item. Any other number means that it is sold out. */
export const Standing = { MAY_EXCHANGE: 1, EXCHANGED: 2, TOO_FEW_POINTS: 4 } as const;

export class PointsEntryBean {
  /** 1 for an income; anything else is an expense. */
  change_type = 0;
  change_price = 0;
  remark = "";
  created_at = 0;
}

/** What all records of a coupon in the mall have in common. Amounts are in fen. */
class CouponFields {
  coupon_dis_type = 0;
  coupon_scope_type = 0;
  coupon_discounted_price = 0;
  coupon_full_reduction = 0;
  /** Unix seconds, or a date already written out. */
  coupon_valid_start = asSent();
  coupon_valid_end = asSent();
  coupon_valid_day = 0;
}

/** An item in a list of the mall; courses, goods and coupons fill different fields. */
export class MallItemBean extends CouponFields {
  id = noId();
  /** In points. */
  exchange_price = 0;
  /** A `MallKind`; coupons have none. */
  goods_type = 0;
  cover_img = noFile();
  course_name = "";
  goods_name = "";
  author = "";
  coupon_name = "";
  /** How a coupon's validity is told. */
  valid_type = 0;
  /** A `Standing`, for coupons alone. */
  is_check = 0;

  isGoods(): boolean {
    return this.goods_type === MallKind.GOODS;
  }
}

/** A coupon of the mall in the words of all other coupons. */
export const scopeOf = ({ coupon_dis_type, coupon_scope_type }: CouponFields) => ({
  dis_type: coupon_dis_type,
  scope_type: coupon_scope_type,
});

export const worthOf = ({ coupon_discounted_price, coupon_full_reduction }: CouponFields) => ({
  discounted_price: coupon_discounted_price,
  full_reduction: coupon_full_reduction,
});

export const validityOf = (item: MallItemBean) => ({
  valid_type: item.valid_type,
  valid_day: item.coupon_valid_day,
  valid_start: item.coupon_valid_start,
  valid_end: item.coupon_valid_end,
});

/** The page of an item. */
export class ShopDetailBean extends CouponFields {
  id = noId();
  /** The course, the goods or the coupon itself, and what kind of thing an order calls it. */
  goods_id = noId();
  course_type = 0;
  /** A `MallKind`. */
  goods_type = 0;
  name = "";
  cover_img = noFile();
  /** HTML. */
  intro = "";
  /** In points. */
  exchange_price = 0;
  /** Not 0 when something is sent by post. */
  is_materials = 0;
  /** Pieces in all, exchanged ones included. */
  stock = 0;
  sales_num = 0;
  /** A `CourseValidType`, and how long any other than a long-term course can be studied. */
  valid_type = 0;
  valid_end_days = "";
  /** A `Standing`. */
  is_check = -1;

  left(): number {
    return Math.max(0, this.stock - this.sales_num);
  }
}

export class ExchangeRecordBean {
  order_id = noId();
  created_at = 0;
  cover_img = noFile();
  /** A `ShopTypeEnum` value. */
  shop_type = 0;
  product_name = "";
  /** In hundredths of a point. */
  product_price = 0;
  /** An `OrderStatusEnum` value. */
  order_status = 0;
  /** 2 for what is sent by post. */
  is_virtual = 0;
  /** A `ShipStatusEnum` value. */
  ship_status = 0;
  logistics_number = "";
  /** A `CourseValidType`. */
  valid_type = 0;
  valid_end_time = 0;
  /** Days. */
  valid_time = 0;
}

export class EarningEventBean {
  name = "";
  /** "1" once, "3" as often as one likes. */
  period_type = "";
  key = "";
  /** Points for it. */
  integral = 0;
}

class RuleReply {
  /** HTML. */
  point_rule_info = "";
}

const PAGE_LENGTH = 10;

export const IntegralApi = {
  /** `change_type` is 1 for incomes and 2 for expenses. */
  getPointsRecord: async (page: number, change_type: number) =>
    pageOf(PointsEntryBean, await Http.get("api/app/user/integral/detail", { page, change_type })),

  /** What earns points. */
  getEvents: async () => listOf(EarningEventBean, await Http.get("api/app/integral/events")),

  /** A page of the mall; `name` finds items by their name. */
  getPointsall: async (page: number, type: MallKind, name = "") =>
    pageOf(
      MallItemBean,
      await Http.get("api/integral/shop/index", { page, limit: PAGE_LENGTH, type, name }),
    ),

  getShopDetail: async (id: Id) =>
    recordOf(ShopDetailBean, await Http.get(path`api/integral/shop/detail/${id}`), { id }),

  /** Resolves to a refusal that `readExistingOrder` reads. */
  exchange: ({ id, goods_id, course_type, is_materials }: ShopDetailBean, address_id?: Id) =>
    refusalOf(
      Http.post(
        "api/app/order/downOrder",
        {
          integral_id: id,
          order_type: OrderTypeReqEnum.Integral,
          shop_infos: JSON.stringify([
            { shop_id: goods_id, shop_type: course_type, product_number: 1 },
          ]),
          ...(is_materials ? { address_id } : {}),
        },
        {},
        { identity: id },
      ),
    ),

  getIntegralOrder: async (page: number, status: number) =>
    pageOf(
      ExchangeRecordBean,
      await Http.get("api/app/user/integral/order", { page, limit: PAGE_LENGTH, status }),
    ),

  getRule: async () =>
    plainToClass(RuleReply, await Http.get("api/app/integral/rule")).point_rule_info,
};
