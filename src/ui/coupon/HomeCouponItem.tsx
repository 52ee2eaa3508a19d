/*
 * Shows one coupon as a ticket with an optional button that claims it first and afterwards opens
 * what it can be spent on. `useClaim` supplies the coupon to draw and the `claim` function;
 * `onUse` decides at each press whether to call it. `ask` is the request behind a claim, and
 * `onClick` tells the parent when it has succeeded.
 */
import { observer } from "mobx-react-lite";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { PictureKey } from "../../core/pictures/images";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { CouponApi } from "../../school/coupon/CouponApi";
import { type CouponBean, CouponStatusEnum } from "../../school/coupon/CouponBean";
import { globalStore } from "../../school/globalStore";
import { Text } from "../kit/Text";
import { CouponTicket, TicketAmount } from "./CouponTicket";
import { renderCommonScope, validityText } from "./couponTexts";
import { worthText } from "./couponWorth";
import { type CouponCardProps, isSpent, onUse } from "./onUse";
import { useClaim } from "./useClaim";

/**
 * A status without an entry gives undefined, which `CouponTicket` draws as no stamp.
 */
const STAMPS: Record<number, PictureKey | undefined> = {
  [CouponStatusEnum.USED]: "module_coupon_used_icon",
  [CouponStatusEnum.EXPIRE]: "module_coupon_coupon_expired_icon",
};

interface Props extends CouponCardProps {
  data: CouponBean;
  /** Shows the button. */
  clickUseEnable?: boolean;
  /** The page of a shared coupon, which also tells the coupon's name. */
  fromShare?: boolean;
  /** The coupon has been claimed. */
  onClick?: () => void;
  couponStyle?: StyleProp<ViewStyle>;
  homeStyle?: StyleProp<ViewStyle>;
}

/** The coupon card of the home page, of the coupon sheets and of shared coupons. */
export default observer(function HomeCouponItem(props: Props) {
  const { data, clickUseEnable, fromShare, onClick, couponStyle, homeStyle } = props;
  // `isBatch` comes from `onUse`: true for a claim before use, false for a card with `isGet`. The
  // returned fields describe the coupon once claimed; a request that throws never gets that far,
  // so the card keeps its old label.
  const ask = async (coupon: CouponBean, isBatch: boolean) => {
    if (isBatch) await CouponApi.batchUserGetCoupon([coupon]);
    else await CouponApi.receiveCoupon(coupon);
    return { is_can_get: 0, is_draw: 1 };
  };
  const { coupon, claim } = useClaim(data, ask, onClick);
  // Without a sign-in the ticket keeps its colours, whatever the status says.
  const isGreyed = globalStore.accountStore.isLogin && isSpent(coupon);

  return (
    <CouponTicket
      coupon={coupon}
      isGreyed={isGreyed}
      validity={validityText(coupon, "有效期：")}
      stamp={STAMPS[coupon.status]}
      button={
        clickUseEnable
          ? {
              text: coupon.is_draw === 0 ? "立即领取" : "立即使用",
              // The third argument asks for claiming first: at `is_draw` 0 the press claims, at 1
              // the same press opens the list or the coupon's goods.
              onPress: () => onUse(props, coupon, true, claim),
            }
          : undefined
      }
      style={[couponStyle, homeStyle]}
    >
      {fromShare ? <SharedWorth coupon={coupon} isGreyed={isGreyed} /> : undefined}
    </CouponTicket>
  );
});

/**
 * Replaces the ticket's usual amount and scope. Other cards pass undefined, not null, because only
 * undefined makes `CouponTicket` fall back to its default children.
 */
const SharedWorth = ({ coupon, isGreyed }: { coupon: CouponBean; isGreyed: boolean }) => (
  <View style={styles.row}>
    <View>
      <TicketAmount coupon={coupon} isGreyed={isGreyed} />
      <Text style={styles.threshold}>{worthText("ticket", coupon)}</Text>
    </View>
    <View style={styles.divider} />
    <View style={styles.about}>
      <Text style={styles.name} numberOfLines={2}>
        {coupon.name}
      </Text>
      <Text style={styles.scope}>{renderCommonScope(coupon)}</Text>
    </View>
  </View>
);

const styles = ScaledStyleSheet.create({
  row: { height: "100%", flexDirection: "row", alignItems: "center" },
  threshold: { marginTop: 2, fontSize: 14, color: globalColors.contentColor },
  divider: { width: 1, height: "65.5%", marginHorizontal: 13, backgroundColor: "#EFCFBD" },
  about: { flex: 1, marginRight: 18 },
  name: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  scope: { marginTop: 5, fontSize: 11, color: globalColors.contentColor },
});
