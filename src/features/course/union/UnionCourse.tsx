/*
 * Draws one course of a joint enrolment as a checkbox row with its title, price or state, and
 * study term. It keeps no state: the parent says whether it is ticked and acts on a change.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { DiscountDetailBean } from "../../../school/course/offerBeans";
import { Checkbox } from "../../../ui/kit/Checkbox";
import { Text } from "../../../ui/kit/Text";
import { PriceView } from "../../../ui/price/PriceView";
import { termText } from "./UnionStore";

interface Props {
  course: DiscountDetailBean;
  isChosen: boolean;
  /** The learner can't change the choice. */
  isFixed?: boolean;
  /**
   * Left out for the required courses, whose tick is fixed.
   */
  onChange?: () => void;
}

/** A course of a joint enrolment, with its tick. */
export function UnionCourse({ course, isChosen, isFixed = false, onChange }: Props) {
  const { title, price, has_buy, is_sold_out, disabled } = course;
  // Any one of the three closes the row, which is then faded and can't be ticked. The wording is
  // decided separately: a bought course reads 已报名 even if it is sold out as well, while one that
  // is merely disabled still shows its price.
  const isClosed = disabled === 1 || has_buy === 1 || is_sold_out === 1;
  return (
    <Checkbox
      checked={isChosen}
      disabled={isFixed || isClosed}
      onChange={onChange}
      style={[styles.row, isClosed && styles.closed]}
    >
      <View style={styles.head}>
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
        {has_buy !== 1 && is_sold_out === 0 ? (
          <PriceView price={price} isNeedShowFree={false} />
        ) : (
          <Text style={styles.state}>{has_buy === 1 ? "已报名" : "已售罄"}</Text>
        )}
      </View>
      <Text style={styles.term}>学习有效期: {termText(course)}</Text>
    </Checkbox>
  );
}

const styles = ScaledStyleSheet.create({
  row: { paddingVertical: 10 },
  closed: { opacity: 0.5 },
  head: { ...globalStyles.rowItemBetweenCenter, gap: 12 },
  title: { flex: 1, fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  state: { fontSize: 13, color: globalColors.contentColor },
  term: { marginTop: 2, fontSize: 12, lineHeight: 18, color: globalColors.quietColor },
});
