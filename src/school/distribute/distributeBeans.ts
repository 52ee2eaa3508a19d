import { asSent, beanList, fileList, noFile, noId } from "../../core/beans";
import { FormatTimeTypeEnum, formatTimeByType } from "../../core/dates/format";
import { masked } from "../../core/text/masked";
import { YesOrNoExEnum } from "../common/constants";
import { OrderItemBean } from "../order/orderBeans";
import {
  OrderStatusEnum,
  PayStatusEnum,
  PayTypeEnum,
  ShipStatusEnum,
  ShopTypeEnum,
} from "../order/orderVocabulary";
import {
  CommissionTypeEnum,
  DistributeApplyStatusEnum,
  DistributeCustomerStatusEnum,
} from "./distributeVocabulary";

/** The records of affiliate distribution. Money is in fen, times in Unix seconds, rates in per cent. */

export class DistributeApplyResultBean {
  status: number = DistributeApplyStatusEnum.WAIT;
  refuse_reason = "";
}

export class DistributeRecruitPlanBean {
  title = "";
  /** HTML. */
  content = "";
}

/** What a promoted item pays: an amount or a rate, as `commission_type` says. */
export class CommissionInfoBean {
  commission = 0;
  commission_rate = asSent(0);
  commission_type: number = CommissionTypeEnum.COMMISSION;
}

/** The figures of the distribution centre. */
export class DistributeCenterBean {
  all_distribute_amount = 0;
  income = 0;
  yesterday_income = 0;
  seven_days_ago_income = 0;
  with_drawable = 0;
  customers_count = 0;
  self_count = 0;
  members_count = 0;
  subordinate_count = 0;
}

/** A distributor's own standing; `level` is the id of a level. */
export class DistributeUserBean {
  nickname = "";
  avatar = noFile();
  level_name = "";
  commission_rate = asSent(0);
  invite_rate = asSent(0);
  level = noId();
}

/** A level, with what it takes to reach it; a condition of 0 doesn't apply. */
export class DistributeLevelBean {
  id = noId();
  level_name = "";
  commission_rate = asSent(0);
  invite_rate = asSent(0);
  total_commission = 0;
  total_sale = 0;
  distribute_num = 0;
  custom_num = 0;
}

export class DistributeRightsBean {
  /** Lowest first. */
  levels = beanList(DistributeLevelBean);
  rights = new DistributeUserBean();
}

/** Income in one period; `income` alone counts from the beginning. */
export class DistributeIncomeBean {
  income = 0;
  current_income = 0;
  self_commission = 0;
  self_count = 0;
  subordinate_commission = 0;
  subordinate_count = 0;
}

export class DistributeOrderBean {
  order_id = noId();
  order_number = "";
  order_price = 0;
  ship_price = 0;
  order_status: number = OrderStatusEnum.ALL;
  pay_status: number = PayStatusEnum.UNPAID;
  ship_status: number = ShipStatusEnum.UNSHIP;
  /** These three tell of a group buy and of refunds. */
  spell_id = noId();
  group_status = 0;
  items = beanList(OrderItemBean);
  shop_type: number = ShopTypeEnum.OTO_CLASS;
  created_at = 0;
  pay_type: number = PayTypeEnum.WX;
  commission = 0;
  parent_commission = 0;
  product_name = "";
  cover_img = noFile();
  nickname = "";
  mobile = "";
  distributor_name = "";
}

/** A learner who is or was bound to the distributor, from `updated_at` to `untie_at`. */
export class DistributeCustomerBean {
  avatar = noFile();
  status: number = DistributeCustomerStatusEnum.BIND;
  updated_at = 0;
  untie_at = 0;
  mobile = "";
  recent_order_time = 0;
  distribute_member_status = 1;
  nickname = "";
  total = 0;
  total_price = 0;

  getTimeRange(): string {
    const date = (seconds: number) => formatTimeByType(seconds, FormatTimeTypeEnum.DATE);
    const isBound = this.status === DistributeCustomerStatusEnum.BIND;
    return `${date(this.updated_at)} ~ ${isBound ? "至今" : date(this.untie_at)}`;
  }

  getMobile(): string {
    return masked(this.mobile);
  }

  getRecentOrderTime(): string {
    return this.recent_order_time ? formatTimeByType(this.recent_order_time) : "-";
  }
}

/** A distributor whom the learner invited. */
export class DistributeInviteItemBean {
  id = noId();
  avatar = noFile();
  nickname = "";
  subordinate_commission = 0;
  subordinate_count = 0;
}

/** An item to promote; which fields are filled depends on its kind. */
export class DistributeGoodsBean {
  id = noId();
  cover_img = noFile();
  cover_image = noFile();
  title = "";
  name = "";
  instruction = "";
  is_discount = 0;
  periods_num = 0;
  pack_num = 0;
  course_number = 0;
  course_total = 0;
  sales_num = 0;
  price = 0;
  underlined_price = 0;
  sale_money = 0;
  sale_price = 0;
  original_price = 0;
  discount_price = 0;
  commission = 0;
  commission_rate = asSent(0);
}

/** The best items to promote, by kind. */
export class DistributeRecommendBean {
  course = beanList(DistributeGoodsBean);
  goods = beanList(DistributeGoodsBean);
  classes = beanList(DistributeGoodsBean);
  /** Lesson-hour packages. */
  packs = beanList(DistributeGoodsBean);
  pack_courses = beanList(DistributeGoodsBean);
  commission_type: number = CommissionTypeEnum.COMMISSION;
}

/** What can be withdrawn, and the rules for it. */
export class DistributeWithdrawBean {
  income = 0;
  incarnate_income = 0;
  incarnated = 0;
  created_at = 0;
  min_incarnate = 0;
  /** The first day of each month on which money can be withdrawn. */
  incarnate_date = 0;
  group_id = noId();
}

export class DistributeWithdrawItemBean {
  created_at = 0;
  amount = 0;
  tax_amount = 0;
  audit_status = 0;
  audit_msg = "";
  invoice_url = fileList(",");
  type = 0;
  status = 0;
  client = 0;
}

export class DistributeWithdrawAccountItemBean {
  id = noId();
  type = 0;
  incarnate_account = "";
  is_default: number = YesOrNoExEnum.NO;
}
