/*
 * Draws what stands above the recommended lessons: the cover with prices, title and details, then
 * the knowledge points and a heading. The prices appear only while the lesson isn't bought. Which
 * figures and marks they show depends on three things together: whether the learner is a member,
 * the lesson's own `switch`, and the `vipType` handed in from outside.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { YesOrNoExEnum } from "../../../school/common/constants";
import { VipPrivilegeType } from "../../../school/vip/vipVocabulary";
import { Text } from "../../../ui/kit/Text";
import { DetailHead } from "../../../ui/offers/DetailHead";
import { MemberMark, MembersPay, PricesHint } from "../../../ui/price/memberPrices";
import { PriceView } from "../../../ui/price/PriceView";
import { showVipPrices } from "../../../ui/price/VipPriceTipDialog";
import { AnalysisPoint } from "../../../ui/question/analysis/AnalysisPoint";
import type { MicroLessonDetailBean } from "../SmallLessonsApi";
import { FoldedLine } from "./FoldedLine";

interface Props {
  lesson: MicroLessonDetailBean;
  /** A `VipPrivilegeType` value. */
  vipType: number;
}

/** What a micro-lesson shows, and what it costs. */
export function LessonDetailHeaderView({ lesson, vipType }: Props) {
  const { is_buy, points } = lesson;
  // An empty array is truthy in JavaScript, so a list is judged by its length. For a path, null
  // and the empty string count as no points.
  const hasPoints = Array.isArray(points) ? points.length > 0 : Boolean(points);
  return (
    <View>
      <DetailHead cover={lesson.cover_img} isUnderButtons>
        <View style={styles.block}>
          {is_buy === YesOrNoExEnum.YES ? null : <Prices lesson={lesson} vipType={vipType} />}
          <Text style={styles.title} role="heading">
            {lesson.title}
          </Text>
          {lesson.course_details ? <FoldedLine>{lesson.course_details}</FoldedLine> : null}
          <Text style={styles.note}>{lesson.play_num}次播放</Text>
        </View>
      </DetailHead>
      {hasPoints ? (
        <View style={[styles.block, styles.section]}>
          <AnalysisPoint points={points} />
        </View>
      ) : null}
      <Text style={[styles.section, styles.recommended]} role="heading">
        推荐
      </Text>
    </View>
  );
}

/**
 * Renamed because in the price block this value means that members pay nothing.
 */
const { QUESTION: FREE, DISCOUNT } = VipPrivilegeType;

/**
 * Take a price of 10, a member price of 8, `switch` 1, `DISCOUNT` and a filled `vip_set`. A member
 * sees 8 in large type with the hint and the member mark, and the original 10 on a line below.
 * Anyone else sees 10 in large type and beside it the 8 that members pay.
 */
function Prices({ lesson, vipType }: Props) {
  const { price, vip_price, vip_set } = lesson;
  const isMember = lesson.is_vip === 1;
  // Both must hold: the lesson takes part, and members get one of these two benefits. Any other
  // `vipType` leaves out the member mark and the members' price.
  const isForMembers = lesson.switch === 1 && (vipType === FREE || vipType === DISCOUNT);
  // True doesn't mean that the price is 0: a lesson without an offer to members passes true at any
  // price. With such an offer it takes a price of 0, or a member price of 0 under `FREE`.
  const isFree = price === 0 || (vipType === FREE && vip_price === 0) || !isForMembers;
  const showPrices = () => showVipPrices({ list: vip_set, isBuy: false });
  return (
    <>
      <View style={styles.row}>
        <PriceView price={isMember ? vip_price : price} fontSize={24} isNeedShowFree={isFree} />
        {isMember && lesson.switch === 1 ? <Text style={styles.up}>{itn("up")}</Text> : null}
        {isMember && price > 0 && vip_set.length > 0 ? <PricesHint onPress={showPrices} /> : null}
        {isForMembers && price > 0 ? (
          isMember ? (
            <MemberMark isFree={vipType === FREE} />
          ) : (
            <MembersPay price={vip_price} onPress={showPrices} />
          )
        ) : null}
      </View>
      {isMember && vip_set.length > 0 ? (
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.note}>原价: </Text>
          <PriceView
            price={price}
            fontSize={12}
            isNeedShowFree={false}
            color={globalColors.quietColor}
          />
        </View>
      ) : null}
    </>
  );
}

const styles = ScaledStyleSheet.create({
  block: { gap: 8, padding: 15, backgroundColor: "#fff" },
  section: { marginTop: 12 },
  title: { fontSize: 17, lineHeight: 24, fontWeight: "bold", color: globalColors.titleColor },
  note: { fontSize: 12, lineHeight: 17, color: globalColors.quietColor },
  recommended: {
    height: 60,
    paddingHorizontal: 15,
    lineHeight: 60,
    fontSize: 16,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  row: { ...globalStyles.rowItemCenter, gap: 6 },
  up: { marginTop: 6, fontSize: 12, color: globalColors.newPriceColor },
});
