/*
 * Offers a choice in a bottom sheet before payment: buy the course alone, or go on to the joint
 * enrolments. DetailBottomAction opens it through showUnionChoice, for a course that is neither
 * public nor free and has at least one union. The sheet keeps no state; one way out closes it and
 * routes to the payment, the other hands the unions to the next sheet.
 */
import { View } from "react-native";
import { closeModal, showBottomModal } from "../../../core/dialogs/dialogs";
import { isIOS } from "../../../core/platform/platform";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { CourseInfoBean } from "../../../school/course/CourseInfoBean";
import type { DiscountBean } from "../../../school/course/offerBeans";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { Reduction } from "../../../ui/offers/CourseActivity";
import { showUnions } from "../../../ui/offers/union";
import { RightArrowContainer } from "../../../ui/page/RightArrowContainer";
import { Sheet } from "../../../ui/page/Sheet";
import { PriceView } from "../../../ui/price/PriceView";

/**
 * The list is readonly because it belongs to the caller; the sheet just passes it on to Reduction
 * and showUnions.
 */
interface Props {
  course: CourseInfoBean;
  unions: readonly DiscountBean[];
}

/** Before the learner buys the course alone, it tells of the joint enrolments that make it cheaper. */
export const showUnionChoice = (course: CourseInfoBean, unions: readonly DiscountBean[]) =>
  showBottomModal(<UnionChoice course={course} unions={unions} />);

function UnionChoice({ course, unions }: Props) {
  const buyAlone = () => {
    // The sheet is closed before the route changes, so that it doesn't stay open over the payment
    // page.
    closeModal();
    routeTo("payConfirm", { id: course.id, type: course.course_type });
  };
  // The next sheet takes the place of this one.
  const choose = () => showUnions(unions, course.id);
  // The highlighted row and the right-hand button share one handler, so both lead to the list of
  // unions. The price is marked as an entity price on platforms other than iOS.
  return (
    <Sheet title="选择联报优惠">
      <View style={styles.course}>
        <Text style={styles.title} numberOfLines={1}>
          {course.title}
        </Text>
        <PriceView price={course.price} isEntityPrice={!isIOS()} />
      </View>
      <RightArrowContainer style={styles.union} childStyle={styles.reduction} onPress={choose}>
        <Reduction lead="参与联报活动，最高立减" unions={unions} />
        <Text style={styles.join}>我要联报</Text>
      </RightArrowContainer>
      <View style={styles.buttons}>
        <Button type="ghost" style={styles.button} onPress={buyAlone}>
          单独购买
        </Button>
        <Button type="primary" style={styles.button} onPress={choose}>
          联报购买
        </Button>
      </View>
    </Sheet>
  );
}

/**
 * The title takes the width that the price leaves and is cut to one line. The two buttons have the
 * same flex and split their row evenly.
 */
const styles = ScaledStyleSheet.create({
  course: { ...globalStyles.rowItemBetweenCenter, gap: 12, paddingHorizontal: 15, height: 48 },
  title: { flex: 1, fontSize: 15, color: globalColors.titleColor },
  union: {
    height: 46,
    marginHorizontal: 15,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: "#FFF1EE",
  },
  reduction: globalStyles.rowItemBetweenCenter,
  join: { fontSize: 13, color: globalColors.newPriceColor },
  buttons: { flexDirection: "row", gap: 12, marginTop: 24, paddingHorizontal: 15 },
  button: { flex: 1, height: 44, borderRadius: 22 },
});
