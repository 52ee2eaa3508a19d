/*
 * Draws the cards of the order detail page, which all read one `OrderDetailStore`. The sections
 * only read the store; what the user can change, such as the address, is reached through a route,
 * and the sole local state is whether the parcels are unfolded. Each section is an `observer`, so
 * it follows the observable values that it reads while rendering. The sections for parcels,
 * address and exam place return null where the order has nothing for them, so a page can place
 * them without checking first. Small helpers below them format amounts and refund tags.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { formatTime } from "../../../core/dates/format";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { fullAddress } from "../../../school/address/AddressItemBean";
import { YesOrNoEnum } from "../../../school/common/constants";
import { globalStore } from "../../../school/globalStore";
import { isSent, type LogisticsBean, type OrderItemBean } from "../../../school/order/orderBeans";
import {
  OrderTypeRespEnum,
  PayType,
  ShopStatus,
  ShopStatusEnum,
  ShopTypeEnum,
  WITH_MEMBER_PRICE,
} from "../../../school/order/orderVocabulary";
import { Addressee } from "../../../ui/address/Addressee";
import { Cover } from "../../../ui/cards/Cover";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { Card } from "../../../ui/page/Card";
import { Amount } from "../../../ui/price/Amount";
import { PriceView } from "../../../ui/price/PriceView";
import { OrderTitle } from "../OrderTitle";
import { AmountItem, Fact, FormItem } from "../parts";
import type { OrderDetailStore } from "./OrderDetailStore";
import { validityOf } from "./validityOf";

/**
 * The sections take the store and not the order, so that `order` is read inside the observer and a
 * replaced order reaches them.
 */
interface Props {
  store: OrderDetailStore;
}

/**
 * Shows the first parcel and hides the others behind a link. With three parcels, one card entry
 * and the link are drawn at first; after a press all three are there and the link is gone. Nothing
 * folds them again until the component is mounted anew.
 */
export const SectionLogistics = observer(function SectionLogistics({ store }: Props) {
  const [isOpen, setOpen] = useState(false);
  const { logistics_info: parcels } = store.order;
  // This return must stay below `useState`: React needs the same hooks in each render, and parcels
  // may appear when an order is loaded later.
  if (parcels.length === 0) return null;
  return (
    <Card>
      {(isOpen ? parcels : parcels.slice(0, 1)).map((parcel, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a parcel may have no number yet, and the list never changes
        <View key={index} style={index > 0 && styles.next}>
          <Parcel parcel={parcel} />
        </View>
      ))}
      {parcels.length > 1 && !isOpen ? (
        <Touchable style={styles.more} onPress={() => setOpen(true)}>
          <Text style={styles.link}>查看更多</Text>
        </Touchable>
      ) : null}
    </Card>
  );
});

/**
 * Treats an empty parcel number as not yet picked up: the number is replaced by a notice, the
 * company by dashes, and there is no link, since the logistics page needs the number for its
 * request.
 */
const Parcel = observer(function Parcel({ parcel }: { parcel: LogisticsBean }) {
  const { logistics_no } = parcel;
  // A missing `other_setting` counts as switched off, because undefined is not 1.
  const isTraced = globalStore.configStore.configs.other_setting?.logistics_switch === 1;
  return (
    <>
      <Fact label="物流单号：">
        <Text style={styles.text} selectable>
          {logistics_no || "待揽收"}
        </Text>
        {logistics_no && isTraced ? (
          <Touchable
            onPress={() => routeTo("orderLogisticsDetail", { logistics_number: logistics_no })}
          >
            <Text style={styles.link}>查看物流</Text>
          </Touchable>
        ) : null}
      </Fact>
      <Fact label="物流公司：">{logistics_no ? parcel.logistics_name : "--"}</Fact>
      <Fact label="收货人：">{parcel.consignee}</Fact>
      <Fact label="手机号：">{parcel.mobile}</Fact>
      <Fact label="收货地址：">{fullAddress(parcel)}</Fact>
      <Fact label="物料内容：">{parcel.material_content}</Fact>
    </>
  );
});

export const SectionAddress = observer(function SectionAddress({ store }: Props) {
  // Two ids are in play: `id` is that of the order and `address_id` that of the address. The edit
  // route expects the address as `id` and the order as `orderId`.
  const { address_info: address, address_id, id } = store.order;
  // The fields of the address are read only once `isSent` has accepted it; otherwise the card,
  // with its edit button, is left out.
  if (!isSent(address)) return null;
  return (
    <Card style={styles.address}>
      <Image picture="module_common_ic_address" style={styles.pin} />
      <View style={globalStyles.flex}>
        <Addressee
          name={address.consignee || "无名氏"}
          mobile={address.consignee_mobile}
          place={fullAddress(address)}
        />
      </View>
      <Touchable
        label="修改地址"
        style={styles.edit}
        onPress={() => routeTo("addressEdit", { id: address_id, orderId: id })}
      >
        <Image picture="module_order_icon_order_detail_address" style={styles.pen} />
      </Touchable>
    </Card>
  );
});

