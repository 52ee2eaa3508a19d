/*
 * Draws up to four rows, each only when there is something to tell: joint enrolment, course
 * packages, coupons and services. The data comes in through the props; nothing is fetched here. A
 * press hands the same list that decided about the row to a function that shows it in full.
 * `Reduction` is exported, so that the sentence with the largest reduction can be used with
 * another lead.
 */
import { View } from "react-native";
import { isIOS } from "../../core/platform/platform";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CouponBean } from "../../school/coupon/CouponBean";
import type { CourseInfoBean } from "../../school/course/CourseInfoBean";
import type { CoursePackageBean } from "../../school/course/courseBeans";
import type { DiscountBean } from "../../school/course/offerBeans";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { PriceView } from "../price/PriceView";
import { KeptPlace } from "../states/KeptPlace";
import { SimpleCouponItem, showCoupons } from "./coupons";
import { OfferRow } from "./OfferRow";
import { SimpleServiceItem, showServiceAlert } from "./services";
import { OfferLink, showOfferSheet } from "./showOfferSheet";
import { largestReduction, showUnions, UnionIcon } from "./union";

interface Props {
  /** Missing on the pages of goods. */
  courseData?: CourseInfoBean;
  /**
   * The row is left out once the course is bought. Without `courseData` nothing is known of a
   * purchase, so coupons are shown whenever there are some.
   */
  couponData?: readonly CouponBean[];
  /** Missing until the school has answered. */
  unionDisCountData?: readonly DiscountBean[];
  /**
   * Missing and empty come to the same here: no row. Only `unionDisCountData` tells the two apart.
   */
  packageData?: readonly CoursePackageBean[];
}

/** What makes a thing cheaper, and what comes with it. */
export function CourseActivity({
  courseData,
  couponData = [],
  unionDisCountData,
  packageData = [],
}: Props) {
  // Services belong to the course record, so without `courseData` there is neither this row nor
  // the one for joint enrolment.
  const services = courseData?.service ?? [];
  // The empty list serves the row's content and its press. `isShown` still looks at the prop
  // itself: it is undefined before the answer, false for an empty answer and true from one entry
  // on.
  const unions = unionDisCountData ?? [];

  return (
    <View style={styles.rows}>
      {courseData?.is_discount ? (
        <KeptPlace isShown={unionDisCountData && unions.length > 0}>
          <OfferRow onPress={() => showUnions(unions, courseData.id)}>
            <UnionIcon />
            <Reduction lead="本课程参与联报活动，最高立减" unions={unions} />
          </OfferRow>
        </KeptPlace>
      ) : null}
      {packageData.length > 0 ? (
        <OfferRow onPress={() => showPackages(packageData)}>
          <PackageIcon />
          <Text style={[styles.text, globalStyles.flex]} numberOfLines={1}>
            本课程参与课程包活动，一起报名更优惠
          </Text>
        </OfferRow>
      ) : null}
      {couponData.length > 0 && !courseData?.isBuy() ? (
        <OfferRow label="优惠" onPress={() => showCoupons(couponData)}>
          {couponData.map((coupon) => (
            <SimpleCouponItem key={coupon.id} data={coupon} />
          ))}
        </OfferRow>
      ) : null}
      {services.length > 0 ? (
        <OfferRow label="服务" onPress={() => showServiceAlert(services)}>
          {services.map((service) => (
            <SimpleServiceItem key={service.name} data={service} isOneLine />
          ))}
        </OfferRow>
      ) : null}
    </View>
  );
}

/** Names the most that a joint enrolment takes off. */
export const Reduction = ({ lead, unions }: { lead: string; unions: readonly DiscountBean[] }) => (
  <View style={[globalStyles.rowItemCenter, globalStyles.flex]}>
    <Text style={[styles.text, styles.lead]} numberOfLines={1}>
      {lead}
    </Text>
    <PriceView
      price={largestReduction(unions)}
      isNeedShowFree={false}
      isEntityPrice={!isIOS()}
      fontSize={14}
      unitStyle={styles.unit}
    />
    <Text style={styles.text}> !</Text>
  </View>
);

/**
 * Shared by the row and the lines of its sheet, so that both carry the same mark.
 */
const PackageIcon = () => (
  <Image picture="module_course_ic_package_course" style={styles.tag} alt="课程包" />
);

/**
 * Lists the packages by name; a press on one opens the detail page for its `id`.
 */
const showPackages = (data: readonly CoursePackageBean[]) =>
  showOfferSheet({
    title: "课程包",
    data,
    renderItem: ({ id, package_name }) => (
      <OfferLink
        icon={<PackageIcon />}
        title={package_name}
        onPress={() => routeTo("packageCourseDetail", { id })}
      />
    ),
  });

/**
 * The line height of `text` equals the height of 20 that `OfferRow` gives its content. A taller
 * line would be cut off there.
 */
const styles = ScaledStyleSheet.create({
  rows: { backgroundColor: "#fff" },
  text: { fontSize: 13, lineHeight: 20, color: globalColors.titleColor },
  // With large letters this text is cut off, and not the amount.
  lead: { flexShrink: 1 },
  unit: { fontSize: 12 },
  tag: { width: 42, height: 18 },
});
