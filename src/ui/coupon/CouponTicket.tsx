import type { ReactNode } from "react";
import { Dimensions, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { PictureKey } from "../../core/pictures/images";
import { isPad, isWeb } from "../../core/platform/platform";
import { globalColors, readable } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CouponBean } from "../../school/coupon/CouponBean";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { renderCommonScope } from "./couponTexts";
import { CouponAmount, worthText } from "./couponWorth";

/** On a wide window a ticket and its margins grow no wider than this. */
export const WIDEST_TICKET = 480;

/** As wide as a phone, in the proportions of the ticket's picture. */
function ticketSize(): ViewStyle {
  const window = Dimensions.get("window").width;
  const width = (isPad() ? Math.min(window, WIDEST_TICKET) : window) - 36;
  const height = (width * 240) / 708;
  // In a browser it grows with the texts of a learner who has them drawn larger.
  return { width: isPad() ? width : "100%", ...(isWeb() ? { minHeight: height } : { height }) };
}

interface Props {
  coupon: CouponBean;
  isGreyed: boolean;
  validity: string;
  /** The key of the picture across the corner. */
  stamp?: PictureKey | false;
  button?: { text: string; onPress: () => unknown };
  /** Stands above the strip in place of amount and scope. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A coupon as a ticket: what it takes off above, how long and what for below. */
export function CouponTicket({
  coupon,
  isGreyed,
  validity,
  stamp,
  button,
  children = <Worth coupon={coupon} isGreyed={isGreyed} />,
  style,
}: Props) {
  const size = ticketSize();
  const back = isGreyed
    ? "module_coupon_coupon_back_unused_icon"
    : "module_coupon_coupon_back_icon";
  return (
    <View style={style}>
      <View style={[styles.ticket, size]}>
        <Image picture={back} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        <View style={styles.top}>{children}</View>
        <View style={styles.strip}>
          <Text style={styles.validity}>{validity}</Text>
          {button ? (
            <Touchable style={styles.button} onPress={button.onPress}>
              <Text style={styles.buttonText}>{button.text}</Text>
            </Touchable>
          ) : null}
        </View>
        {stamp ? (
          <View style={styles.stamp} pointerEvents="none">
            <Image picture={stamp} style={styles.picture} resizeMode="contain" />
          </View>
        ) : null}
      </View>
    </View>
  );
}

/** How much it takes off, from which amount on and on what. */
function Worth({ coupon, isGreyed }: Pick<Props, "coupon" | "isGreyed">) {
  const scope = renderCommonScope(coupon);
  return (
    <View>
      <View style={styles.worth}>
        <TicketAmount coupon={coupon} isGreyed={isGreyed} />
        <Text style={styles.threshold}>{worthText("ticket", coupon)}</Text>
      </View>
      {scope ? <Text style={styles.scope}>{scope}</Text> : null}
    </View>
  );
}

/** Whole yuan. */
export const TicketAmount = ({ coupon, isGreyed }: Pick<Props, "coupon" | "isGreyed">) => (
  <CouponAmount
    coupon={coupon}
    fontSize={30}
    color={isGreyed ? globalColors.contentColor : readable("#FE8F43", globalColors.mainTextColor)}
    unitStyle={styles.unit}
    isShowPointNumber={false}
    isEntityPrice
  />
);

const styles = ScaledStyleSheet.create({
  ticket: {
    alignSelf: "center",
    maxWidth: "100%",
    web: { display: "grid", gridTemplateRows: "72.5fr 27.5fr" },
  },
  top: { height: "72.5%", paddingLeft: 18, justifyContent: "center", web: { height: "auto" } },
  worth: { flexDirection: "row", alignItems: "baseline" },
  unit: { fontSize: 16 },
  threshold: { marginLeft: 6, fontSize: 14, color: globalColors.contentColor },
  scope: { marginTop: 3, fontSize: 13, color: globalColors.contentColor },
  strip: {
    height: "27.5%",
    paddingLeft: 18,
    paddingRight: 16,
    flexDirection: "row",
    alignItems: "center",
    web: { height: "auto" },
  },
  validity: { flex: 1, paddingVertical: 4, fontSize: 12, lineHeight: 14, color: "#fff" },
  button: { minWidth: 75, height: "100%", justifyContent: "center", alignItems: "flex-end" },
  buttonText: { fontSize: 14, color: "#fff" },
  stamp: { position: "absolute", right: 0, bottom: 0, height: "83%", aspectRatio: 1 },
  picture: { width: "100%", height: "100%" },
});
