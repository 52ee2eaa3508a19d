/*
 * Confirms that a refund was asked for and leads back to the list of orders, which is told to
 * refresh.
 */
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { ORDER_LIST_REFRESH } from "../../../school/order/orderBeans";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { SuccessPage } from "../../../ui/page/SuccessPage";

export default function OrderRefundSuccessScreen(props: ScreenProps<"orderRefundSuccess">) {
  // The parameter may be text or absent: "2" becomes 2, while a missing one gives NaN and so 0.
  const order_type = Number(globalRouter.getParams(props).order_type) || 0;
  // It goes to the list by name and not one step back, since one step would return to the form
  // just sent. The refresh is sent after the move.
  const goBack = () => {
    globalRouter.popToRoute("orderList", { order_type });
    sendEvent(ORDER_LIST_REFRESH);
  };
  return (
    <SuccessPage picture="module_order_ic_refund_success">
      <Text style={styles.text}>退款提交成功，请等待管理员审核！</Text>
      <Button type="ghost" style={styles.button} onPress={goBack}>
        返回
      </Button>
    </SuccessPage>
  );
}

const styles = ScaledStyleSheet.create({
  text: { textAlign: "center", fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  button: { minWidth: 160, marginTop: 32 },
});
