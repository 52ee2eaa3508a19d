/*
 * Draws one item of an order in the refund form, with a checkbox and the figures that matter for
 * the route. When refunding by lesson it shows the lessons left, a field for their number and
 * their worth; otherwise it shows how the paid price came about. Ticks, counts and prices live in
 * the store: the item reports input through check and setCount, and draws what the store makes of
 * it.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { yuan } from "../../../core/text/price";
import type { OrderItemBean } from "../../../school/order/orderBeans";
import { OrderTypeEnum, ShopStatus, ShopStatusEnum } from "../../../school/order/orderVocabulary";
import { CheckboxItem } from "../../../ui/form/CheckboxItem";
import { Text, TextInput } from "../../../ui/kit/Text";
import { AmountItem, FormItem } from "../parts";
import type { RefundStore } from "./RefundStore";
import type { RefundRoute } from "./refundKinds";

/**
 * The route decides which rows and words are drawn, while the store's kind decides whether
 * shipping counts.
 */
interface Props {
  store: RefundStore;
  item: OrderItemBean;
  route: RefundRoute;
}

/** One thing of an order that can be given back. */
export const RefundItem = observer(function RefundItem({ store, item, route }: Props) {
  const isByLesson = route === "orderPeriodPackageRefund";
  // Compares objects and not ids, so the item must be the very one from the store's order.
  const isChecked = store.checkedItems.includes(item);
  // A string, because it is what the field shows. Empty means that no number is set, while "0" is
  // a number and still gets its line with the amount.
  const count = store.countOf(item);
  // The field shows the store's count and not the raw typing. With five lessons bought, typing 25
  // reads 5 at once, and letters leave it empty. Unticking removes the field, and the store drops
  // the count with it.
  return (
    <>
      <CheckboxItem
        checked={isChecked}
        disabled={!store.canCheck(item)}
        onChange={(checked) => store.check(item, checked)}
      >
        <View style={styles.head}>
          <Text style={styles.name}>{item.shop_name}</Text>
          <Status item={item} route={route} />
        </View>
        {isByLesson ? (
          <FormItem label="可退课时：">{String(item.can_refund_num)}</FormItem>
        ) : (
          <Prices store={store} item={item} />
        )}
      </CheckboxItem>
      {isByLesson && isChecked ? (
        <View style={styles.lessons}>
          <Text style={styles.label}>
            退款课时：<Text style={styles.must}>*</Text>
          </Text>
          <TextInput
            style={styles.input}
            inputMode="numeric"
            placeholder="请输入"
            aria-label="退款课时"
            value={count}
            onChangeText={(text) => store.setCount(item, text)}
          />
          <Text style={styles.label}>课时</Text>
        </View>
      ) : null}
      {isByLesson && count !== "" ? (
        <View style={styles.lessons}>
          <Text style={styles.label}>退款金额：{yuan(store.priceOf(item))}</Text>
        </View>
      ) : null}
    </>
  );
});

/** What was paid for the item. Every item names the shipping of the whole order. */
function Prices({ store: { kind, order, orderType }, item }: Omit<Props, "route">) {
  // Shipping is added to each item shown but once to the refund. With items of 500 and 300 and
  // shipping of 80 the lines read 580 and 380, while both together give back 880 and not 960.
  const shipping = kind.isWithShipping ? order.ship_price : 0;
  // In a course package the discount has its line even when it is 0; elsewhere it needs an amount.
  // Shipping of 0 has no line.
  return (
    <>
      <AmountItem label="商品原价：" price={item.price} />
      <AmountItem label="优惠券优惠：" price={item.coupon_price} isDeduction />
      {item.discount_price || orderType === OrderTypeEnum.COURSE_PACKAGE ? (
        <AmountItem label="联报优惠：" price={item.discount_price} isDeduction />
      ) : null}
      {shipping ? <AmountItem label="运费：" price={shipping} /> : null}
      <AmountItem label="实际支付：" price={item.paid_price + shipping} />
    </>
  );
}

/** In a course package a course is either there, on its way back or given back. */
const PACKAGE_STATUS: Record<number, string | undefined> = {
  [ShopStatusEnum.PAID]: "已完成",
  [ShopStatusEnum.REFUND_PART]: "已完成",
  [ShopStatusEnum.UNSHIP]: "已完成",
  [ShopStatusEnum.SHIPED]: "已完成",
  [ShopStatusEnum.REFUND_APPLING]: "退款申请中",
  [ShopStatusEnum.REFUNDING]: "退款申请中",
  [ShopStatusEnum.REFUNDED]: "已退款",
};

/**
 * Refunds by lesson show no status. Course packages use their own, coarser words, and other orders
 * use the general ones.
 */
function Status({ item: { shop_status }, route }: Omit<Props, "store">) {
  if (route === "orderPeriodPackageRefund") return null;
  const isPackage = route === "orderCoursePackageRefund";
  // Green marks a paid item of a course package and nothing else.
  const isPaid = isPackage && shop_status === ShopStatusEnum.PAID;
  // A status missing from PACKAGE_STATUS gives undefined, which leaves the text empty.
  return (
    <Text style={[styles.status, isPaid && styles.paid]}>
      {(isPackage ? PACKAGE_STATUS : ShopStatus)[shop_status]}
    </Text>
  );
}

const styles = ScaledStyleSheet.create({
  head: { flexDirection: "row", gap: 10, marginBottom: 4 },
  name: { ...globalStyles.cardTitle, flex: 1 },
  status: { fontSize: 13, lineHeight: 22, color: globalColors.mainTextColor },
  paid: { color: "#237A36" },
  lessons: { ...globalStyles.rowItemCenter, minHeight: 36, marginLeft: 32, gap: 8 },
  label: { fontSize: 13, color: globalColors.contentColor },
  must: { color: globalColors.deepRedColor },
  input: {
    width: 90,
    height: 32,
    paddingVertical: 0,
    paddingHorizontal: 10,
    borderRadius: 6,
    fontSize: 14,
    textAlign: "center",
    color: globalColors.titleColor,
    backgroundColor: globalColors.backgroundColor,
  },
});
