/*
 * Shows coupons as tickets on a bottom sheet that works in two ways, chosen by `comType`. For a
 * purchase, a press hands the coupon's id to the caller and closes the sheet. On other pages it
 * claims the coupon from the school, reports the place of one that can't be claimed again, and
 * leaves the sheet open. PayCoupon decides the label and the action, while Ticket and the text
 * helpers only turn a coupon into what is shown.
 */
import { View } from "react-native";
import type { Id } from "../../../core/beans";
import { closeModal, showToast } from "../../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoExEnum } from "../../../school/common/constants";
import { CouponApi } from "../../../school/coupon/CouponApi";
import { type CouponBean, CouponTypeEnum, ValidTypeEnum } from "../../../school/coupon/CouponBean";
import { daysOf } from "../../../ui/coupon/couponTexts";
import { CouponAmount, worthText } from "../../../ui/coupon/couponWorth";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useErrand } from "../../../ui/kit/useErrand";
import { BottomListModalView } from "../../../ui/page/BottomListModalView";

/**
 * The sheet keeps no copy of the list. After a claim, the caller has to update `coupons` through
 * `setCoupon` for the ticket to change.
 */
interface Props {
  coupons: CouponBean[];
  /** "purchase" chooses a coupon for an order; on the other pages coupons are claimed. */
  comType?: "purchase" | "course_detail" | "book_detail";
  /** Spends the coupon of this `coupon_id`. */
  userCoupon: (couponId: Id) => void;
  /** Called with the place of a coupon that has been claimed, and can't be claimed again. */
  setCoupon?: (index: number) => void;
}

/**
 * Only "purchase" is told apart here; the other values, and leaving `comType` out, all lead to
 * claiming.
 */
export function PayCoupon({ coupons, comType = "course_detail", userCoupon, setCoupon }: Props) {
  const isPurchase = comType === "purchase";

  // The sheet closes at once and doesn't wait for the new price, which is the caller's business.
  function spend({ coupon_id }: CouponBean) {
    userCoupon(coupon_id);
    closeModal();
  }

  // If the request fails, the lines after it don't run: the list stays as it is and no success is
  // shown.
  const claim = useErrand(async (_, coupon: CouponBean, index: number) => {
    const { is_continue_get } = await CouponApi.receiveCoupon(coupon);
    // With another answer the coupon can be claimed again, so its ticket must stay as it is.
    if (is_continue_get === YesOrNoExEnum.NO) setCoupon?.(index);
    showToast("成功");
  });

  return (
    <BottomListModalView
      title="优惠券"
      data={coupons}
      renderItem={({ item, index }) => (
        <Ticket
          coupon={item}
          action={isPurchase ? "立即使用" : item.is_can_get ? "立即领取" : "无法领取"}
          onPress={() => (isPurchase ? spend(item) : claim(item, index))}
        />
      )}
      topStyle={styles.top}
      listStyle={styles.list}
    />
  );
}

/** The words for all of a kind, for a part of it and for chosen things. Some kinds have none on this sheet. */
const SCOPES: Record<CouponTypeEnum, readonly string[]> = {
  [CouponTypeEnum.COURSE]: ["全部课程", "指定分类", "指定课程"],
  [CouponTypeEnum.GOODS]: ["全部商品", "指定商品", "指定商品"],
  [CouponTypeEnum.LIBRARY]: [],
  [CouponTypeEnum.OTO]: ["全部约课", "指定讲师", ""],
  [CouponTypeEnum.CLASSES]: [],
  [CouponTypeEnum.EBOOk]: [],
};

/**
 * Scope 1 takes the first word, 2 the second and another value the third. A course coupon with
 * `scope_type` 2 reads "指定分类可用".
 */
function scopeOf({ dis_type, scope_type }: CouponBean): string {
  // The cast doesn't check the number, so a kind missing from SCOPES falls back to an empty list
  // instead of throwing.
  const [all, second, others] = SCOPES[dis_type as CouponTypeEnum] ?? [];
  // Kinds without words end here; otherwise the text would read "undefined可用".
  if (all === undefined) return "";
  return `${scope_type === 1 ? all : scope_type === 2 ? second : others}可用`;
}

/**
 * With a `valid_day` of 7 this gives "自领取之日起7天内有效". Any other kind of validity is shown by its
 * dates.
 */
const validityOf = (coupon: CouponBean): string =>
  coupon.valid_type === ValidTypeEnum.BY_DAY
    ? `自领取之日起${coupon.valid_day}天内有效`
    : `有效至：${daysOf(coupon, "")}`;

/**
 * Ticket knows nothing of buying or claiming: `action` and `onPress` must be chosen together by
 * the caller so that the label fits the press.
 */
interface TicketProps {
  coupon: CouponBean;
  action: string;
  onPress: () => unknown;
}

/**
 * An empty scope gives null rather than an empty line, so the validity moves up without a gap.
 */
const Ticket = ({ coupon, action, onPress }: TicketProps) => (
  <View style={styles.ticket}>
    <View style={styles.worth}>
      <View style={styles.amount}>
        <CouponAmount coupon={coupon} fontSize={30} color={globalColors.mainTextColor} />
        <Text style={styles.threshold}>{worthText("payTicket", coupon)}</Text>
      </View>
      {scopeOf(coupon) ? <Text style={styles.line}>{scopeOf(coupon)}</Text> : null}
      <Text style={styles.line}>{validityOf(coupon)}</Text>
    </View>
    <Touchable style={styles.action} onPress={onPress}>
      <Text style={styles.actionText}>{action}</Text>
    </Touchable>
  </View>
);

/**
 * The action keeps its width of 92 and the worth takes the rest. Aligning by baseline puts the
 * small threshold text level with the foot of the large amount.
 */
const styles = ScaledStyleSheet.create({
  top: { marginBottom: 15 },
  list: { maxHeight: 310, paddingHorizontal: 15 },
  ticket: {
    flexDirection: "row",
    borderRadius: 8,
    backgroundColor: globalColors.mainColorLight1,
  },
  worth: { flex: 1, padding: 12 },
  amount: { flexDirection: "row", alignItems: "baseline", marginBottom: 4 },
  threshold: { marginLeft: 8, fontSize: 13, color: globalColors.contentColor },
  line: { marginTop: 2, fontSize: 12, color: globalColors.contentColor },
  action: {
    ...globalStyles.center,
    width: 92,
    borderLeftWidth: 1,
    borderStyle: "dashed",
    borderColor: globalColors.mainColorPale,
  },
  actionText: { fontSize: 14, fontWeight: "bold", color: globalColors.mainTextColor },
});
