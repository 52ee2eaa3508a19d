import { asSent, beanList, beansByKey, noFile, noId } from "../../core/beans";
import { schoolNow } from "../../core/dates/timeManager";
import { YesOrNoEnum } from "../common/constants";
import { CourseItemBean } from "../course/courseBeans";

/** Memberships: what a learner holds, what the school sells, and the privileges that come with it. */

/** A learner's membership; it holds while `end_at` (Unix seconds) lies ahead. */
export class VipInfoBean {
  vip_id = noId();
  name = "";
  end_at = 0;
  icon_url = noFile();

  isRunning(): boolean {
    return Boolean(this.vip_id) && this.end_at >= schoolNow();
  }
}

/** How a privilege is granted: not at all, without limit, or as a discount. */
export const VipPrivilegeType = { NONE: 0, QUESTION: 1, DISCOUNT: 2 } as const;
export type VipPrivilegeType = (typeof VipPrivilegeType)[keyof typeof VipPrivilegeType];

/** The unit in which a membership is sold. */
export const VipPriceType = { DAY: 1, MONTH: 2, QUARTER: 3, HALF_YEAR: 4, YEAR: 5 } as const;
export type VipPriceType = (typeof VipPriceType)[keyof typeof VipPriceType];

export const VipPrice: Record<number, string> = {
  [VipPriceType.DAY]: "天",
  [VipPriceType.MONTH]: "月",
  [VipPriceType.QUARTER]: "季度",
  [VipPriceType.HALF_YEAR]: "半年",
  [VipPriceType.YEAR]: "年",
};

export class VipPriceItemBean {
  vip_id = noId();
  type: number = VipPriceType.MONTH;
  /** In fen, for `type_open_number` units. */
  price = 0;
  type_open_number = 0;
}

export class VipAttrItemPropBean {
  switch: number = VipPrivilegeType.NONE;
  /** In tenths: 8.5 is 85 % of the price. */
  discount = asSent(0);
}

export class VipLevelItemBean {
  id = noId();
  name = "";
  icon_url = noFile();
  /** HTML. */
  content = "";
  sort = 0;
  status: number = YesOrNoEnum.NO;
  user_number = 0;
  price_data = beanList(VipPriceItemBean);
  /** By privilege key. */
  attr_data = beansByKey(VipAttrItemPropBean);
}

/** What a membership level pays for a thing (`vip_set`): fen in digits, or a text. */
export class MemberPriceBean {
  name = "";
  attr_value = { price: "" as number | string };
}

/** The courses that a membership level opens: how many, and the first of them. */
export class VipCoursesInfoBean {
  total = 0;
  list = beanList(CourseItemBean);
}
