import { Image, View } from "react-native";
import { closeModal, showBottomModal } from "../../../core/dialogs/dialogs";
import { image } from "../../../core/pictures/images";
import { isIOS } from "../../../core/platform/platform";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { CourseInfoBean } from "../../../school/course/CourseInfoBean";
import type { DiscountBean } from "../../../school/course/offerBeans";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { Reduction } from "../../../ui/offers/CourseActivity";
import { showUnions } from "../../../ui/offers/union";
import { RightArrowContainer } from "../../../ui/page/RightArrowContainer";
import { SafeAreaBottomView } from "../../../ui/page/wrapWithSafe";
import { PriceView } from "../../../ui/price/PriceView";

interface Props {
  course: CourseInfoBean;
  unions: readonly DiscountBean[];
}

/** Before the learner buys the course alone, it tells of the joint enrolments that make it cheaper. */
export const showUnionChoice = (course: CourseInfoBean, unions: readonly DiscountBean[]) =>
  showBottomModal(<UnionChoice course={course} unions={unions} />);

function UnionChoice({ course, unions }: Props) {
  const buyAlone = () => {
    closeModal();
    globalRouter.push("payConfirm", { id: course.id, type: course.course_type });
  };
  // It takes the place of this sheet.
  const choose = () => showUnions(unions, course.id);
  return (
    <View style={styles.sheet}>
      <View style={styles.head}>
        <Text style={styles.heading} role="heading">
          选择联报优惠
        </Text>
        <Touchable style={styles.close} label="关闭" onPress={() => closeModal()}>
          <Image source={image("module_common_ic_close")} style={styles.cross} alt="" />
        </Touchable>
      </View>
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
      <SafeAreaBottomView isBottomSafe />
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  sheet: {
    paddingBottom: 12,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: "#fff",
  },
  head: { ...globalStyles.center, height: 52 },
  heading: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  close: { position: "absolute", right: 3, padding: 12 },
  cross: { width: 16, height: 16 },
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
