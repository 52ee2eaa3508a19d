import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { yuan } from "../../core/text/price";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

/** What stands beside the price of a thing that members get for less. */

interface Explained {
  /** Shows what each membership pays. */
  onPress: () => void;
}

export const PricesHint = ({ onPress }: Explained) => (
  <Touchable label="会员价格说明" style={styles.hint} onPress={onPress}>
    <Image picture="module_practise_ic_exam_tip" style={styles.sign} />
  </Touchable>
);

/** Marks a price, for the member who pays it. */
export const MemberMark = ({ isFree }: { isFree: boolean }) =>
  isFree ? (
    <Image picture="module_practise_vip_free" style={styles.free} alt="会员免费" />
  ) : (
    <Image picture="module_practise_ic_vip_discount" style={styles.discount} alt="会员价" />
  );

/** Tells everybody else what members pay at least. */
export const MembersPay = ({ price, onPress }: Explained & { price: number }) => (
  <Touchable style={styles.pill} onPress={onPress}>
    <Text style={styles.text}>{`会员价:${yuan(price)}起`}</Text>
    <Image picture="module_practise_exam_arrow_ic" style={styles.arrow} />
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  // Larger than the sign, so that a finger meets it.
  hint: { padding: 10, margin: -7 },
  sign: { width: 14, height: 14 },
  free: { width: 72, height: 20 },
  discount: { width: 52.5, height: 18 },
  pill: {
    ...globalStyles.rowItemCenter,
    height: 24,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: "#F5E6C5",
  },
  text: { fontSize: 12, color: "#7A5B00" },
  arrow: { width: 5, height: 9, marginLeft: 6 },
});
