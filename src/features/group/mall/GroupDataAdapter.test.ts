/*
 * Turns offers into rows for courses and for goods and checks that the group's price becomes the
 * price, with the former one struck beside it as `underlined_price`.
 */
import { plainToClass } from "../../../core/beans";
import { GroupOfferBean } from "../../../school/group/groupBeans";
import { toBookData, toCourseData } from "./GroupDataAdapter";

const prices = { spell_price: 4500, price: 5900 };
/**
 * All are set to 1, so a 0 in a row shows that the conversion cleared it.
 */
const flags = { is_join_spell: 1, has_buy: 1, is_has_cert: 1, is_discount: 1 };

test.each([
  [
    "a course",
    toCourseData,
    { spell_id: 3, course_id: 116, course: "健康管理师", has_coupon: 1, is_has_coupon: 0 },
    { id: 3, course_id: 116, title: "健康管理师", is_has_coupon: 1, is_has_cert: 1, has_buy: 0 },
  ],
  [
    "goods",
    toBookData,
    { spell_id: 4, goods_id: 601, goods: "教材", has_coupon: 0, is_has_coupon: 1 },
    { id: 601, name: "教材", title: "", is_has_coupon: 1 },
  ],
])("%s in a group keeps its own tags, but not that of group buys", (_, convert, sent, row) => {
  // The coupon flags contradict each other on purpose: a course takes `has_coupon`, goods keep
  // `is_has_coupon`. `toMatchObject` looks only at the fields named.
  const offer = plainToClass(GroupOfferBean, { ...prices, ...flags, ...sent });
  expect(convert(offer)).toMatchObject({
    ...row,
    is_join_spell: 0,
    price: 4500,
    underlined_price: 5900,
  });
});
