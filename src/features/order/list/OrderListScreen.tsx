/*
 * Shows the orders under tabs, one list for each, with a button that opens a filter drawer. A
 * single `OrderListStore` holds the tabs and the filter, and each list fetches its pages through
 * it with its own tab. A new filter doesn't reach the lists as a prop: the store sends
 * `ORDER_LIST_REFRESH`, which they take as a refresh key, and their next fetch reads the new
 * value.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { ORDER_LIST_REFRESH } from "../../../school/order/orderBeans";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { Image } from "../../../ui/kit/Image";
import { Tabs } from "../../../ui/kit/Tabs";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { WayOn } from "../../../ui/states/WayOn";
import { OrderItem } from "./OrderItem";
import { OrderListStore } from "./OrderListStore";
import { OrderModalType } from "./OrderModalType";

/**
 * Used twice: the filter button lies over the top right corner at this width, and the tab bar
 * leaves a margin of the same size. If they differed, the button would cover tabs or leave a gap.
 */
const FILTER_WIDTH = 73;

export default function OrderListScreen(props: ScreenProps<"orderList">) {
  const params = globalRouter.getParams(props);
  // The initializer runs in the first render only, so later renders keep the store and the filter
  // chosen in it.
  const [store] = useState(() => new OrderListStore(params));
  return (
    <TitledPage>
      <View style={styles.page}>
        <FilterButton store={store} />
        <Drawer store={store} />
        <Tabs
          tabs={store.tabs}
          initialPage={Number(params.page) || 0}
          showDynamicTabWidth
          tabWrapMarginRight={FILTER_WIDTH}
          tabBarTextStyle={styles.tab}
        >
          {store.tabs.map((tab, index) => (
            <OrderList
              key={tab.title}
              isOfAll={index === 0}
              onFetch={(page) => store.fetch(tab, page)}
            />
          ))}
        </Tabs>
      </View>
    </TitledPage>
  );
}

/** Reloads the lists of all tabs, since an order stands under several of them. */
const refreshLists = () => sendEvent(ORDER_LIST_REFRESH);

interface ListProps {
  /**
   * True for the first tab, which is 全部 in both sets of tabs. Only there does an empty list offer
   * the way to the courses.
   */
  isOfAll: boolean;
  /**
   * Takes its result type from the store, so a change of `fetch` is checked here as well.
   */
  onFetch: (page: number) => ReturnType<OrderListStore["fetch"]>;
}

const OrderList = ({ isOfAll, onFetch }: ListProps) => (
  <View style={styles.list}>
    <RefreshListView
      onFetch={onFetch}
      refreshKeys={[ORDER_LIST_REFRESH, PAY_END_EVENT]}
      renderItem={({ item }) => <OrderItem order={item} onRefresh={refreshLists} />}
      placeHolderProps={{
        children: isOfAll && <WayOn onPress={() => routeTo("courseList")}>去选课</WayOn>,
      }}
    />
  </View>
);

const FilterButton = observer(function FilterButton({ store }: { store: OrderListStore }) {
  // A filter can be set before the drawer was ever opened, because the route may bring an order
  // type along. The button is then highlighted from the start.
  const isActive = store.showType || store.orderType !== 0;
  // The press is wrapped so that its event isn't passed on as `isShown`.
  return (
    <Touchable style={styles.filter} onPress={() => store.showOrderType()}>
      <View style={styles.divider} />
      <Text style={[styles.filterText, isActive && styles.active]}>筛选</Text>
      <Image
        picture={isActive ? "module_order_ic_filter_hover" : "module_order_ic_filter"}
        style={styles.icon}
      />
    </Touchable>
  );
});

/**
 * Reads `showType` in an observer of its own. The screen itself isn't one, so opening the drawer
 * doesn't render the tabs again. `setOrderType` is handed over as a bare function although it uses
 * `this`, so it has to be bound to the store.
 */
const Drawer = observer(function Drawer({ store }: { store: OrderListStore }) {
  return (
    <OrderModalType
      show={store.showType}
      closePop={() => store.showOrderType(false)}
      onConfirmCallBack={store.setOrderType}
    />
  );
});

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  tab: { fontSize: 14 },
  list: { flex: 1, paddingTop: 10 },
  filter: {
    position: "absolute",
    top: 0,
    right: 0,
    zIndex: 1,
    ...globalStyles.rowItemCenter,
    justifyContent: "center",
    width: FILTER_WIDTH,
    height: 44,
    backgroundColor: "#fff",
  },
  divider: {
    position: "absolute",
    left: 0,
    width: 1,
    height: 16,
    backgroundColor: "#e5e5e5",
  },
  filterText: { marginRight: 4, fontSize: 14, color: globalColors.quietColor },
  active: { color: globalColors.mainColor },
  icon: { width: 14, height: 14 },
});
