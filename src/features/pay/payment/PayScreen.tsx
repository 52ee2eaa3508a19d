/*
 * Shows one placed order, the ways to pay it and a footer that starts the payment. The screen
 * makes a single PayStore and hands its `load` to LoadedView. The parts below keep no state of
 * their own: they observe the store, a press on a method sets `store.method`, and `store.pay`
 * reads it. A return from the background calls `store.onReturn`, which asks again about a payment
 * that another app hasn't answered for.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { AppState, ScrollView, View } from "react-native";
import type { PictureKey } from "../../../core/pictures/images";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { Card } from "../../../ui/page/Card";
import { FooterButton } from "../../../ui/page/FooterButton";
import { SloganView } from "../../../ui/page/SloganView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { PriceView } from "../../../ui/price/PriceView";
import { LoadedView } from "../../../ui/states/LoadedView";
import { Row, RowCard, Value } from "../parts";
import { askedFor } from "./hostPayment";
import { PayMethodEnum, PayStore } from "./PayStore";

interface Props {
  store: PayStore;
}

/** Pays an order that has been placed. */
export default function PayScreen(props: ScreenProps<"pay">) {
  // Read once, at the first render. An `order_id` among the parameters comes last in the spread
  // and wins; the one from `askedFor` fills in where the address came back without it.
  const [params] = useState(() => {
    const received = globalRouter.getParams(props);
    return { order_id: askedFor(received), ...received };
  });
  const [store] = useState(() => new PayStore(params));
  useEffect(() => {
    // The store keeps `code` and `state` in its own `params`, where `pay` still needs them to open
    // the payment.
    const { order_id, code } = params;
    // When it is loaded anew, the page needs its order, which a relay drops, and nothing of WeChat's answer.
    if (code) globalRouter.setParams(props, { order_id, code: undefined, state: undefined });
  }, []);
  useEffect(() => {
    // An iPhone is only "inactive" while it asks whether WeChat may open. That is no return from a payment.
    let isAway = false;
    const subscription = AppState.addEventListener("change", (state) => {
      // Looks at `isAway` before the next line renews it, or "active" would clear it first and no
      // return would be noticed. Active, inactive, active calls nothing; inactive, background,
      // active calls `onReturn` once.
      if (state === "active" && isAway) void store.onReturn();
      if (state !== "inactive") isAway = state === "background";
    });
    return () => subscription.remove();
  }, [store]);

  return (
    <TitledPage title="确定支付" isBottomSafe>
      <LoadedView staysOnReturn load={store.load}>
        {() => (
          <>
            <ScrollView style={globalStyles.flex} contentContainerStyle={styles.column}>
              <Rise store={store} />
              <ClockIn store={store} />
              <Order store={store} />
              <Methods store={store} />
              <SloganView needShowSchool style={styles.slogan} />
            </ScrollView>
            <Bar store={store} />
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
}

/** The price has risen between the checkout and the order. */
const Rise = observer(function Rise({ store }: Props) {
  // An agreed 30 against 35 due gives a rise of 5. With 25 due, or no agreed price, it is 0 and
  // nothing is shown. A closed or paid order needs no warning.
  if (!store.rise || store.end) return null;
  return (
    <View style={styles.rise} role="alert">
      <Text style={styles.riseText}>价格有变动，比您确认订单时多</Text>
      <PriceView
        price={store.rise}
        isEntityPrice={store.isEntityPay}
        fontSize={14}
        color={globalColors.priceColor}
      />
    </View>
  );
});

const Amount = observer(function Amount({ store }: Props) {
  return (
    <PriceView
      price={store.order.amountDue}
      isNeedShowFree={false}
      isEntityPrice={store.isEntityPay}
      fontSize={18}
    />
  );
});

const ClockIn = observer(function ClockIn({ store }: Props) {
  if (!store.isClockIn) return null;
  return (
    <Card>
      <Text style={styles.title}>{store.clockinTitle}</Text>
      <Row label="活动价格">
        <Amount store={store} />
      </Row>
      <Text style={styles.notice}>温馨提示：确认支付后视为自愿参加活动，参加后不可退款。</Text>
    </Card>
  );
});

const Order = observer(function Order({ store }: Props) {
  return (
    <RowCard>
      <Row label="订单号：">
        <Value>{store.order.order_number}</Value>
      </Row>
      <Row label="应付金额：">
        <Amount store={store} />
      </Row>
    </RowCard>
  );
});

/**
 * The order of the checks matters. A closed or paid order must offer no method, even in coins, so
 * the hindrance comes first. WeChat and Alipay count for orders in money alone, so coins come
 * next. Past both, `hasWechat` or `hasAli` is true, or `hindrance` would have a text, and the last
 * card has at least one row.
 */
const Methods = observer(function Methods({ store }: Props) {
  const { hindrance, isInCoins, hasWechat, hasAli } = store;
  if (hindrance) {
    return (
      <Card>
        <Text style={styles.hindrance}>{hindrance}</Text>
      </Card>
    );
  }
  if (isInCoins) {
    const name = `${globalStore.configStore.getIosPriceText()}支付`;
    return (
      <RowCard>
        <Method store={store} method={PayMethodEnum.Virtual} name={name} />
      </RowCard>
    );
  }
  return (
    <RowCard>
      {hasWechat ? (
        <Method
          store={store}
          method={PayMethodEnum.Wechat}
          name="微信支付"
          icon="module_pay_pay_wx"
        />
      ) : null}
      {hasAli ? (
        <Method
          store={store}
          method={PayMethodEnum.Ali}
          name="支付宝支付"
          icon="module_pay_pay_zhifubao"
        />
      ) : null}
    </RowCard>
  );
});

interface MethodProps extends Props {
  method: PayMethodEnum;
  name: string;
  icon?: PictureKey;
}

/**
 * Rows compare themselves with the one `store.method`, so at most one is checked. An order in
 * money starts with `NoType`: no row is checked, and `pay` answers with a toast until one is
 * chosen. For coins the store's constructor has chosen already.
 */
const Method = observer(function Method({ store, method, name, icon }: MethodProps) {
  const isChosen = store.method === method;
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      style={styles.method}
      onPress={() => store.choosePayType(method)}
    >
      {icon ? <Image picture={icon} style={styles.icon} /> : null}
      <Text style={[globalStyles.titleText, globalStyles.flex]}>{name}</Text>
      <Image
        picture={isChosen ? "module_pay_pay_check" : "module_pay_pay_no_check"}
        style={styles.check}
      />
    </Touchable>
  );
});

/**
 * With a hindrance the button leads to the order instead of paying. A clock-in order gets no
 * amount here, as its own card shows it. `showOrder` is handed over without its store but uses
 * `this`, so the store must have bound it.
 */
const Bar = observer(function Bar({ store }: Props) {
  if (store.hindrance) return <FooterButton title="查看订单" onSubmit={store.showOrder} />;
  if (store.isClockIn) return <FooterButton title="确认支付" onSubmit={store.pay} />;
  return (
    <FooterButton>
      <View style={globalStyles.rowItemCenter}>
        <Text style={globalStyles.titleText}>实付价格：</Text>
        <Amount store={store} />
      </View>
      <Button type="primary" style={styles.button} onPress={store.pay}>
        提交订单
      </Button>
    </FooterButton>
  );
});

/**
 * `flexGrow` stretches a short column to the height of the scroll view, and the slogan's automatic
 * top margin takes up the free space, which pushes it to the bottom. With long content it follows
 * the cards.
 */
const styles = ScaledStyleSheet.create({
  column: { ...formColumn, flexGrow: 1, paddingHorizontal: 15 },
  rise: {
    ...globalStyles.rowCenter,
    alignItems: "center",
    gap: 4,
    marginTop: 10,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: "#FFF4EC",
  },
  riseText: { fontSize: 14, lineHeight: 20, color: globalColors.priceColor },
  title: globalStyles.cardTitle,
  notice: { marginTop: 6, fontSize: 12, lineHeight: 18, color: globalColors.quietColor },
  hindrance: { textAlign: "center", fontSize: 15, lineHeight: 22, color: globalColors.titleColor },
  method: { ...globalStyles.rowItemCenter, height: 52 },
  icon: { width: 28, height: 28, marginRight: 12 },
  check: { width: 20, height: 20 },
  slogan: { marginTop: "auto", marginBottom: 60 },
  button: { minWidth: 120 },
});
