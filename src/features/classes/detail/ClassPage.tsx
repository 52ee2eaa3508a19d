/*
 * Draws a class's detail page from data that the caller has already loaded: the head with its
 * price and facts, then coupons, teachers and the introduction. Nothing is fetched and no state is
 * kept here. Coupons and teachers are left out when their lists are empty, while an empty
 * introduction leaves a notice in its place. Whether a flash sale runs and whether the learner has
 * bought the class decide how the head is laid out.
 */
import { View } from "react-native";
import { formatInBeijing } from "../../../core/dates/format";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { firstLetters } from "../../../core/text/firstLetters";
import { toFixPrice } from "../../../core/text/price";
import type { CouponBean } from "../../../school/coupon/CouponBean";
import type { ShopDisCountBean } from "../../../school/course/offerBeans";
import RichText from "../../../ui/html/RichText";
import { Text } from "../../../ui/kit/Text";
import { SimpleCouponItem, showCoupons } from "../../../ui/offers/coupons";
import { DetailHead } from "../../../ui/offers/DetailHead";
import { FlashSaleBand } from "../../../ui/offers/FlashSaleBand";
import { OfferRow } from "../../../ui/offers/OfferRow";
import { TeacherCards } from "../../../ui/offers/TeacherCards";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitleContainer } from "../../../ui/page/TitleContainer";
import { FormerPrice } from "../../../ui/price/FormerPrice";
import { PriceView } from "../../../ui/price/PriceView";
import { EmptyStateView } from "../../../ui/states/EmptyStateView";
import type { ClassesDetailInfoBean } from "./classDetailBeans";

interface Props {
  info: ClassesDetailInfoBean;
  coupons: readonly CouponBean[];
  /**
   * Drawn only while `info.isOnSale()` holds; otherwise it is passed down and ignored.
   */
  sale: ShopDisCountBean;
  onSaleEnd: () => void;
}

/** What a class costs, what belongs to it and who teaches. */
export const ClassPage = ({ info, coupons, sale, onSaleEnd }: Props) => (
  <SloganWrapper isNeedSlogan>
    <View style={column}>
      <DetailHead cover={info.cover_image}>
        <BaseInfo info={info} sale={sale} onSaleEnd={onSaleEnd} />
      </DetailHead>
      {coupons.length > 0 ? (
        <View style={styles.coupons}>
          <OfferRow label="优惠" onPress={() => showCoupons(coupons)}>
            {coupons.map((coupon) => (
              <SimpleCouponItem key={coupon.id} data={coupon} />
            ))}
          </OfferRow>
        </View>
      ) : null}
      {info.teachers.length > 0 ? (
        <TeacherCards
          title="讲师"
          teachers={info.teachers.map(({ id, avatar, real_name }) => ({
            id,
            avatar,
            name: shortName(real_name),
          }))}
        />
      ) : null}
      <TitleContainer title="班级详情">
        {info.introduction ? (
          <RichText nodes={info.introduction} htmlBackgroundColor="#fff" />
        ) : (
          <EmptyStateView emptyText="暂无班级介绍信息" />
        )}
      </TitleContainer>
    </View>
  </SloganWrapper>
);

/**
 * Six characters or fewer stay whole. From seven on, `firstLetters` is asked for three and dots
 * follow, so that long names still fit their cards.
 */
const shortName = (name: string) => (name.length > 6 ? `${firstLetters(name, 3)}...` : name);

/**
 * 9999 is still written out as "9999人报名". From 10000 on the count is given in units of ten
 * thousand: 25000 is passed to `toFixPrice` as 2.5, and a "+" shows that the figure is rough.
 */
const learnersText = (count: number): string =>
  count > 9999 ? `${toFixPrice(count / 10000, -1)}万人+报名` : `${count}人报名`;

/**
 * Puts the number of learners in exactly one of three rows: beside the name during a sale, beside
 * the validity once the class is bought, and otherwise beside the price. The price row is dropped
 * in the first two cases.
 */
function BaseInfo({ info, sale, onSaleEnd }: Omit<Props, "coupons">) {
  // False for a learner who has bought the class, so this and `info.isBuy()` never hold together.
  // Without that, the number could appear twice.
  const isOnSale = info.isOnSale();
  // The number of learners stands in the first line that has room for it.
  const learners = <Text style={styles.learners}>{learnersText(info.student_num)}</Text>;
  // Empty names are filtered out before joining, so no stray " | " is left. The first fact always
  // has text, even as "共0门课程", so the line is never empty.
  const facts = [`共${info.course_num}门课程`, info.course_classify_name, info.grade_name];
  return (
    <View style={styles.block}>
      {isOnSale ? <FlashSaleBand sale={sale} item={info} onEnd={onSaleEnd} /> : null}
      <View style={styles.lines}>
        {isOnSale || info.isBuy() ? null : (
          <View style={styles.prices}>
            <PriceView price={info.price} fontSize={24} />
            <FormerPrice price={info.underlined_price} fontSize={13} />
            {learners}
          </View>
        )}
        <View style={styles.titleRow}>
          <Text style={styles.name} role="heading">
            {info.name}
          </Text>
          {isOnSale ? learners : null}
        </View>
        <Text style={styles.line}>{facts.filter(Boolean).join(" | ")}</Text>
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.line}>
            {info.valid_type === 1 ? "长期有效" : `有效期至 ${formatInBeijing(info.valid_time)}`}
          </Text>
          {info.isBuy() ? learners : null}
        </View>
      </View>
    </View>
  );
}

/**
 * The auto margin of `learners` pushes it to the far end of whichever row it lands in, so one
 * style serves all three places.
 */
const styles = ScaledStyleSheet.create({
  coupons: { backgroundColor: "#fff" },
  block: { backgroundColor: "#fff" },
  lines: { gap: 8, paddingHorizontal: 15, paddingVertical: 12 },
  prices: { ...globalStyles.rowItemCenter, gap: 8 },
  titleRow: { flexDirection: "row", gap: 12 },
  name: { ...globalStyles.pageName, flex: 1 },
  line: globalStyles.contentLine,
  learners: {
    marginLeft: "auto",
    fontSize: 12,
    lineHeight: 26,
    color: globalColors.quietColor,
  },
});
