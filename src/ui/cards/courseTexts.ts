/*
 * Turns the flags and counts of a course into the words, tags and price that its cards show. The
 * functions keep no state of their own, but `isSignedUp` and `memberText` read the global store,
 * so a card that calls them has to be an observer to follow a sign-in or a change of settings.
 */
import type { PictureKey } from "../../core/pictures/images";
import { itn } from "../../core/text/dictionary";
import type { CourseItemBean } from "../../school/course/courseBeans";
import { getPersonNumber, isPublic } from "../../school/course/courseLabels";
import { globalStore } from "../../school/globalStore";
import { isOwned } from "./ownership";

/** What the course cards say of a course. */

export const isSignedUp = (course: CourseItemBean): boolean =>
  isOwned(course.packageCourseStatus) || isOwned(course.has_buy);

export const signUpText = (count: number): string => `${getPersonNumber(count)}报名`;

export const buyersText = (count: number): string => `${getPersonNumber(count)}购买`;

/** How many watch, view or have signed up. */
export function countText(course: CourseItemBean, isOpenClass = false): string {
  // An open class without viewers gives an empty text and not a zero; 20000 gives "2万人+观看".
  if (isOpenClass) return course.brows_num ? `${getPersonNumber(course.brows_num)}观看` : "";
  return isPublic(course.course_type)
    ? itn("browser_fmt", { number: getPersonNumber(course.browserNumber()) })
    : signUpText(course.salesNumber());
}

/**
 * With `is_limit_time` 1, a price of 39900 and a `limit_time_price` of 29990, this gives 29990.
 */
export const sellingPrice = (item: {
  is_limit_time: number;
  limit_time_price: number;
  price: number;
}): number => (item.is_limit_time === 1 ? item.limit_time_price : item.price);

/** The pictures in front of a title, in their order. Give only the flags that the card tells of. */
export const titleTags = (
  item: Partial<
    Pick<
      CourseItemBean,
      "is_has_coupon" | "is_discount" | "is_join_spell" | "is_has_cert" | "is_limit_time"
    >
  >,
): (PictureKey | false)[] => [
  item.is_has_coupon === 1 && "module_course_ic_tag_coupon",
  item.is_discount === 1 && "module_course_ic_tag_discount",
  item.is_join_spell === 1 && "module_course_ic_tag_assemble",
  item.is_has_cert === 1 && "module_course_certificate",
  item.is_limit_time === 1 && "module_course_ic_tag_time_discount",
];

export const discountText = ({ is_show_discount, discount }: CourseItemBean): string | undefined =>
  is_show_discount === 1 ? `${discount}折优惠` : undefined;

/**
 * Both the flag of the course and the switch of the school must be 1.
 */
export const memberText = ({ is_vip }: CourseItemBean): string | undefined =>
  is_vip === 1 && globalStore.configStore.commonSetting().vip_switch_state === 1
    ? "会员免费"
    : undefined;
