/*
 * Draws the head of a course page: the flash sale or the prices, the membership banner, the title,
 * the lessons and how long the course can be studied. Two facts steer the layout, whether the
 * learner has bought the course and whether a flash sale is on. Together they decide which price
 * is shown and in which row the number of sign-ups stands. Courses taught face to face get the
 * enrolment deadline and the address as well.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { schoolTime } from "../../../core/dates/format";
import { formatDateSec, getTimeRange } from "../../../core/dates/ranges";
import { showAlert } from "../../../core/dialogs/dialogs";
import { isIOS } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { fullAddress } from "../../../school/address/AddressItemBean";
import type { CourseInfoBean } from "../../../school/course/CourseInfoBean";
import { isFace, isMultipleCourse, isPublicCourse } from "../../../school/course/courseLabels";
import type { ShopDisCountBean } from "../../../school/course/offerBeans";
import { Image } from "../../../ui/kit/Image";
import { SplitLine } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { TriangleView } from "../../../ui/kit/TriangleView";
import { FlashSaleBand } from "../../../ui/offers/FlashSaleBand";
import { FormerPrice } from "../../../ui/price/FormerPrice";
import { PriceView } from "../../../ui/price/PriceView";
import { headValidityText } from "./headValidityText";
import { VipBanner } from "./VipBanner";

interface Props {
  data: CourseInfoBean;
  shopDiscountInfo: ShopDisCountBean;
  isHasCertificate: boolean;
  /**
   * Called by the band when the sale runs out. The band only goes away once the caller passes
   * `data` that is no longer on sale.
   */
  onSaleEnd: () => void;
}

/** What a course costs this learner, and what it is in four lines. */
export function CourseHeadInfoView({ data, shopDiscountInfo, isHasCertificate, onSaleEnd }: Props) {
  // For a learner who has bought the course a running sale doesn't count, and the ordinary prices
  // are hidden, too.
  const isOnSale = data.isLimitTime() && !data.isBuy();
  // Made once and placed in exactly one of three rows: beside the prices, beside the title during
  // a sale, or beside the validity once bought. Public courses add `browse_base`: 20 sales and a
  // base of 100 read 120, while any other course would read 20.
  const signUps = (
    <Text style={styles.signUps}>
      {data.sales_num + (isPublicCourse(data.course_type) ? data.browse_base : 0)}人报名
    </Text>
  );
  return (
    <View style={styles.block}>
      {isOnSale ? (
        <FlashSaleBand
          sale={shopDiscountInfo}
          item={data}
          isFormerShown={data.underlined_price !== 0}
          onEnd={onSaleEnd}
        />
      ) : null}
      <View style={styles.lines}>
        {data.isBuy() || isOnSale ? null : <Prices course={data}>{signUps}</Prices>}
        <VipBanner course={data} />
        <View style={styles.titleRow}>
          {isHasCertificate ? (
            <Image picture="module_course_certificate" style={styles.badge} alt="有证书" />
          ) : null}
          <Text style={styles.title} role="heading">
            {data.title}
          </Text>
          {isOnSale ? signUps : null}
        </View>
        <Text style={styles.line}>{lessonLine(data)}</Text>
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.line}>学习有效期: {headValidityText(data)}</Text>
          {data.isStudyEnable() || data.isValidForever() ? null : <TermHelp course={data} />}
          {data.isBuy() ? <View style={styles.end}>{signUps}</View> : null}
        </View>
        {isFace(data.course_type) ? <Place course={data} /> : null}
      </View>
    </View>
  );
}

const Prices = ({ course, children }: { course: CourseInfoBean; children: ReactNode }) => (
  <View style={styles.prices}>
    <PriceView price={course.price} fontSize={24} isEntityPrice={!isIOS()} />
    <FormerPrice price={course.underlined_price} fontSize={13} isEntityPrice={!isIOS()} />
    {course.is_show_discount === 1 ? <DisCountView discount={course.discount} /> : null}
    <View style={styles.end}>{children}</View>
  </View>
);

/**
 * The unit 折 counts tenths of the price that remain to be paid, so "8.5" means paying 85 percent,
 * not saving it.
 */
const DisCountView = ({ discount }: { discount: string }) => (
  <View style={globalStyles.rowItemCenter}>
    <TriangleView dir="left" width={4} height={9} color={globalColors.newPriceColor} />
    <Text style={styles.discount}>{discount}折优惠</Text>
  </View>
);

function lessonLine(course: CourseInfoBean): string {
  const { start_play_date: start, end_play_date: end } = course;
  // Has to come first: a public course shows just its dates, without a number of lessons.
  if (isPublicCourse(course.course_type)) return formatDateSec(start, end);
  const lessons = `共${course.total_periods}课时`;
  // Without a start date there is no range to show, and courses of the multiple kind leave it out
  // even if they have one. With 24 lessons the line is then 共24课时.
  if (!start || isMultipleCourse(course.course_type)) return lessons;
  // With a start date the range goes before the same text, divided by a bar.
  return `${getTimeRange(start, end, true)} | ${lessons}`;
}

/**
 * Explains the validity either as a number of days after the purchase or as a fixed last date. The
 * caller leaves it out when the course can already be studied or never expires.
 */
const TermHelp = ({ course }: { course: CourseInfoBean }) => (
  <Touchable
    label="有效期说明"
    style={styles.help}
    onPress={() =>
      showAlert(
        course.isValidByDays() ? "购买后，可持续学习的天数" : "购买后，在此日期前，学员可进行学习",
      )
    }
  >
    <Image picture="module_course_ic_course_end_info" style={styles.helpIcon} />
  </Touchable>
);

/**
 * Needs a course whose enrolment deadline and address are filled in, so the caller draws it for
 * face-to-face courses only.
 */
const Place = ({ course }: { course: CourseInfoBean }) => (
  <>
    <SplitLine style={styles.split} />
    <ItemInfo title="报名截止">
      {schoolTime(course.enter_end_date, "yyyy年MM月dd日 hh:mm")}
    </ItemInfo>
    <ItemInfo title="开课地点">{fullAddress(course)}</ItemInfo>
  </>
);

/**
 * The title has a fixed width, so the values of several rows line up, and a long address takes the
 * remaining space.
 */
const ItemInfo = ({ title, children }: { title: string; children: string }) => (
  <View style={styles.item}>
    <Text style={[styles.line, styles.itemTitle]}>{title}</Text>
    <Text style={[styles.line, globalStyles.flex]}>{children}</Text>
  </View>
);

const styles = ScaledStyleSheet.create({
  block: { backgroundColor: "#fff" },
  lines: { paddingHorizontal: 15, paddingVertical: 12, gap: 8 },
  prices: { ...globalStyles.rowItemCenter, gap: 8 },
  discount: {
    paddingHorizontal: 5,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 16,
    color: "#fff",
    backgroundColor: globalColors.deepRedColor,
  },
  signUps: { fontSize: 12, color: globalColors.quietColor },
  end: { marginLeft: "auto" },
  titleRow: { flexDirection: "row", gap: 6 },
  badge: { width: 19, height: 18, marginTop: 4 },
  title: { ...globalStyles.pageName, flex: 1 },
  line: globalStyles.contentLine,
  help: { padding: 3, marginLeft: 2 },
  helpIcon: { width: 14, height: 14 },
  split: { marginVertical: 4 },
  item: { flexDirection: "row" },
  itemTitle: { width: 70, color: globalColors.quietColor },
});
