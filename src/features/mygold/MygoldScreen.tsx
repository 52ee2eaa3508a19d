/*
 * Shows the balance of study coins, with ways to the ledger and to the host's page for buying
 * more. `LoadedView` asks `MygoldApi` for the balance and draws the amount, a dash while it is
 * unknown, or a retry. On iOS the screen also listens to the host, and each `goldStatusChange`
 * renews the balance through the `balance` handle.
 */
import { useEffect, useRef } from "react";
import { addNativeEventListener } from "../../core/events/EventListenerHelper";
import { NATIVE_PATH } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import { isIOS } from "../../core/platform/platform";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { yuan } from "../../core/text/price";
import { globalStore } from "../../school/globalStore";
import { Button } from "../../ui/kit/Button";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { Card } from "../../ui/page/Card";
import { SloganWrapper } from "../../ui/page/SloganWrapper";
import { TitledPage } from "../../ui/page/TitledPage";
import { type LoadedHandle, LoadedView } from "../../ui/states/LoadedView";
import { MygoldApi } from "./MygoldApi";

/** The learner's wallet of study coins. The host sells them, and tells when there are more. */
export default function MygoldScreen() {
  const balance = useRef<LoadedHandle>(null);
  useEffect(() => {
    // On other platforms nothing is set up, so there is nothing to remove either.
    if (!isIOS()) return;
    // Asked once each time the wallet opens, and only for a learner who is signed in.
    if (globalStore.accountStore.isLogin) NativeAction.checkAppPurchaseReceiptPay();
    // The handle is null while no `LoadedView` is mounted, and the event is then passed over.
    const renew = () => void balance.current?.renew();
    const topUp = addNativeEventListener("goldStatusChange", renew);
    // Without this, events that come after the learner has left would still reach `renew`.
    return () => topUp.remove();
  }, []);

  return (
    <TitledPage
      rightView={
        <Touchable style={styles.detail} onPress={() => routeTo("goldDetail")}>
          <Text style={globalStyles.titleText}>明细</Text>
        </Touchable>
      }
    >
      <SloganWrapper style={styles.page}>
        <Card style={styles.card}>
          <Text style={globalStyles.normalText}>总金额</Text>
          <LoadedView
            ref={balance}
            load={MygoldApi.getBalance}
            outline={Unknown}
            failedView={retryOf}
          >
            {({ integral }) => <Balance>{yuan(integral)}</Balance>}
          </LoadedView>
          <Button
            type="primary"
            style={styles.button}
            onPress={() => NativeAction.toNativePage(NATIVE_PATH.GOLD_PATH, {})}
          >
            立即充值
          </Button>
        </Card>
      </SloganWrapper>
    </TitledPage>
  );
}

/**
 * `aria-live` lets a screen reader speak the new amount when the balance changes while the page is
 * open.
 */
const Balance = ({ children }: { children: string }) => (
  <Text style={styles.balance} aria-live="polite">
    {children}
  </Text>
);

/**
 * Stands in for the amount both while loading and after a failure, in the same style, so the line
 * keeps its height.
 */
const Unknown = () => <Balance>--</Balance>;

/**
 * The failure itself isn't shown. The learner sees the dash and a link that loads the balance
 * again.
 */
const retryOf = (_: unknown, retry: () => void) => (
  <>
    <Unknown />
    <Touchable style={styles.retry} onPress={retry}>
      <Text style={styles.retryText}>点击重新加载</Text>
    </Touchable>
  </>
);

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
