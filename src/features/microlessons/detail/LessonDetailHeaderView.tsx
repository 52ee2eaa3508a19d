import { Image, View } from "react-native";
import { image } from "../../../core/pictures/images";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { YesOrNoExEnum } from "../../../school/common/constants";
import { VipPrivilegeType } from "../../../school/vip/vipVocabulary";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { DetailHead } from "../../../ui/offers/DetailHead";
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
  const hasPoints = Array.isArray(points) ? points.length > 0 : Boolean(points);
  return (
    <View>
      <DetailHead cover={lesson.cover_img}>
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
          <AnalysisPoint points={points} point_name={String(points)} />
        </View>
      ) : null}
      <Text style={[styles.section, styles.recommended]} role="heading">
        推荐
      </Text>
    </View>
  );
}

const { QUESTION: FREE, DISCOUNT } = VipPrivilegeType;

function Prices({ lesson, vipType }: Props) {
  const { price, vip_price, vip_set } = lesson;
  const isMember = lesson.is_vip === 1;
  const isForMembers = lesson.switch === 1 && (vipType === FREE || vipType === DISCOUNT);
  const isFree = price === 0 || (vipType === FREE && vip_price === 0) || !isForMembers;
  const showPrices = () => showVipPrices({ list: vip_set, isBuy: false });
  return (
    <>
      <View style={globalStyles.rowItemCenter}>
        <PriceView price={isMember ? vip_price : price} fontSize={24} isNeedShowFree={isFree} />
        {isMember && lesson.switch === 1 ? <Text style={styles.up}>{itn("up")}</Text> : null}
        {isMember && price > 0 && vip_set.length > 0 ? (
          <Touchable label="会员价格说明" hitSlop={10} style={styles.tip} onPress={showPrices}>
            <Image source={image("module_practise_ic_exam_tip")} style={styles.tipIcon} alt="" />
          </Touchable>
        ) : null}
        {isForMembers && price > 0 ? (
          isMember ? (
            <Image
              source={image(
                vipType === FREE ? "module_practise_vip_free" : "module_practise_ic_vip_discount",
              )}
              style={vipType === FREE ? styles.free : styles.discount}
              alt={vipType === FREE ? "会员免费" : "会员价"}
            />
          ) : (
            <Touchable style={styles.chip} onPress={showPrices}>
              <Text style={styles.chipText}>{`会员价:${(vip_price / 100).toFixed(2)}起`}</Text>
              <Image
                source={image("module_practise_exam_arrow_ic")}
                style={styles.chipArrow}
                alt=""
              />
            </Touchable>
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
            color={globalColors.supportDarkColor}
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
  note: { fontSize: 12, lineHeight: 17, color: globalColors.supportDarkColor },
  recommended: {
    height: 60,
    paddingHorizontal: 15,
    lineHeight: 60,
    fontSize: 16,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  up: { marginLeft: 3, marginTop: 6, fontSize: 12, color: globalColors.newPriceColor },
  tip: { marginLeft: 6 },
  tipIcon: { width: 14, height: 14 },
  free: { marginLeft: 8, width: 72, height: 20 },
  discount: { marginLeft: 8, width: 52.5, height: 18 },
  chip: {
    ...globalStyles.rowItemCenter,
    height: 22,
    marginLeft: 10,
    paddingHorizontal: 8,
    borderRadius: 11,
    backgroundColor: "#FCEFD9",
  },
  chipText: { fontSize: 12, color: "#8A5A1F" },
  chipArrow: { width: 5, height: 9, marginLeft: 5 },
});
