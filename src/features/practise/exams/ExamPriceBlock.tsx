/*
 * Draws the price row of an exam that the learner hasn't joined. `is_vip` decides whose price
 * stands large: a member sees `vip_price` with the ordinary price below, others see `price` with
 * the members' price beside it. The list `vip_set` decides whether member prices are mentioned at
 * all; when it is empty, the underlined price is shown instead.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../../school/common/constants";
import type { ExamInfoBean } from "../../../school/exam/examBeans";
import { Text } from "../../../ui/kit/Text";
import { FormerPrice } from "../../../ui/price/FormerPrice";
import { MemberMark, MembersPay, PricesHint } from "../../../ui/price/memberPrices";
import { PriceView } from "../../../ui/price/PriceView";
import { showVipPrices } from "../../../ui/price/VipPriceTipDialog";

interface Props {
  exam: ExamInfoBean;
  /** 1 when members pay nothing for exams. */
  vipType: number;
}

/** What an exam costs, for this learner and for members. */
export function ExamPriceBlock({ exam, vipType }: Props) {
  const { price, vip_price, underlined_price, vip_set, apply_num } = exam;
  const isMember = exam.is_vip === YesOrNoEnum.YES;
  // An exam that costs nothing anyway needs no hint about members' prices.
  const hasMemberPrice = vip_set.length > 0 && price > 0;
  // Whether the price may be shown as free. With a filled `vip_set`, a `price` of 20 and a
  // `vip_price` of 0, it is true for `vipType` 1 and false for 0.
  const isNothing = (vipType === YesOrNoEnum.YES ? vip_price : price) <= 0 || vip_set.length === 0;
  // Shared by the hints for members and for others, so both open the same list of prices.
  const explain = () => showVipPrices({ list: vip_set, isBuy: exam.is_apply === YesOrNoEnum.YES });
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <PriceView
          price={isMember ? vip_price : price}
          isNeedShowFree={isNothing}
          freeStyle={styles.free}
          fontSize={22}
        />
        {isMember && exam.switch === YesOrNoEnum.YES ? <Text style={styles.up}>起</Text> : null}
        {isMember && hasMemberPrice ? (
          <>
            <PricesHint onPress={explain} />
            <MemberMark isFree={vipType === YesOrNoEnum.YES} />
          </>
        ) : null}
        {!isMember && hasMemberPrice ? <MembersPay price={vip_price} onPress={explain} /> : null}
        {vip_set.length === 0 ? <FormerPrice price={underlined_price} fontSize={13} /> : null}
        <Text style={styles.applicants}>{apply_num}人已报名</Text>
      </View>
      {vip_set.length > 0 && isMember ? (
        <View style={styles.former}>
          <Text style={styles.formerText}>原价: </Text>
          <PriceView
            price={price}
            fontSize={13}
            color={globalColors.quietColor}
            unitStyle={styles.formerText}
            style={styles.formerText}
          />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The automatic left margin of `applicants` pushes the number of learners to the right end of the
 * row, whichever price parts stand before it.
 */
const styles = ScaledStyleSheet.create({
  block: { marginTop: 12 },
  row: { ...globalStyles.rowItemCenter, flexWrap: "wrap", gap: 6 },
  free: { fontSize: 20 },
  up: { fontSize: 13, color: globalColors.newPriceColor },
  applicants: { marginLeft: "auto", fontSize: 12, color: globalColors.quietColor },
  former: { ...globalStyles.rowItemCenter, marginTop: 6 },
  formerText: { fontSize: 13, fontWeight: "normal", color: globalColors.quietColor },
});
