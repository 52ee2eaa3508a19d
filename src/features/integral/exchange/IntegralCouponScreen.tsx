/*
 * Shows a coupon from the points mall and lets the learner exchange it. The screen only takes the
 * id from the route; `MallItemPage` receives `Head` and `ExchangeBar` as components, each of which
 * works on the item it is given. The coupon's `is_check` decides both the button's text and
 * whether it can be pressed.
 */
import { View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { renderCommonScope } from "../../../ui/coupon/couponTexts";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { FooterButton } from "../../../ui/page/FooterButton";
import { Standing, scopeOf } from "../IntegralApi";
import { Points } from "../Points";
import { type ItemProps, MallItemPage } from "./MallItemPage";
import { useExchange } from "./useExchange";

/** A coupon that points buy. */
export default function IntegralCouponScreen(props: ScreenProps<"IntegralCoupon">) {
  // A route without an id falls back to 0.
  const { id = 0 } = globalRouter.getParams(props);
  // Both components live at module level, so they stay the same between renders; written inline,
  // they would be mounted anew each time.
  return <MallItemPage id={id} head={Head} introTitle={() => "详情"} bar={ExchangeBar} />;
}

/**
 * The scope line is left out when its text is empty. The places left cannot go below 0: a stock of
 * 10 with 12 sold shows 0.
 */
function Head({ item: coupon }: ItemProps) {
  const scope = renderCommonScope(scopeOf(coupon));
  return (
    <View style={styles.head}>
      <View style={styles.title}>
        <Image picture="module_integral_icon_coupon_title" style={styles.icon} />
        <Text style={styles.name} numberOfLines={2} role="heading">
          {coupon.name}
        </Text>
      </View>
      {scope ? <Text style={styles.line}>{scope}</Text> : null}
      <View style={styles.foot}>
        <Points count={coupon.exchange_price} isLarge />
        <Text style={[styles.line, globalStyles.flex]}>剩余 {coupon.left()} 名额</Text>
        <Text style={styles.line}>{coupon.sales_num}人已报名</Text>
      </View>
    </View>
  );
}

/**
 * Standings without an entry, such as `TOO_FEW_POINTS` or sold out, get the fallback text in
 * `ExchangeBar`.
 */
const BUTTONS: Record<number, string> = {
  [Standing.MAY_EXCHANGE]: "立即兑换",
  [Standing.EXCHANGED]: "已兑换",
};

/**
 * A component of its own because `useExchange` is a hook that needs the coupon.
 */
function ExchangeBar({ item: coupon }: ItemProps) {
  const exchange = useExchange(coupon);
  // Only this one standing opens the button; an unknown number, or the bean's initial -1, keeps it
  // closed.
  const isOpen = coupon.is_check === Standing.MAY_EXCHANGE;
  // `disabled` and the faded style follow the same flag, so the button looks the way it behaves.
  return (
    <FooterButton
      title={BUTTONS[coupon.is_check] ?? "无法满足条件"}
      onSubmit={exchange}
      btnProps={{ disabled: !isOpen }}
      buttonStyle={!isOpen && globalStyles.faded}
    />
  );
}

/**
 * Aligning `foot` on the baseline sets the large price and the small counts on one line of
 * writing.
 */
const styles = ScaledStyleSheet.create({
  head: { gap: 10, padding: 15, backgroundColor: "#fff" },
  title: { flexDirection: "row" },
  icon: { width: 19, height: 18, marginTop: 4, marginRight: 8 },
  name: { ...globalStyles.pageName, flex: 1 },
  line: { fontSize: 13, lineHeight: 20, color: globalColors.quietColor },
  foot: { flexDirection: "row", alignItems: "baseline", gap: 10 },
});
