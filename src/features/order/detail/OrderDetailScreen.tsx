import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { PAY_END_EVENT } from "../../../core/events/eventNames";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { ORDER_DETAIL_REFRESH, ORDER_LIST_REFRESH } from "../../../school/order/orderBeans";
import { BackView } from "../../../ui/page/BackView";
import { formColumn } from "../../../ui/page/FooterButton";
import { HeaderView } from "../../../ui/page/HeaderView";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import {
  type LoadDataContainerHandle,
  LoadDataContainerView,
} from "../../../ui/states/LoadDataContainerView";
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

export default observer(function OrderDetailScreen(props: ScreenProps<"orderDetail">) {
  const [store] = useState(() => new OrderDetailStore(globalRouter.getParams(props)));
  const container = useRef<LoadDataContainerHandle>(null);
  const reload = () => {
    void container.current?.loadData();
    // The lists from which the learner came must not offer what is done.
    sendEvent(ORDER_LIST_REFRESH);
  };
  const end = () => void store.end(reload);

  return wrapWithBottomSafe(
    <>
      <HeaderView title={itn("orderDetail")} />
      <LoadDataContainerView
        ref={container}
        onFetch={store.load}
        refreshKeys={[ORDER_DETAIL_REFRESH, PAY_END_EVENT]}
        // What has been seen of the order stays when it can't be loaded again.
        alwaysShowListView={store.isLoaded}
      >
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <Header store={store} onEnd={end} />
          <View style={styles.sections}>
            <Sections store={store} />
          </View>
        </ScrollView>
        <Actions store={store} onRefresh={reload} />
      </LoadDataContainerView>
    </>,
  );
});

const Sections = observer(function Sections({ store }: { store: OrderDetailStore }) {
  return (
    <>
      <SectionLogistics store={store} />
      <SectionAddress store={store} />
      <SectionShopInfo store={store} />
      <SectionShopDetail store={store} />
      <SectionPrice store={store} />
      <SectionOfflineExamInfo store={store} />
    </>
  );
});

interface ActionsProps {
  store: OrderDetailStore;
  onRefresh: () => void;
}

const Actions = observer(function Actions({ store, onRefresh }: ActionsProps) {
  const { order, orderType } = store;
  return (
    <>
      {order.spell_id ? (
        <BackView title="嗨拼团" onBack={() => globalRouter.push("group")} />
      ) : null}
      <View style={styles.bar}>
        <OrderButtonWrap
          data={order}
          orderType={orderType}
          onRefresh={onRefresh}
          style={styles.actions}
        />
      </View>
    </>
  );
});

const styles = ScaledStyleSheet.create({
  page: { ...globalStyles.flex, backgroundColor: globalColors.backgroundColor },
  content: { paddingBottom: 20 },
  sections: { paddingHorizontal: 10 },
  bar: { borderTopWidth: 1, borderTopColor: "#f0f0f0", backgroundColor: "#fff" },
  actions: { ...formColumn, borderTopWidth: 0 },
});
