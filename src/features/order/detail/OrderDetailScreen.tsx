/*
 * Puts the page of one order together: a scrolling part with state and sections, and a fixed bar
 * of actions below it. `LoadedView` loads through the store and hands the result to `setOrder`;
 * header, sections and actions then read from that same store. A refresh of orders or the end of a
 * payment loads the order again, and the actions cause such a refresh through `refreshOrders`,
 * which closes the circle.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { ORDER_DETAIL_REFRESH, refreshOrders } from "../../../school/order/orderBeans";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { BackRoom, BackView } from "../../../ui/page/BackView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { OrderButtonWrap } from "../actions/OrderButtonWrap";
import { Header } from "./Header";
import { OrderDetailStore } from "./OrderDetailStore";
import {
  SectionAddress,
  SectionLogistics,
  SectionOfflineExamInfo,
  SectionPrice,
  SectionShopDetail,
  SectionShopInfo,
} from "./sections";

export default function OrderDetailScreen(props: ScreenProps<"orderDetail">) {
  // Created once from the params. A new store on each render would lose the loaded order and the
  // methods that `LoadedView` was given.
  const [store] = useState(() => new OrderDetailStore(globalRouter.getParams(props)));

  // The content is a function, so `store.order` isn't read until `LoadedView` calls it. `BackRoom`
  // in the scrolling part and `BackView` in `Actions` hang on the same `spell_id` and should
  // change together.
  return (
    <TitledPage isBottomSafe>
      <LoadedView
        load={store.load}
        take={store.setOrder}
        renewOn={[ORDER_DETAIL_REFRESH, PAY_END_EVENT]}
      >
        {() => (
          <>
            <ScrollView style={styles.page} contentContainerStyle={styles.content}>
              <Header store={store} />
              <View style={styles.sections}>
                <SectionLogistics store={store} />
                <SectionAddress store={store} />
                <SectionShopInfo store={store} />
                <SectionShopDetail store={store} />
                <SectionPrice store={store} />
                <SectionOfflineExamInfo store={store} />
              </View>
              <BackRoom isNeeded={Boolean(store.order.spell_id)} />
            </ScrollView>
            <Actions store={store} />
          </>
        )}
      </LoadedView>
    </TitledPage>
  );
}

/**
 * Observes the store itself, since the screen around it is no observer: when the order is
 * replaced, the buttons follow.
 */
const Actions = observer(function Actions({ store }: { store: OrderDetailStore }) {
  const { order } = store;
  return (
    <>
      {order.spell_id ? <BackView title="嗨拼团" onBack={() => routeTo("group")} /> : null}
      <View style={styles.bar}>
        <OrderButtonWrap
          data={order}
          // The lists load again, too: they mustn't offer what has been done here.
          onRefresh={refreshOrders}
          style={styles.actions}
        />
      </View>
    </>
  );
});

/**
 * `bar` draws the line above the buttons and isn't held to the form column. `actions` therefore
 * switches off the one that `OrderButtonWrap` brings along, or there would be two.
 */
const styles = ScaledStyleSheet.create({
  page: { ...globalStyles.flex, backgroundColor: globalColors.backgroundColor },
  content: { paddingBottom: 20 },
  sections: { paddingHorizontal: 10 },
  bar: { borderTopWidth: 1, borderTopColor: "#f0f0f0", backgroundColor: "#fff" },
  actions: { ...formColumn, borderTopWidth: 0 },
});
