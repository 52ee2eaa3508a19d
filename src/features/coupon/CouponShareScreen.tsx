/*
 * Shows a shared coupon and lets the learner claim or use it. `LoadedView` loads the coupon by the
 * id in the route and hands it to the card and to `Buttons`. A claim doesn't change the coupon in
 * place: the page is loaded anew afterwards, and the fresh `is_draw` and `is_continue_get` decide
 * which buttons appear.
 */
import { useRef } from "react";
import { View } from "react-native";
import { showToast } from "../../core/dialogs/dialogs";
import { Refusal } from "../../core/http/Refusal";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { CouponApi } from "../../school/coupon/CouponApi";
import type { CouponBean } from "../../school/coupon/CouponBean";
import { WIDEST_TICKET } from "../../ui/coupon/CouponTicket";
import HomeCouponItem from "../../ui/coupon/HomeCouponItem";
import { onUse } from "../../ui/coupon/onUse";
import { Button } from "../../ui/kit/Button";
import { useErrand } from "../../ui/kit/useErrand";
import { BackView } from "../../ui/page/BackView";
import { TitledPage } from "../../ui/page/TitledPage";
import { ErrorStateView } from "../../ui/states/ErrorStateView";
import { type LoadedHandle, LoadedView } from "../../ui/states/LoadedView";

/** A coupon that somebody has shared by a link. */
export default function CouponShareScreen(props: ScreenProps<"couponShare">) {
  const { id = "" } = globalRouter.getParams(props);
  const page = useRef<LoadedHandle>(null);
  // The toast follows the awaited request, so a refused claim never reads as a success.
  const claim = useErrand(async (_, coupon: CouponBean) => {
    await CouponApi.receiveCoupon(coupon);
    showToast("领取成功");
  });
  // The order matters: renewing before the claim has ended could bring back the coupon as
  // unclaimed. `page.current` is null once the page is gone, and then nothing is renewed.
  const press = async (coupon: CouponBean) => {
    await claim(coupon);
    // Also after a refusal, or without an answer, it may be the learner's by now.
    await page.current?.renew();
  };
  // A `Refusal` means that the school has answered and rejected the id, so the text blames the
  // link; any other failure is shown as a network error. Both offer a retry.
  return (
    <TitledPage isBottomSafe isWhite>
      <LoadedView
        ref={page}
        load={() => CouponApi.shareCourse(id)}
        failedView={(failure, retry) => (
          <ErrorStateView
            isNetError={!(failure instanceof Refusal)}
            errorText="参数有误，请您检查配置的分享链接！"
            onPress={retry}
          />
        )}
      >
        {(coupon) => (
          <View style={styles.column}>
            <HomeCouponItem data={coupon} fromShare />
            <Buttons coupon={coupon} onClaim={() => press(coupon)} />
          </View>
        )}
      </LoadedView>
      <BackView />
    </TitledPage>
  );
}

interface ButtonsProps {
  coupon: CouponBean;
  /**
   * Called for the first claim and for a repeated one alike.
   */
  onClaim: () => unknown;
}

/**
 * Not claimed yet: one button, "立即领取". Claimed, and `is_continue_get` is 1: "再次领取" beside "立即使用".
 * Claimed, and no further claim allowed: "立即使用" alone.
 */
function Buttons({ coupon, onClaim }: ButtonsProps) {
  // Anything but the number 1 counts as not claimed, and the main button then claims instead of
  // using.
  const isDrawn = coupon.is_draw === 1;
  return (
    <View style={styles.buttons}>
      {isDrawn && coupon.is_continue_get === 1 ? (
        <Button type="ghost" style={styles.button} onPress={onClaim}>
          再次领取
        </Button>
      ) : null}
      <Button
        type="primary"
        style={styles.button}
        onPress={isDrawn ? () => onUse({}, coupon) : onClaim}
      >
        {isDrawn ? "立即使用" : "立即领取"}
      </Button>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  column: { ...formColumn, maxWidth: WIDEST_TICKET, padding: 18 },
  buttons: { flexDirection: "row", gap: 15, marginTop: 30 },
  button: { flex: 1 },
});
