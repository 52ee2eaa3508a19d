/*
 * Draws one order as a card that opens its detail page when pressed, with the order's buttons at
 * the bottom. The card isn't nested in a touchable; a touchable fills its background, and the text
 * above it lets touches through. The component holds no state: `onRefresh` is passed on to the
 * buttons, which are the only ones to receive it.
 */
import { StyleSheet, View } from "react-native";
import { formatDateSecond } from "../../../core/dates/ranges";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { OrderBean } from "../../../school/order/orderBeans";
import { orderKindOf } from "../../../school/order/orderKindOf";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { PriceView } from "../../../ui/price/PriceView";
import { OrderButtonWrap } from "../actions/OrderButtonWrap";
import { OrderTitle, titleOfMany } from "../OrderTitle";
import { stateOf } from "../orderState";

interface Props {
  order: OrderBean;
  onRefresh: () => void;
}

/** One order of a list. */
export function OrderItem({ order, onRefresh }: Props) {
  const { id, shop_type, items } = order;
  // The deposit is shown in brackets beside the paid amount and isn't added to it. It is divided
  // by 100 for display, so a `bet_price` of 5000 reads 50.
  const hasSeat = order.join_offline_test === 1;
  // The order of the children matters, since later ones lie on top. The touchable comes first, and
  // without `pointerEvents="none"` the text block would swallow the presses meant for it. The
  // buttons come last, outside that block, so they still take their own presses. Only several
  // items get a combined title; a single one keeps the title of the order.
  return (
    <View style={styles.card}>
      <Touchable
        style={StyleSheet.absoluteFill}
        label={`订单 ${order.order_number}`}
        onPress={() => routeTo("orderDetail", { order_id: id, order_type: orderKindOf(order) })}
      />
      <View style={styles.about} pointerEvents="none">
        <View style={styles.head}>
          <Text style={[styles.text, globalStyles.flex]} numberOfLines={1}>
            订单编号：{order.order_number}
          </Text>
          <Text style={styles.state}>{stateOf(order).list}</Text>
        </View>
        <OrderTitle
          spellId={order.spell_id}
          orderType={order.order_type}
          shopType={shop_type}
          userNum={order.user_num}
          title={items.length > 1 ? titleOfMany(items, shop_type) : order.title}
          style={styles.title}
        />
        <Text style={styles.text}>下单时间：{formatDateSecond(order.created_at)}</Text>
        <View style={globalStyles.rowItemCenter}>
          <Text style={styles.text}>实付金额：</Text>
          <PriceView
            price={order.getRealPrice()}
            isNeedShowFree={false}
            isEntityPrice={shop_type === ShopTypeEnum.GOODS}
          />
          {hasSeat ? (
            <Text style={styles.text}>（+线下考场押金{order.bet_price / 100}）</Text>
          ) : null}
        </View>
      </View>
      <OrderButtonWrap
        // The list reuses rows: without the key, buttons that are still at work would belong to another order.
        key={id}
        data={order}
        onRefresh={onRefresh}
        showDepositRefund={order.isDepositBack()}
      />
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  card: {
    ...globalStyles.listCard,
    overflow: "hidden",
  },
  about: { flexGrow: 1, padding: 15, paddingBottom: 12 },
  head: { ...globalStyles.rowItemBetweenCenter, gap: 10 },
  title: { marginVertical: 8 },
  text: { fontSize: 13, lineHeight: 22, color: globalColors.contentColor },
  state: { fontSize: 13, lineHeight: 22, color: globalColors.mainTextColor },
});
