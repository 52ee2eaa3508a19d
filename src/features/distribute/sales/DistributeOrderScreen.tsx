/*
 * Lists orders under two levels of tabs: the outer level picks the kind of order, the inner one
 * its state. Each tab carries the part of the query that it stands for, and each list joins the
 * two parts with its page number to ask the school. The chosen state is held by the screen and
 * handed to the inner tabs of both kinds, so it survives a change of kind.
 */
import { useState } from "react";
import type { PlainRecord } from "../../../core/beans";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { DistributeApi } from "../../../school/distribute/DistributeApi";
import {
  DistributeOrderStatusEnum,
  DistributeOrderTypeEnum,
} from "../../../school/distribute/distributeVocabulary";
import { OrderStatusEnum, PayStatusEnum } from "../../../school/order/orderVocabulary";
import { Tabs } from "../../../ui/kit/Tabs";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { DistributeOrderItem } from "./DistributeOrderItem";

/**
 * `Key` ties the keys of a row of tabs to one enum, so a tab of another kind is a type error.
 */
interface Tab<Key> {
  key: Key;
  title: string;
  /** What the school is asked for. */
  query: PlainRecord;
}

const orderTabs: Tab<DistributeOrderTypeEnum>[] = [
  { key: DistributeOrderTypeEnum.DISTRIBUTE, title: "分销订单", query: {} },
  { key: DistributeOrderTypeEnum.INVITE, title: "邀请订单", query: { invite_order: 1 } },
];

/**
 * This `ALL` is the order status sent to the school, while `DistributeOrderStatusEnum.ALL` is the
 * key of a tab.
 */
const { ALL, TRADING, TRADE_COMPLETE, TRADE_CLOSE } = OrderStatusEnum;
const { PAID, UNPAID } = PayStatusEnum;

/**
 * Some states need both statuses: 待支付 asks for orders that are still trading and unpaid, while 已支付
 * asks about payment alone and 已关闭 about the order alone.
 */
const statusTabs: Tab<DistributeOrderStatusEnum>[] = [
  { key: DistributeOrderStatusEnum.ALL, title: "全部", query: { order_status: ALL } },
  { key: DistributeOrderStatusEnum.PAID, title: "已支付", query: { pay_status: PAID } },
  {
    key: DistributeOrderStatusEnum.UNPAID,
    title: "待支付",
    query: { order_status: TRADING, pay_status: UNPAID },
  },
  {
    key: DistributeOrderStatusEnum.COMPLETED,
    title: "已完成",
    query: { order_status: TRADE_COMPLETE, pay_status: PAID },
  },
  {
    key: DistributeOrderStatusEnum.CLOSED,
    title: "已关闭",
    query: { order_status: TRADE_CLOSE },
  },
];

/** The orders that pay the distributor: those from own links, and those of the distributors invited. */
export default function DistributeOrderScreen(props: ScreenProps<"distributeOrder">) {
  // The default applies when the route brings no `type`. A given one has to be a key in
  // `orderTabs`, since `findIndex` would otherwise yield -1 as the first page.
  const { type = DistributeOrderTypeEnum.DISTRIBUTE } = globalRouter.getParams(props);
  // Both kinds share the chosen state.
  const [status, setStatus] = useState<string>(DistributeOrderStatusEnum.ALL);
  // The parts of the query share no keys, so neither overwrites the other. Page 2 of the unpaid
  // invited orders asks for `page: 2`, `invite_order: 1`, `order_status: TRADING` and `pay_status:
  // UNPAID`.
  return (
    <TitledPage>
      <Tabs
        tabs={orderTabs}
        initialPage={orderTabs.findIndex(({ key }) => key === type)}
        style={styles.page}
      >
        {orderTabs.map((kind) => (
          <Tabs
            key={kind.key}
            tabs={statusTabs}
            maxPages={statusTabs.length}
            page={status}
            onChange={({ key }) => setStatus(key)}
            tabBarTextStyle={styles.status}
          >
            {statusTabs.map(({ key, query }) => (
              <RefreshListView
                key={key}
                // The rows have no controls, so the list itself takes the focus, to be scrolled by keyboard.
                tabIndex={0}
                contentContainerStyle={styles.list}
                onFetch={(page) => DistributeApi.getOrderData({ page, ...kind.query, ...query })}
                renderItem={({ item }) => <DistributeOrderItem order={item} orderType={kind.key} />}
              />
            ))}
          </Tabs>
        ))}
      </Tabs>
    </TitledPage>
  );
}

/**
 * `status` makes the inner tab labels 14 in size.
 */
const styles = ScaledStyleSheet.create({
  page: { backgroundColor: globalColors.backgroundColor },
  status: { fontSize: 14 },
  list: { paddingTop: 10 },
});
