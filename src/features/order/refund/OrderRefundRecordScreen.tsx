/*
 * Shows the refunds asked for on one order as a list of cards. The order number comes with the
 * route and goes into the fetch that the list view calls; each record it gets becomes one card. A
 * card first draws what the learner asked for, then adds the rows that answerOf picks by the
 * record's status. The screen holds no state of its own, so what it shows is as fresh as the
 * list's last fetch.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { formatDateSecond } from "../../../core/dates/ranges";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { OrderApi } from "../../../school/order/OrderApi";
import type { RefundRecordBean } from "../../../school/order/orderBeans";
import { RefundOrderStatus, RefundOrderStatusEnum } from "../../../school/order/orderVocabulary";
import { Text } from "../../../ui/kit/Text";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { Amount } from "../../../ui/price/Amount";
import { AmountItem, FormItem } from "../parts";

/** Every request for money back that belongs to one order. */
export default function OrderRefundRecordScreen(props: ScreenProps<"orderRefundRecord">) {
  const { order_number = "" } = globalRouter.getParams(props);
  // The fetch takes an order number and no page, so there is no next page to ask for and loading
  // more is switched off.
  return (
    <TitledPage>
      <View style={styles.page}>
        <RefreshListView
          enableLoadMore={false}
          onFetch={() => OrderApi.getRefundRecordList(order_number)}
          renderItem={({ item }) => <OrderRefundRecordItem data={item} />}
        />
      </View>
    </TitledPage>
  );
}

/**
 * Keyed by plain numbers, because the status comes from the server. A status without a row gives
 * undefined, and the text then keeps its default colour.
 */
const COLORS: Record<number, string | undefined> = {
  [RefundOrderStatusEnum.APPLYING]: globalColors.mainColor,
  [RefundOrderStatusEnum.SUCCESS]: "#237A36",
  [RefundOrderStatusEnum.CANCEL]: globalColors.quietColor,
  [RefundOrderStatusEnum.FAIL]: globalColors.deepRedColor,
  [RefundOrderStatusEnum.REFUSE]: globalColors.deepRedColor,
  [RefundOrderStatusEnum.REFUNDING]: globalColors.mainColor,
};

/** What the school has answered. */
function answerOf({
  status,
  updated_at,
  refund_price,
  remark,
}: RefundRecordBean): [string, ReactNode][] {
  // Three statuses share the rows below, but the date and amount count as facts only after
  // success. A record in REFUNDING therefore shows "-", "-" and its remark.
  const isPaidBack = status === RefundOrderStatusEnum.SUCCESS;
  switch (status) {
    case RefundOrderStatusEnum.REFUSE:
      return [["驳回原因：", remark || "-"]];
    // For a cancelled request the last update is taken as the moment of cancelling.
    case RefundOrderStatusEnum.CANCEL:
      return [["取消申请时间：", formatDateSecond(updated_at)]];
    case RefundOrderStatusEnum.SUCCESS:
    case RefundOrderStatusEnum.FAIL:
    case RefundOrderStatusEnum.REFUNDING:
      // The amount is an element and the other values are strings. FormItem wraps strings in a
      // Text and draws elements as they are, so both kinds can stand in one list.
      return [
        ["实际退款时间：", isPaidBack ? formatDateSecond(updated_at) : "-"],
        ["实际退款金额：", isPaidBack ? <Amount key="price" price={refund_price} /> : "-"],
        ["备注：", remark || "-"],
      ];
    // A request still in APPLYING ends here, as does an unknown status: without an answer the card
    // closes with the reason for asking.
    default:
      return [];
  }
}

/**
 * The name refund_num has two meanings: on the record it is the number of the refund, on an item
 * it is how many pieces go back. The rows from answerOf use their label as key, so labels within
 * one answer must differ.
 */
function OrderRefundRecordItem({ data }: { data: RefundRecordBean }) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={[styles.number, globalStyles.flex]} numberOfLines={1}>
          退款单编号：{data.refund_num}
        </Text>
        <Text style={[styles.state, { color: COLORS[data.status] }]}>
          {RefundOrderStatus[data.status]}
        </Text>
      </View>
      {data.items.map(({ shop_name, refund_num }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: items have no id, and the list never changes
        <View key={index} style={styles.item}>
          <Text style={[styles.name, globalStyles.flex]}>{shop_name}</Text>
          <Text style={styles.number}>x{refund_num}</Text>
        </View>
      ))}
      <FormItem label="退款申请时间：">{formatDateSecond(data.created_at)}</FormItem>
      <AmountItem label="退款申请金额：" price={data.refund_price} />
      <FormItem label="退款申请原因：">{data.reason || "-"}</FormItem>
      {answerOf(data).map(([label, value]) => (
        <FormItem key={label} label={label}>
          {value}
        </FormItem>
      ))}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, paddingTop: 10, backgroundColor: globalColors.backgroundColor },
  card: {
    ...globalStyles.listCard,
    padding: 15,
  },
  head: { ...globalStyles.rowItemBetweenCenter, gap: 10, marginBottom: 8 },
  number: globalStyles.contentLine,
  state: { fontSize: 13, lineHeight: 20 },
  item: { flexDirection: "row", gap: 12, marginBottom: 6 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: "bold", color: globalColors.titleColor },
});
