import { plainToClass } from "../../../core/beans";
import { CourseItemBean } from "../../../school/course/courseBeans";
import type { GroupOfferBean } from "../../../school/group/groupBeans";
import { GoodsBean } from "../../../school/shop/shopBeans";

/** Offers as the rows of courses and goods draw them: with the tags of the item, but without that of group buys. */

export const toCourseData = (offer: GroupOfferBean): CourseItemBean =>
  plainToClass(CourseItemBean, {
    ...offer,
    id: offer.spell_id,
    title: offer.course,
    is_has_coupon: offer.has_coupon,
    is_join_spell: 0,
    has_buy: 0,
    price: offer.spell_price,
    underlined_price: offer.price,
  });

export const toBookData = (offer: GroupOfferBean): GoodsBean =>
  plainToClass(GoodsBean, {
    ...offer,
    id: offer.goods_id,
    name: offer.goods,
    is_join_spell: 0,
    price: offer.spell_price,
    underlined_price: offer.price,
  });
