import { useFocusEffect } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { PayMiddleStore } from "./PayMiddleStore";

/** Waits for the server to confirm a payment. */
export default observer(function PayMiddleScreen(props: ScreenProps<"payMiddle">) {
  const [store, setStore] = useState<PayMiddleStore>();
  // Ends when the page is left: a later answer mustn't open a page above the one to which the learner has gone back.
  useFocusEffect(
    useCallback(() => {
      const opened = new PayMiddleStore(globalRouter.getParams(props));
      setStore(opened);
      return opened.dispose;
    }, []),
  );

  return wrapWithSafe(
    <View style={styles.page}>
      {store?.isOver ? null : (
        <Image
          picture="module_group_loading"
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
          alt="正在确认支付结果"
        />
      )}
      <View style={styles.foot}>
        <Text style={[styles.notice, store?.isOver && styles.end]} aria-live="polite">
          {store?.notice}
        </Text>
        <View style={styles.buttons}>
          <Button style={styles.button} onPress={store?.payAnotherWay}>
            其他方式支付
          </Button>
          <Button type="ghost" style={styles.button} onPress={store?.getOrder}>
            已完成支付
          </Button>
        </View>
      </View>
    </View>,
  );
});

const styles = ScaledStyleSheet.create({
  // White like the picture, which doesn't fill a wide window.
  page: { flex: 1, backgroundColor: "#fff" },
  // The buttons stand at 60 % of the height, the notice above them.
  foot: { position: "absolute", top: "60%", width: "100%", marginTop: -48, gap: 24 },
  notice: {
    minHeight: 24,
    paddingHorizontal: 24,
    textAlign: "center",
    fontSize: 14,
    lineHeight: 24,
    color: globalColors.contentColor,
  },
  end: { fontSize: 17, fontWeight: "bold", color: globalColors.titleColor },
  buttons: { ...globalStyles.rowCenter, gap: 20 },
  button: { width: 140 },
});
