/*
 * Draws one coupon of the mall as a ticket: its worth, name, scope and validity on the upper part,
 * its price in points and a button on the strip below. The mall's item has its own field layout,
 * so scopeOf, worthOf and validityOf first turn it into what the shared coupon texts accept.
 * Nothing is exchanged here; the button leads to the coupon's own page.
 */
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { renderCommonScope, validityText } from "../../../ui/coupon/couponTexts";
import { CouponAmount, worthText } from "../../../ui/coupon/couponWorth";
import { Backdrop } from "../../../ui/kit/Backdrop";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { type MallItemBean, Standing, scopeOf, validityOf, worthOf } from "../IntegralApi";

/**
 * A standing that isn't listed here falls back to 已抢完 in the row below. A new standing therefore
 * needs an entry, or its coupons will read as sold out.
 */
const STANDINGS: Record<number, string> = {
  [Standing.MAY_EXCHANGE]: "去兑换",
  [Standing.EXCHANGED]: "已兑换",
  [Standing.TOO_FEW_POINTS]: "积分不足",
};

/** A coupon that points buy. */
export const IntegralCouponItem = ({ items: item }: { items: MallItemBean }) => {
  // is_check picks the button's words and pales them unless the coupon may be exchanged, but the
  // button keeps working in every standing. Its label joins the standing and the coupon's name,
  // since many rows share the same words and a screen reader couldn't tell them apart.
  const { id, is_check, coupon_name } = item;
  const scope = renderCommonScope(scopeOf(item));
  const worth = worthOf(item);
  const standing = STANDINGS[is_check] ?? "已抢完";
  return (
    <View style={styles.row}>
      <Backdrop picture="module_integral_bg_coupon_back_ground" style={styles.card}>
        <View style={styles.top}>
          <View style={styles.worth}>
            <CouponAmount
              coupon={worth}
              fontSize={28}
              color={globalColors.mainTextColor}
              isShowPointNumber={false}
              isEntityPrice
            />
            <Text style={styles.threshold}>{worthText("mallTicket", worth)}</Text>
          </View>
          <View style={styles.divider} />
          <View style={styles.about}>
            <Text style={styles.name} numberOfLines={1}>
              {coupon_name}
            </Text>
            {scope ? <Text style={styles.line}>{scope}</Text> : null}
            <Text style={styles.line}>{validityText(validityOf(item), "有效至：")}</Text>
          </View>
        </View>
        <View style={styles.strip}>
          <Text style={styles.price}>{item.exchange_price}积分</Text>
          <Touchable
            style={styles.pill}
            label={`${standing} ${coupon_name}`}
            onPress={() => routeTo("IntegralCoupon", { id })}
          >
            <Text style={[styles.pillText, is_check !== Standing.MAY_EXCHANGE && styles.pale]}>
              {standing}
            </Text>
          </Touchable>
        </View>
      </Backdrop>
    </View>
  );
};

/**
 * The heights of top and strip are shares of the picture and must add up to 100%, as the strip is
 * part of the picture. At a width of 345 the card is about 116 high: 80 for the top and 36 for the
 * strip, which leaves room for the pill of 24.
 */
const styles = ScaledStyleSheet.create({
  row: { paddingTop: 12, paddingHorizontal: 15 },
  card: { width: "100%", aspectRatio: 1360 / 456 },
  top: { ...globalStyles.rowItemCenter, height: "69%" },
  worth: { width: "32%", alignItems: "center" },
  threshold: { marginTop: 2, fontSize: 12, color: globalColors.mainTextColor },
  divider: { width: 1, height: "56%", backgroundColor: globalColors.mainColorLight3 },
  about: { flex: 1, gap: 2, paddingHorizontal: 12 },
  name: { fontSize: 15, lineHeight: 21, fontWeight: "bold", color: globalColors.titleColor },
  line: { fontSize: 11, lineHeight: 16, color: globalColors.quietColor },
  strip: { ...globalStyles.rowItemBetweenCenter, height: "31%", paddingHorizontal: 15 },
  price: { fontSize: 14, fontWeight: "bold", color: "#fff" },
  pill: {
    ...globalStyles.center,
    height: 24,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: "#fff",
  },
  pillText: { fontSize: 12, color: "#fff" },
  pale: { opacity: 0.5 },
});