/** How much there is of a course, or of a package of them. */
function amountText({ order, shopType }: OrderDetailStore): string {
  const { items, order_type } = order;
  // The comparison depends on the numeric order of the enum: any value up to `PICTURE_CLASS`,
  // except `OTO_CLASS`, counts as a course here, and so would a new one added below it. An order
  // without items has the type 0, which is why the next line checks the length before it reads an
  // item.
  const isCourse = shopType <= ShopTypeEnum.PICTURE_CLASS && shopType !== ShopTypeEnum.OTO_CLASS;
  // This comes before the package check, so a package with just one course shows its lessons: 12
  // periods give 共12课时. With three courses the next line gives 共3门课程.
  if (isCourse && items.length === 1) return `共${items[0]?.periods_num}课时`;
  return order_type === OrderTypeRespEnum.COURSE_PACKAGE ? `共${items.length}门课程` : "";
}

/**
 * Goods show cover, unit price and count of the first item, while other orders show a tagged title
 * and the original price of the whole order. The rows for payment time and method are left out as
 * long as their values are falsy, and a payment type without a name leaves its row blank.
 */
export const SectionShopInfo = observer(function SectionShopInfo({ store }: Props) {
  const { order, shopType, title } = store;
  // Undefined for an order without items, hence the optional chaining below.
  const [first] = order.items;
  return (
    <Card>
      {shopType === ShopTypeEnum.GOODS ? (
        <View style={styles.goods}>
          <Cover url={first?.cover_img} style={styles.cover} />
          <Text style={[styles.name, globalStyles.flex]}>{title}</Text>
          <View style={styles.count}>
            <PriceView price={first?.product_price} isNeedShowFree={false} isEntityPrice />
            <Text style={styles.quiet}>x{first?.product_number}</Text>
          </View>
        </View>
      ) : (
        <>
          <OrderTitle
            spellId={order.spell_id}
            orderType={order.order_type}
            shopType={shopType}
            userNum={order.user_num}
            title={title}
          />
          <View style={styles.line}>
            <Text style={styles.quiet}>{amountText(store)}</Text>
            <Amount price={order.original_price} />
          </View>
        </>
      )}
      <View style={styles.facts}>
        <Fact label="订单编号：">{order.order_number}</Fact>
        <Fact label="下单时间：">{formatTime(order.created_at)}</Fact>
        {order.pay_time ? <Fact label="支付时间：">{formatTime(order.pay_time)}</Fact> : null}
        {order.pay_type ? <Fact label="支付方式：">{PayType[order.pay_type] ?? ""}</Fact> : null}
      </View>
    </Card>
  );
});

export const SectionShopDetail = observer(function SectionShopDetail({ store }: Props) {
  // `shopType` is that of the first item, and it picks one layout for the whole list. `Paid`, in
  // contrast, looks at the type of its own item.
  const { order, shopType } = store;
  // An item with a falsy id falls back to its index as key. The validity lines can be their own
  // keys, since `validityOf` returns at most two and they never read the same.
  return (
    <Card title={`商品明细（${order.items.length}）`}>
      {order.items.map((item, index) => (
        <View key={item.id || index} style={index > 0 && styles.next}>
          {shopType === ShopTypeEnum.PERIODS_PACKAGE ? (
            <>
              <Text style={styles.item}>{item.shop_name}</Text>
              <View style={styles.line}>
                <Text style={styles.quiet}>{item.product_number}课时</Text>
                <Paid item={item} />
              </View>
            </>
          ) : (
            <>
              <View style={styles.line}>
                <RefundTag status={item.shop_status} />
                <Text style={[styles.item, globalStyles.flex]}>{item.shop_name}</Text>
                <Paid item={item} />
              </View>
              {validityOf(item, order).map((text) => (
                <Text key={text} style={styles.quiet}>
                  {text}
                </Text>
              ))}
            </>
          )}
        </View>
      ))}
    </Card>
  );
});

const Paid = ({ item: { paid_price, shop_type } }: { item: OrderItemBean }) => (
  <Amount price={paid_price} isEntityPrice={shop_type === ShopTypeEnum.GOODS} />
);

/**
 * Items in any other status get no tag at all.
 */
const REFUNDS = new Set<number>([
  ShopStatusEnum.REFUND_APPLING,
  ShopStatusEnum.REFUNDING,
  ShopStatusEnum.REFUNDED,
]);

/**
 * A finished refund keeps the shape of the tag, but `refunded` stands later in the style array and
 * so replaces its background with the quiet colour.
 */
const RefundTag = ({ status }: { status: number }) =>
  REFUNDS.has(status) ? (
    <Text style={[styles.tag, status === ShopStatusEnum.REFUNDED && styles.refunded]}>
      {ShopStatus[status]}
    </Text>
  ) : null;

/**
 * Builds the bill from the full price down to what was paid. Deductions, deposit and refund have
 * lines of their own, which appear only where they apply, while the total and the paid amount are
 * always shown.
 */
