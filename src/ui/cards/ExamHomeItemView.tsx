/*
 * Draws an exam as a card: title, period, a line of facts, then a foot with price, applicants and
 * a pill for the sign-up. Pressing the card opens `practiseExamDetail`; the pill has no handler of
 * its own and just shows the state. `ExamPrice` works out the left side of the foot from the exam
 * and `vipType`, which falls back to the exam's own `type` when the caller leaves it out.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { getExamListTimeShowRule } from "../../core/dates/ranges";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import type { ExamHomeBean } from "../../school/exam/ExamHomeBean";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { FormerPrice } from "../price/FormerPrice";
import { CardFrame, type CardStyles } from "./CardFrame";
import { Price } from "./prices";

interface Props extends CardStyles {
  data: ExamHomeBean;
  rightContainerStyle?: StyleProp<ViewStyle>;
  /** A line above the price, and none below the card. */
  isShowDelimiter?: boolean;
  /** The list of exams names the applicants in the corner. */
  isInList?: boolean;
  /** What members pay, where the exam itself doesn't say: 1 nothing, otherwise its `vip_price`. */
  vipType?: number;
}

/** An exam with its time, size, price and sign-up. */
export default function ExamHomeItemView({
  data: exam,
  rightContainerStyle,
  isShowDelimiter = false,
  isInList = false,
  vipType = exam.type,
  ...frame
}: Props) {
  // Dims the pill and changes its text. `ExamPrice` tests the same field itself and then shows no
  // price.
  const isApplied = exam.is_apply === 1;
  // The start alone decides: without one the exam counts as open for good, even if it has an end.
  // The duration further down is divided by 60 to give minutes, so a `time` of 5400 reads 90分钟,
  // and 0 reads 不限制.
  const period = exam.start_time ? getExamListTimeShowRule(exam.start_time, exam.end_time) : "长期";
  // Shown once, either in the corner or in the foot. With `isInList` the foot keeps an empty text,
  // because its automatic left margin is what pushes the pill to the right edge.
  const applicants = `${exam.apply_num}人报名`;
  return (
    <CardFrame {...frame} onPress={() => routeTo("practiseExamDetail", { id: exam.id })}>
      <View style={[styles.column, rightContainerStyle]}>
        <View style={styles.head}>
          <Text style={styles.title}>{exam.test_title}</Text>
          {isInList ? <Text style={styles.badge}>{applicants}</Text> : null}
        </View>
        <Text style={styles.fact}>{`考试时间：${period}`}</Text>
        <View style={styles.facts}>
          <Text style={styles.fact}>
            {`答卷时长：${exam.time ? `${exam.time / 60}分钟` : "不限制"}`}
          </Text>
          <View style={styles.bar} />
          <Text style={styles.fact}>{`${exam.total_ques_num}道题`}</Text>
          <View style={styles.bar} />
          <Text style={styles.fact}>{`${exam.score}分`}</Text>
        </View>
        {isShowDelimiter ? <View style={styles.delimiter} /> : null}
        <View style={styles.foot}>
          <View style={styles.price}>
            <ExamPrice exam={exam} vipType={vipType} />
          </View>
          <Text style={[styles.fact, styles.applicants]}>{isInList ? "" : applicants}</Text>
          <View style={[styles.pill, isApplied && styles.applied]}>
            <Text style={styles.pillText}>{isApplied ? "已报名" : "立即报名"}</Text>
          </View>
        </View>
      </View>
      {isShowDelimiter || exam.isLastItem ? null : <View style={styles.split} />}
    </CardFrame>
  );
}

/**
 * The order of the cases matters: signed up comes first, then free, then the ordinary price, and
 * the member price last. Each case returns, so the later ones can rely on a `price` above 0.
 */
function ExamPrice({ exam, vipType }: { exam: ExamHomeBean; vipType: number }) {
  const { price, underlined_price, vip_price, is_vip } = exam;
  if (exam.is_apply === 1) return null;
  // Zero and below are both shown as a price of 0, whatever the member fields say.
  if (price <= 0) return <Price price={0} />;
  // Without the switch, `vip_price` and `vipType` have no effect, and the former price appears
  // beside the ordinary one.
  if (exam.switch !== 1) {
    return (
      <>
        <Price price={price} fontSize={16} />
        <FormerPrice price={underlined_price} />
      </>
    );
  }
  // Members see their price alone, others see it followed by the word for "up". With a `vip_price`
  // of 30 both get 30 through `Price`. With 0 a member gets `Price` with 0, while others get a
  // hand-built ￥0.00. A negative value counts as 0 in both cases.
  const isMember = is_vip === 1;
  return (
    <>
      {vip_price > 0 || isMember ? (
        <Price price={Math.max(vip_price, 0)} fontSize={16} />
      ) : (
        <Text style={styles.yuan}>
          <Text style={styles.unit}>￥</Text>0<Text style={styles.decimals}>.00</Text>
        </Text>
      )}
      {isMember ? null : <Text style={styles.up}>{itn("up")}</Text>}
      {vipType === 1 ? (
        <Image picture="module_practise_vip_free" style={styles.free} alt="会员免费" />
      ) : (
        <Image picture="module_practise_icon_exam_list_vip" style={styles.member} alt="会员价" />
      )}
    </>
  );
}

/**
 * The badge's top margin of -16 cancels the column's vertical padding of 16, which takes it to the
 * upper edge, so change the two together. `split` is positioned absolutely and adds no height to
 * the card.
 */
const styles = ScaledStyleSheet.create({
  column: { paddingVertical: 16 },
  head: { flexDirection: "row", gap: 8 },
  title: {
    flex: 1,
    marginBottom: 8,
    fontSize: 16,
    lineHeight: 24,
    fontWeight: "600",
    color: globalColors.titleColor,
  },
  // In the corner of the card, but the title keeps clear of it.
  badge: {
    alignSelf: "flex-start",
    marginTop: -16,
    marginRight: -15,
    paddingHorizontal: 8,
    borderBottomLeftRadius: 8,
    fontSize: 11,
    lineHeight: 22,
    color: globalColors.mainTextColor,
    backgroundColor: globalColors.mainColorLight1,
    overflow: "hidden",
  },
  facts: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  fact: { fontSize: 12, lineHeight: 20, color: globalColors.quietColor },
  bar: { width: 1, height: 13, marginHorizontal: 8, backgroundColor: globalColors.splitLineDark },
  delimiter: { height: 1, marginTop: 12, backgroundColor: "#E6E6E6" },
  foot: { flexDirection: "row", alignItems: "center", gap: 8, marginTop: 12 },
  // Breaks into two lines where there are many applicants.
  price: { flexShrink: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 4 },
  applicants: { flexShrink: 0, marginLeft: "auto" },
  yuan: { fontSize: 16, fontWeight: "bold", color: globalColors.newPriceColor },
  unit: { fontSize: 15, web: { fontSize: 12 } },
  decimals: { fontSize: 13 },
  up: { fontSize: 12, color: globalColors.newPriceColor },
  free: { width: 72, height: 20 },
  member: { width: 52.5, height: 18 },
  pill: {
    width: 96,
    height: 33,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 44,
    backgroundColor: globalColors.mainColor,
  },
  applied: { opacity: 0.5 },
  pillText: { fontSize: 13, color: "#fff" },
  split: {
    position: "absolute",
    left: 16,
    right: 16,
    bottom: 0,
    height: 1,
    backgroundColor: "#F8F8F8",
  },
});
