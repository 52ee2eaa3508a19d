import { Image } from "react-native";
import type { Id } from "../../core/beans";
import { closeModal } from "../../core/dialogs/dialogs";
import { image } from "../../core/pictures/images";
import { globalRouter } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { DiscountBean } from "../../school/course/offerBeans";
import { Text } from "../kit/Text";
import { RightArrowContainer } from "../page/RightArrowContainer";
import { showOfferSheet } from "./showOfferSheet";

/** Joint enrolments: several courses together cost less. */

/** In fen. */
export const largestReduction = (unions: readonly DiscountBean[]): number =>
  Math.max(0, ...unions.map(({ max_discount_price }) => max_discount_price));

export const showUnions = (unions: readonly DiscountBean[], courseId: Id) =>
  showOfferSheet({
    title: "联报",
    data: unions,
    renderItem: (union) => <UnionBuyItem data={union} courseId={courseId} />,
  });

export const UnionIcon = () => (
  <Image source={image("module_course_ic_union_discount")} style={styles.icon} alt="联报" />
);

interface Props {
  data: DiscountBean;
  courseId: Id;
}

export function UnionBuyItem({ data, courseId }: Props) {
  const open = () => {
    closeModal();
    globalRouter.push("discountDetail", { course_id: courseId, discount_id: data.id });
  };
  return (
    <RightArrowContainer style={styles.row} childStyle={globalStyles.rowItemCenter} onPress={open}>
      <UnionIcon />
      <Text style={styles.title} numberOfLines={1}>
        {data.title}
      </Text>
    </RightArrowContainer>
  );
}

const styles = ScaledStyleSheet.create({
  icon: { width: 30, height: 18 },
  row: { height: 44, paddingHorizontal: 15 },
  title: { flex: 1, marginLeft: 8, fontSize: 14, color: globalColors.titleColor },
});
