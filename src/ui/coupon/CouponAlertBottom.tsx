/*
 * Draws one wide button whose label follows from `couponType`, and passes its press on to
 * `onClickAction`. It keeps no state, so the sheet around it decides what the label and the press
 * mean.
 */
import { View } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { CouponActionEnum } from "../../school/coupon/CouponBean";
import { GradientView } from "../kit/GradientView";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

/**
 * An action without an entry, such as `CLAIM`, reads "立即领取".
 */
const TEXTS: Record<number, string> = {
  [CouponActionEnum.KNOWN]: "已知晓",
  [CouponActionEnum.CLICK_GET]: "一键领取",
  [CouponActionEnum.USED]: "立即使用",
  [CouponActionEnum.RECEIVED]: "已领取",
};

interface Props {
  couponType: number;
  /**
   * Its result goes back to `Touchable`, so a handler that returns a promise lets the button know
   * when the work ends.
   */
  onClickAction: () => unknown;
}

/** The button below the coupons of a sheet. */
export default function CouponAlertBottom({ couponType, onClickAction }: Props) {
  return (
    <View style={styles.row}>
      <Touchable onPress={onClickAction}>
        <GradientView
          colors={["#FF7940", "#FFA84F"]}
          locations={[0, 1]}
          angle={27}
          style={[globalStyles.center, styles.button]}
        >
          <Text style={styles.text}>{TEXTS[couponType] ?? "立即领取"}</Text>
        </GradientView>
      </Touchable>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  row: { height: 55, alignItems: "center", justifyContent: "center", backgroundColor: "#fff" },
  button: { width: 130, height: 36, borderRadius: 18 },
  text: { fontSize: 14, color: "#fff" },
});
