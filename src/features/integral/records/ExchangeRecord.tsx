/*
 * Shows one purchase made with points as a card: when it was made, its state, its picture, its
 * price and until when it can be used. The texts and the question whether a parcel is on its way
 * come from recordTexts. While it is, the card offers the tracking page and the confirmation of
 * receipt, which goes to the school and then has the orders refreshed, so the card itself keeps no
 * state.
 */
import { View } from "react-native";
import type { Id } from "../../../core/beans";
import { formatTime } from "../../../core/dates/format";
import { showConfirm } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { orRenew } from "../../../core/http/lost/lostAnswers";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { OrderApi } from "../../../school/order/OrderApi";
import { refreshOrders } from "../../../school/order/orderBeans";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { Cover } from "../../../ui/cards/Cover";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import type { ExchangeRecordBean } from "../IntegralApi";
import { Points } from "../Points";
import { getOrderEndTime, getStatusName, isOnItsWay } from "./recordTexts";

/** Something that the learner's points have bought. */
export function ExchangeRecord({ record }: { record: ExchangeRecordBean }) {
  // shop_type shapes the card. A course gets a wide cover of 102 by 68, everything else an upright
  // one of 66 by 92. The coupon's icon stands in only when the type is NONE and there is no
  // cover_img. Goods leave out the line on validity. The price is kept in hundredths, so a
  // product_price of 20000 reads as 200 points.
  const { cover_img, shop_type, logistics_number } = record;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.note}>兑换时间：{formatTime(record.created_at)}</Text>
        <Text style={styles.state}>{getStatusName(record)}</Text>
      </View>
      <View style={styles.about}>
        <Cover
          url={cover_img}
          style={shop_type === ShopTypeEnum.CLASS_COURSE ? styles.cover : styles.upright}
        >
          {shop_type === ShopTypeEnum.NONE && !cover_img ? <Coupon /> : null}
        </Cover>
        <View style={styles.column}>
          <Text style={styles.name} numberOfLines={2}>
            {record.product_name}
          </Text>
          <View style={styles.foot}>
            <Points count={record.product_price / 100} />
            {isOnItsWay(record) ? (
              <View style={styles.buttons}>
                <Button
                  size="small"
                  style={styles.button}
                  onPress={() => routeTo("orderLogisticsDetail", { logistics_number })}
                >
                  物流详情
                </Button>
                <Button
                  size="small"
                  type="ghost"
                  style={styles.button}
                  onPress={() => confirmReceipt(record.order_id)}
                >
                  确认收货
                </Button>
              </View>
            ) : null}
          </View>
        </View>
      </View>
      {shop_type === ShopTypeEnum.GOODS ? null : (
        <Text style={[styles.note, styles.validity]}>{getOrderEndTime(record)}</Text>
      )}
    </View>
  );
}

/** Coupons have no picture of their own. */
const Coupon = () => (
  <View style={[globalStyles.flex, globalStyles.center]}>
    <Image picture="module_integral_icon_coupon_title" style={styles.coupon} />
  </View>
);

/**
 * Asks first, because confirming completes the order; a refusal ends here and sends nothing.
 * refreshOrders has to wait for the school's answer, or the lists could fetch the order in its old
 * state and go on offering the button.
 */
const confirmReceipt = errand(async (_, id: Id) => {
  if (!(await showConfirm({ message: "确认收货后，订单将会完成，是否确认？" }))) return;
  await orRenew(OrderApi.confirmShip(id));
  refreshOrders();
});

/**
 * The automatic top margin pushes the foot to the bottom of the column, level with the end of the
 * cover. It may wrap, so on a narrow screen the two buttons move below the points instead of being
 * squeezed; a minWidth of 0 lets them be as small as their text and padding allow.
 */
const styles = ScaledStyleSheet.create({
  card: {
    flexGrow: 1,
    marginTop: 10,
    marginHorizontal: 10,
    padding: 15,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  head: { ...globalStyles.rowItemBetweenCenter, gap: 10 },
  note: { fontSize: 12, lineHeight: 18, color: globalColors.quietColor },
  state: { fontSize: 13, lineHeight: 18, color: globalColors.mainTextColor },
  about: { flexDirection: "row", marginTop: 12 },
  cover: { width: 102, height: 68 },
  upright: { width: 66, height: 92 },
  column: { flex: 1, marginLeft: 12 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: "bold", color: globalColors.titleColor },
  foot: {
    ...globalStyles.rowItemBetweenCenter,
    flexWrap: "wrap",
    gap: 8,
    marginTop: "auto",
    paddingTop: 8,
  },
  buttons: { flexDirection: "row", gap: 8 },
  button: { minWidth: 0, paddingHorizontal: 10 },
  coupon: { width: 38, height: 36 },
  validity: { marginTop: 10, textAlign: "right" },
});
