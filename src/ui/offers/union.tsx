/*
 * Lists the joint enrolments of a course in a sheet whose rows lead to the detail page of each,
 * and finds the largest reduction among them. The 0 in that search makes an empty list give 0
 * instead of minus infinity; 500 and 1200 give 1200.
 */
import type { Id } from "../../core/beans";
import { routeTo } from "../../core/router/RouterManager";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { DiscountBean } from "../../school/course/offerBeans";
import { Image } from "../kit/Image";
import { OfferLink, showOfferSheet } from "./showOfferSheet";

/** Joint enrolments: several courses together cost less. */

/** In fen. */
export const largestReduction = (unions: readonly DiscountBean[]): number =>
  Math.max(0, ...unions.map(({ max_discount_price }) => max_discount_price));

export const showUnions = (unions: readonly DiscountBean[], courseId: Id) =>
  showOfferSheet({
    title: "联报",
    data: unions,
    // Every row passes on the same course, while the discount is the row's own.
    renderItem: ({ id, title }) => (
      <OfferLink
        icon={<UnionIcon />}
        title={title}
        onPress={() => routeTo("discountDetail", { course_id: courseId, discount_id: id })}
      />
    ),
  });

export const UnionIcon = () => (
  <Image picture="module_course_ic_union_discount" style={styles.icon} alt="联报" />
);

const styles = ScaledStyleSheet.create({
  icon: { width: 30, height: 18 },
});
