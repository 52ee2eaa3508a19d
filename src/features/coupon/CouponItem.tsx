/*
 * Draws one coupon as a row: its worth, threshold, scope and term on the left, and a button on the
 * right. `useCouponRow` supplies the state and what the button does, and this component only turns
 * them into looks. A greyed coupon uses a second set of styles derived from the first, so both
 * sets must keep the same names.
 */
import { observer } from "mobx-react-lite";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { renderCommonScope } from "../../ui/coupon/couponTexts";
import { CouponAmount, worthText } from "../../ui/coupon/couponWorth";
import { type CouponRowProps, useCouponRow } from "../../ui/coupon/useCouponRow";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { changeStyle } from "./changeStyle";

interface Props extends CouponRowProps {
  /**
   * Applied after the row's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** A coupon drawn with colours alone. */
export default observer(function CouponItem({ style, ...props }: Props) {
  // `props` is what remains without `style`, which is just what the hook's `CouponRowProps`
  // describe.
  const { coupon, isGreyed, isUsed, isExpired, validity, button } = useCouponRow(props);
  const styles = isGreyed ? greyed : bright;
  // Used comes before expired: a coupon that is both gets the stamp for used. With neither,
  // `stamp` is false and no picture is drawn.
  const stamp = (isUsed && "module_coupon_tag_used") || (isExpired && "module_coupon_tag_pastdue");
  return (
    <View style={[styles.row, style]}>
      <View style={styles.about}>
        <View style={styles.worth}>
          <CouponAmount coupon={coupon} fontSize={30} color={styles.text.color} isEntityPrice />
          <Text style={styles.threshold}>{worthText("ticket", coupon)}</Text>
        </View>
        <Text style={styles.text}>{renderCommonScope(coupon)}</Text>
        {coupon.valid_type ? <Text style={styles.text}>{validity}</Text> : null}
      </View>
      <View style={styles.divider} />
      <Touchable style={styles.button} onPress={button.onPress}>
        <Text style={styles.buttonText}>{button.text}</Text>
      </Touchable>
      {stamp ? (
        <View style={styles.stamp} pointerEvents="none">
          <Image picture={stamp} style={styles.picture} />
        </View>
      ) : null}
    </View>
  );
});

/**
 * Texts, button and divider share this one colour.
 */
const accent = globalColors.priceColor as string;

/**
 * The divider's place depends on the button: 10 of padding and 95 of button end 105 from the right
 * edge, and the divider spans 103 to 108, with its dashed left border on the outer side. Whoever
 * changes the padding or the button's width must move `right` along with them.
 */
const bright = ScaledStyleSheet.create({
  row: {
    flexDirection: "row",
    justifyContent: "space-between",
    padding: 10,
    borderRadius: 5,
    backgroundColor: "#ffc9bc",
  },
  about: { flex: 1, gap: 2 },
  worth: { flexDirection: "row", alignItems: "baseline" },
  threshold: { marginLeft: 10, fontSize: 17, color: accent },
  text: { fontSize: 12, color: accent },
  // Wider than its border: an iPhone would otherwise draw the dashes of both sides over each other.
  divider: {
    position: "absolute",
    top: 0,
    bottom: 0,
    right: 103,
    width: 5,
    borderLeftWidth: 1,
    borderStyle: "dashed",
    borderColor: accent,
  },
  button: { width: 95, justifyContent: "center", alignItems: "center" },
  buttonText: { fontSize: 15, color: accent },
  stamp: { position: "absolute", right: 0, bottom: 0 },
  picture: { width: 45, height: 45 },
});

/**
 * The inner call greys the texts, the outer one the divider's border. `changeStyle` matches the
 * exact property name, so "color" leaves `backgroundColor` alone, and the row gets its own grey
 * here. `row` has to follow the spread, or the bright background would come back. Sizes are taken
 * from `bright` as they are and must not go through `ScaledStyleSheet.create` again.
 */
const greyed = {
  ...changeStyle(changeStyle(bright, "color", "#8c8c8c"), "borderColor", "#8c8c8c"),
  row: { ...bright.row, backgroundColor: "#D9D9D9" },
};
