import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { Image, View } from "react-native";
import { image } from "../../../core/pictures/images";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Button } from "../../../ui/kit/Button";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { PayMiddleStore } from "./PayMiddleStore";

/** Waits for the server to confirm a payment. */
export default function PayMiddleScreen(props: ScreenProps<"payMiddle">) {
  const [store, setStore] = useState<PayMiddleStore>();
  // An answer that comes while the page is being left must not lead on from the one below.
  useFocusEffect(
    useCallback(() => {
      const opened = new PayMiddleStore(globalRouter.getParams(props));
      setStore(opened);
      return opened.dispose;
    }, []),
  );

  return wrapWithSafe(
    <View style={styles.page}>
      <Image
        source={image("module_group_loading")}
        resizeMode="contain"
        style={styles.picture}
        alt="正在确认支付结果"
      />
      <View style={styles.buttons}>
        <Button style={styles.button} onPress={store?.payAnotherWay}>
          其他方式支付
        </Button>
        <Button type="ghost" style={styles.button} onPress={store?.getOrder}>
          已完成支付
        </Button>
      </View>
    </View>,
  );
}

const styles = ScaledStyleSheet.create({
  // As the picture's own ground, which doesn't fill a wide window.
  page: { flex: 1, backgroundColor: "#fff" },
  picture: { position: "absolute", width: "100%", height: "100%" },
  buttons: { ...globalStyles.rowCenter, position: "absolute", top: "60%", width: "100%", gap: 20 },
  button: { width: 140 },
});
