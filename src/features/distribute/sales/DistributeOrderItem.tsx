/*
 * Draws one order as a card: its time and state, the goods with the price and the distributor's
 * share, and the people involved. The kind of list decides which commission is shown and whether
 * the selling distributor is named. The payment and order statuses decide only the colour of the
 * state, whose words come from `stateOf`. The card keeps no state and reacts to no taps.
 */
import { View } from "react-native";
import { formatDateSecond } from "../../../core/dates/ranges";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { DistributeOrderBean } from "../../../school/distribute/distributeBeans";
import { DistributeOrderTypeEnum } from "../../../school/distribute/distributeVocabulary";
import { OrderStatusEnum, PayStatusEnum } from "../../../school/order/orderVocabulary";
import { Cover } from "../../../ui/cards/Cover";
import { Image } from "../../../ui/kit/Image";
import { SplitLine } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { Amount } from "../../../ui/price/Amount";
import { stateOf } from "../../order";

interface Props {
  order: DistributeOrderBean;
  /**
   * The kind of list that the order was fetched for. It isn't read from the order, so the caller
   * has to pass the kind that matches its query.
   */
  orderType: DistributeOrderTypeEnum;
}

export function DistributeOrderItem({ order, orderType }: Props) {
  // An order has two commissions: `commission` is shown in the distributor's own list,
  // `parent_commission` in the list of invited distributors' orders.
  const { order_price, ship_price, commission, parent_commission } = order;
  // Switches three things together: the commission, the layout of the buyer and the seller's
  // block. With INVITE and commissions of 8 and 2, where 2 is `parent_commission`, the card shows
  // 2 and names the seller; with DISTRIBUTE it shows 8 and no seller.
  const isInvited = orderType === DistributeOrderTypeEnum.INVITE;
  const isUnpaid = order.pay_status === PayStatusEnum.UNPAID;
  // Tested apart from payment, so a closed order is highlighted whether or not it was paid.
  const isClosed = order.order_status === OrderStatusEnum.TRADE_CLOSE;
  // The price is the order's sum with shipping added, so 100 and 10 show as 110; both have to be
  // numbers, since `+` would join strings. An empty or absent `cover_img` falls back to the common
  // empty picture, which has the same size and so keeps the rows alike.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.text}>下单时间：{formatDateSecond(order.created_at)}</Text>
        <Text style={[styles.text, (isUnpaid || isClosed) && styles.warning]}>
          {stateOf(order).list}
        </Text>
      </View>
      <SplitLine />
      <View style={styles.body}>
        {order.cover_img ? (
          <Cover url={order.cover_img} style={styles.cover} />
        ) : (
          <Image picture="module_common_empty" style={styles.cover} />
        )}
        <View style={globalStyles.flex}>
          <Text style={styles.title} numberOfLines={2}>
            {order.product_name}
          </Text>
          <View style={styles.sums}>
            <Amount price={order_price + ship_price} isEntityPrice />
            <View style={globalStyles.rowItemCenter}>
              <Text style={styles.text}>分成：</Text>
              <Amount
                price={isInvited ? parent_commission : commission}
                color={globalColors.newPriceColor}
                isEntityPrice
              />
            </View>
          </View>
        </View>
      </View>
      <SplitLine />
      <View style={styles.foot}>
        <View style={[styles.buyer, !isInvited && styles.line]}>
          <Text style={[styles.text, styles.name]} numberOfLines={1}>
            买家：{order.nickname}
          </Text>
          <Text style={styles.text}>手机号码：{order.mobile}</Text>
        </View>
        {isInvited ? (
          <View style={styles.seller}>
            <Image picture="module_distribute_ic_person" style={styles.person} alt="分销员" />
            <Text style={[styles.text, styles.name]} numberOfLines={1}>
              {order.distributor_name}
            </Text>
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * `line` puts the buyer's name and number side by side, wrapping when they don't fit, and applies
 * only where no seller shares the foot. With a seller, the two stand one above the other and the
 * seller takes at most 45% of the width, while long names shrink to one line.
 */
const styles = ScaledStyleSheet.create({
  card: {
    ...globalStyles.listCard,
    paddingHorizontal: 15,
  },
  head: { ...globalStyles.rowItemBetweenCenter, gap: 10, minHeight: 42 },
  text: { fontSize: 13, lineHeight: 20, color: globalColors.quietColor },
  warning: { color: globalColors.mainTextColor },
  body: { flexDirection: "row", gap: 12, paddingVertical: 14 },
  cover: { width: 97, height: 57, borderRadius: 4 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: "bold", color: globalColors.titleColor },
  sums: { ...globalStyles.rowItemBetweenCenter, marginTop: 8 },
  foot: { ...globalStyles.rowItemCenter, gap: 12, paddingVertical: 11 },
  buyer: { flex: 1 },
  line: { flexDirection: "row", flexWrap: "wrap", columnGap: 12 },
  name: { flexShrink: 1 },
  seller: { ...globalStyles.rowItemCenter, maxWidth: "45%", gap: 4 },
  person: { width: 14, height: 14 },
});
