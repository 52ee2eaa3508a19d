import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { addEventListener, addNativeEventListener } from "../../core/events/EventListenerHelper";
import { NATIVE_PATH } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import { isIOS } from "../../core/platform/platform";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { globalStore } from "../../school/globalStore";
import { LoginEvent } from "../../school/login/loginVocabulary";
import { Button } from "../../ui/kit/Button";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { Card } from "../../ui/page/Card";
import { HeaderView } from "../../ui/page/HeaderView";
import { SloganWrapper } from "../../ui/page/SloganWrapper";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { MygoldStore } from "./MygoldStore";

/** The learner's wallet of study coins. The host sells them, and tells when there are more. */
export default function MygoldScreen() {
  const [store] = useState(() => new MygoldStore());
  useEffect(() => {
    const { getBalance } = store;
    if (isIOS() && globalStore.accountStore.isLogin) NativeAction.checkAppPurchaseReceiptPay();
    const topUp = isIOS() ? addNativeEventListener("goldStatusChange", getBalance) : undefined;
    const login = addEventListener(LoginEvent.LoginSuccess, getBalance);
    void getBalance();
    return () => {
      topUp?.remove();
      login.remove();
    };
  }, []);

  return wrapWithSafe(
    <>
      <HeaderView
        title="我的学币"
        rightView={
          <Touchable style={styles.detail} onPress={() => routeTo("goldDetail")}>
            <Text style={globalStyles.titleText}>明细</Text>
          </Touchable>
        }
      />
      <SloganWrapper style={styles.page}>
        <Card style={styles.card}>
          <Text style={globalStyles.normalText}>总金额</Text>
          <Balance store={store} />
          <Button
            type="primary"
            style={styles.button}
            onPress={() => NativeAction.toNativePage(NATIVE_PATH.GOLD_PATH, {})}
          >
            立即充值
          </Button>
          <Retry store={store} />
        </Card>
      </SloganWrapper>
    </>,
  );
}

interface Props {
  store: MygoldStore;
}

const Balance = observer(function Balance({ store }: Props) {
  return (
    <Text style={styles.balance} aria-live="polite">
      {store.integral}
    </Text>
  );
});

const Retry = observer(function Retry({ store }: Props) {
  if (!store.hasFailed) return null;
  return (
    <Touchable style={styles.retry} onPress={store.getBalance}>
      <Text style={styles.retryText}>点击重新加载</Text>
    </Touchable>
  );
});

const styles = ScaledStyleSheet.create({
  page: { paddingHorizontal: 15, backgroundColor: globalColors.backgroundColor },
  detail: { height: "100%", justifyContent: "center" },
  card: { alignItems: "center", marginTop: 15, paddingVertical: 30 },
  balance: {
    marginTop: 10,
    fontSize: 40,
    lineHeight: 48,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  retry: { marginTop: 12, padding: 8 },
  retryText: { fontSize: 13, color: globalColors.mainTextColor },
  button: { width: 200, height: 44, marginTop: 24, borderRadius: 22 },
});