export const SectionPrice = observer(function SectionPrice({ store }: Props) {
  const { order, shopType } = store;
  const [first] = order.items;
  const isGoods = shopType === ShopTypeEnum.GOODS;
  // For goods the total is worked out from the first item: a price of 1500 and a number of 2 give
  // 3000, and no items give 0. Other orders bring their total along.
  const total = isGoods
    ? (first?.product_price ?? 0) * (first?.product_number ?? 0)
    : order.original_price;
  // The school doesn't send what a member saved, be it on a higher membership, but the lines must add up. Gifts and
  // exchanges cost less for other reasons.
  const hasMemberPrice =
    order.order_type === OrderTypeRespEnum.NORMAL &&
    (WITH_MEMBER_PRICE.has(shopType) || shopType === ShopTypeEnum.VIP);
  // What the coupon doesn't explain is taken as the member's saving: a total of 10000, a coupon of
  // 1000 and an order price of 8500 leave 500. Zero or a negative rest draws no line.
  const memberDiscount = hasMemberPrice ? total - order.coupon_discount - order.order_price : 0;

  // The conditions are ternaries for a reason: with `&&`, a discount or refund of 0 would itself
  // become a child, and React Native fails on a bare number outside a text.
  return (
    <Card>
      <AmountItem label="合计：" price={total} isEntityPrice={isGoods} />
      {isGoods ? <AmountItem label="运费：" price={order.ship_price} isEntityPrice /> : null}
      {order.coupon_discount ? (
        <AmountItem
          label="优惠券："
          price={order.coupon_discount}
          isDeduction
          isEntityPrice={isGoods}
        />
      ) : null}
      {order.order_type === OrderTypeRespEnum.LIANBAO ? (
        <AmountItem
          label="联报优惠："
          price={order.other_discount}
          isDeduction
          isEntityPrice={isGoods}
        />
      ) : null}
      {memberDiscount > 0 ? (
        <AmountItem label="会员优惠：" price={memberDiscount} isDeduction />
      ) : null}
      <AmountItem
        label="实付金额："
        price={order.getRealPrice()}
        color={globalColors.priceColor}
        isEntityPrice={isGoods}
      />
      {order.join_offline_test === YesOrNoEnum.YES ? (
        <AmountItem
          label={order.isDepositBack() ? "线下考场押金（已退款）：" : "线下考场押金："}
          price={order.bet_price}
        />
      ) : null}
      {order.refund_price ? (
        <AmountItem
          label="退款金额："
          price={order.refund_price}
          color={globalColors.priceColor}
          isEntityPrice={isGoods}
        />
      ) : null}
    </Card>
  );
});

/**
 * Having signed up isn't enough: the card also waits for a place that `isSent` accepts. A `seat_x`
 * of 3 and a `seat_y` of 5 read 3排5列, and the address row is dropped if the address comes out
 * empty.
 */
export const SectionOfflineExamInfo = observer(function SectionOfflineExamInfo({ store }: Props) {
  const { place, join_offline_test } = store.order;
  if (join_offline_test !== YesOrNoEnum.YES || !isSent(place)) return null;
  return (
    <Card title="线下考点信息">
      <FormItem label="考点名称：">{place.place_name}</FormItem>
      <FormItem label="教室：">{place.room_name}</FormItem>
      <FormItem label="座位：">{`${place.seat_x}排${place.seat_y}列`}</FormItem>
      {fullAddress(place) ? <FormItem label="地址：">{fullAddress(place)}</FormItem> : null}
    </Card>
  );
});

/**
 * In `edit`, padding of 10 widens the touch area of the pen to 38 by 38, and the negative margins
 * take that space back at the top, right and bottom, so the card doesn't grow. `marginLeft`
 * overrides the general margin on its side.
 */
const styles = ScaledStyleSheet.create({
  text: { fontSize: 13, lineHeight: 20, color: globalColors.titleColor },
  quiet: { fontSize: 12, lineHeight: 20, color: globalColors.quietColor },
  link: { fontSize: 13, lineHeight: 20, color: globalColors.mainTextColor },
  next: { marginTop: 12, paddingTop: 12, borderTopWidth: 1, borderTopColor: "#f0f0f0" },
  more: { alignItems: "center", paddingTop: 10 },
  address: { flexDirection: "row", alignItems: "center" },
  pin: { width: 24, height: 24, marginRight: 12 },
  name: { ...globalStyles.cardTitle, flexShrink: 1 },
  edit: { alignSelf: "flex-start", margin: -10, marginLeft: 2, padding: 10 },
  pen: { width: 18, height: 18 },
  goods: { flexDirection: "row" },
  cover: { width: 72, height: 72, marginRight: 12, borderRadius: 6 },
  count: { alignItems: "flex-end", marginLeft: 12 },
  line: { ...globalStyles.rowItemBetweenCenter, gap: 10, marginTop: 4 },
  facts: { marginTop: 12, paddingTop: 8, borderTopWidth: 1, borderTopColor: "#f0f0f0" },
  item: { fontSize: 14, lineHeight: 22, fontWeight: "bold", color: globalColors.titleColor },
  tag: {
    paddingHorizontal: 5,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 18,
    color: "#fff",
    backgroundColor: globalColors.mainTextColor,
  },
  refunded: { backgroundColor: globalColors.quietColor },
});
