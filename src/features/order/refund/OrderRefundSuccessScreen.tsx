import { Image, View } from "react-native";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { image } from "../../../core/pictures/images";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { ORDER_LIST_REFRESH } from "../../../school/order/orderBeans";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { HeaderView } from "../../../ui/page/HeaderView";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";

export default function OrderRefundSuccessScreen(props: ScreenProps<"orderRefundSuccess">) {
  const order_type = Number(globalRouter.getParams(props).order_type) || 0;
  const goBack = () => {
    globalRouter.popToRoute("orderList", { order_type });
    sendEvent(ORDER_LIST_REFRESH);
  };
  return wrapWithBottomSafe(
    <>
      <HeaderView title={itn("applyRefundSuccess")} />
      <View style={styles.page}>
        <Image source={image("module_order_ic_refund_success")} style={styles.picture} alt="" />
        <Text style={styles.text}>退款提交成功，请等待管理员审核！</Text>
        <Button type="ghost" style={styles.button} onPress={goBack}>
          返回
        </Button>
      </View>
    </>,
  );
}

const styles = ScaledStyleSheet.create({
  page: { ...globalStyles.center, flex: 1, paddingBottom: 80, backgroundColor: "#fff" },
  picture: { width: 200, height: 150 },
  text: { marginTop: 20, fontSize: 15, color: globalColors.titleColor },
  button: { width: 160, marginTop: 32 },
});
