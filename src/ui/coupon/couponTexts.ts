import { formatInBeijing } from "../../core/dates/format";
import {
  type CouponBean,
  CouponScopTypeEnum,
  CouponTypeEnum,
  ValidTypeEnum,
} from "../../school/coupon/CouponBean";

const { ALL, CLASSIFY, SHOP, GRADE } = CouponScopTypeEnum;

const SCOPES: Record<CouponTypeEnum, Record<number, string>> = {
  [CouponTypeEnum.COURSE]: { [ALL]: "全部课程", [CLASSIFY]: "指定课程分类", [SHOP]: "指定课程" },
  [CouponTypeEnum.GOODS]: { [ALL]: "全部商品", [CLASSIFY]: "指定商品分类", [SHOP]: "指定商品" },
  [CouponTypeEnum.LIBRARY]: {},
  [CouponTypeEnum.OTO]: { [ALL]: "全部约课", [CLASSIFY]: "指定讲师" },
  [CouponTypeEnum.CLASSES]: {
    [ALL]: "全部班级",
    [CLASSIFY]: "指定教学分类",
    [SHOP]: "指定班级",
    [GRADE]: "指定年级",
  },
  [CouponTypeEnum.EBOOk]: {
    [ALL]: "全部电子书",
    [CLASSIFY]: "指定电子书分类",
    [SHOP]: "指定电子书",
  },
};

/** On what a coupon may be spent; empty where there is no name for it. */
export const renderCommonScope = ({
  dis_type,
  scope_type,
}: Pick<CouponBean, "dis_type" | "scope_type">): string =>
  SCOPES[dis_type as CouponTypeEnum]?.[scope_type] ?? "";

/** `label` stands before a range of dates: "有效期：2025.03.01 - 2025.03.31". */
export const validityText = (
  coupon: Pick<CouponBean, "valid_type" | "valid_day" | "valid_start" | "valid_end">,
  label: string,
): string =>
  coupon.valid_type === ValidTypeEnum.BY_DATE_RANGE
    ? `${label}${daysOf(coupon)}`
    : `自领取之日起${coupon.valid_day}天内有效`;

const DAY = "yyyy.MM.dd";

/** A school may write the dates itself, such as "长期". Long ones have a line each. */
export function daysOf(
  { valid_start, valid_end }: Pick<CouponBean, "valid_start" | "valid_end">,
  gap = " ",
): string {
  const [start = "", end = ""] = [valid_start, valid_end].map((time) =>
    Number(time) ? formatInBeijing(Number(time), DAY) : String(time),
  );
  const isLong = Math.max(start.length, end.length) > DAY.length;
  return `${start} -${isLong ? "\n" : gap}${end}`;
}
