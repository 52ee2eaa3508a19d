/*
 * Draws the refund form for several routes, which differ in their rules and wording. The route's
 * name picks an entry of refundKinds, and a RefundStore made from it holds the order, the ticked
 * items and the draft of the reason. LoadedView runs the store's load, and the form's parts are
 * built from its callback. Items and the reason input write to the store, while the footer reads
 * the price from it and submits.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Button } from "../../../ui/kit/Button";
import { Text, TextInput } from "../../../ui/kit/Text";
import { Card } from "../../../ui/page/Card";
import { FooterButton } from "../../../ui/page/FooterButton";
import { SloganWrapper } from "../../../ui/page/SloganWrapper";
import { TitledPage } from "../../../ui/page/TitledPage";
import { PriceView } from "../../../ui/price/PriceView";
import { LoadedView } from "../../../ui/states/LoadedView";
import { RefundItem } from "./RefundItem";
import { RefundStore } from "./RefundStore";
import { type RefundRoute, refundKinds } from "./refundKinds";

interface Props {
  store: RefundStore;
}

/** Asks for money back; the route tells in which way. */
export default function OrderRefundScreen(props: ScreenProps<RefundRoute>) {
  const route = props.route.name as RefundRoute;
  // Made in the initializer of useState, so one store lasts as long as the page is mounted. Making
  // it in the body would lose ticks and text with the next render.
  const [store] = useState(
    () => new RefundStore(refundKinds[route], globalRouter.getParams(props)),
  );
  // Any route but orderRefund counts as a package here, which changes the placeholder, the notice
  // and the button's text.
  const isPackage = route !== "orderRefund";
  return (
    <TitledPage isBottomSafe>
      <LoadedView load={store.load}>
        {() => (
          <>
            <SloganWrapper style={styles.page}>
              <Items store={store} route={route} />
              <Card title="退款原因">
                <RefundReasonInput
                  store={store}
                  placeholder={
                    isPackage
                      ? "补充原因，有助于更好的处理售后问题"
                      : "请输入退款原因，申请退款及具体退款金额需要管理员审核"
                  }
                />
              </Card>
            </SloganWrapper>
            {isPackage ? (
              <Text style={styles.notice}>申请退款及具体金额需要审批，确认退款吗？</Text>
            ) : null}
            <RefundBottom store={store} buttonText={isPackage ? "提交" : "申请退款"} />
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
}

/**
 * The screen itself is no observer, so each part that reads changing values from the store has to
 * be one. A read placed in the screen's body wouldn't redraw it.
 */
const Items = observer(function Items({ store, route }: Props & { route: RefundRoute }) {
  // The first item gets no style; those after it get a line and space above, so lines stand only
  // between items.
  return (
    <Card title="请选择需要退款的商品">
      {store.order.items.map((item, index) => (
        <View key={item.id} style={index > 0 && styles.next}>
          <RefundItem store={store} item={item} route={route} />
        </View>
      ))}
    </Card>
  );
});

/**
 * Used for both the input's limit and the counter, so the two can't drift apart.
 */
const LONGEST = 200;

interface ReasonProps extends Props {
  placeholder: string;
}

const RefundReasonInput = observer(function RefundReasonInput({ store, placeholder }: ReasonProps) {
  // The text lives in the store's draft and not in the input, so submit finds it there. The
  // counter shows the string's length, in which an emoji may count as two or more.
  const { draft } = store;
  return (
    <View style={styles.box}>
      <TextInput
        style={styles.input}
        multiline
        maxLength={LONGEST}
        placeholder={placeholder}
        value={draft.form.reason}
        onChangeText={(reason) => draft.change({ reason })}
      />
      <Text style={styles.counter}>
        {draft.form.reason.length}/{LONGEST}
      </Text>
    </View>
  );
});

/**
 * The price is 0 until something is ticked. The button stays active even then, as the store
 * answers a submit without items with a message.
 */
const RefundBottom = observer(function RefundBottom({
  store,
  buttonText,
}: Props & { buttonText: string }) {
  // submit is handed over without its store, so it has to work when called as a bare function.
  return (
    <FooterButton>
      <View style={globalStyles.rowItemCenter}>
        <Text style={styles.label}>退款金额：</Text>
        <PriceView price={store.price} isNeedShowFree={false} fontSize={18} />
      </View>
      <Button type="primary" style={styles.button} onPress={store.submit}>
        {buttonText}
      </Button>
    </FooterButton>
  );
});

/**
 * In notice the line height equals the height, 32, which centres its single line of text.
 */
const styles = ScaledStyleSheet.create({
  page: { paddingHorizontal: 10, backgroundColor: globalColors.backgroundColor },
  next: { marginTop: 14, paddingTop: 14, borderTopWidth: 1, borderTopColor: "#f0f0f0" },
  box: { padding: 12, borderRadius: 8, backgroundColor: globalColors.backgroundColor },
  input: {
    height: 90,
    padding: 0,
    fontSize: 14,
    lineHeight: 21,
    color: globalColors.titleColor,
    textAlignVertical: "top",
  },
  counter: { textAlign: "right", fontSize: 12, color: globalColors.contentColor },
  notice: {
    height: 32,
    lineHeight: 32,
    textAlign: "center",
    fontSize: 12,
    color: globalColors.mainTextColor,
    backgroundColor: "#FFF7EA",
  },
  label: { fontSize: 14, color: globalColors.titleColor },
  button: { minWidth: 120 },
});
