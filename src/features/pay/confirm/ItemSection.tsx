/*
 * Picks a card layout for the order's items and shows titles, amounts and, for some kinds, a
 * coupon row. ItemSection looks at the order in a fixed sequence of checks and hands the store and
 * an item to one of the card components. Some kinds list the whole of info.items, others show the
 * first item alone. Amounts come from the item or from info, depending on the card. Pressing a
 * coupon row opens the choice for that very item.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { getExamListTimeShowRule } from "../../../core/dates/ranges";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../../school/common/constants";
import { ShopType, ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { OrderTypeReqEnum } from "../../../school/pay/PayConfirmBean";
import type { PricedItemBean } from "../../../school/pay/payBeans";
import { Label } from "../../../ui/cards/Label";
import { Image } from "../../../ui/kit/Image";
import { TagText } from "../../../ui/kit/TagText";
import { Text } from "../../../ui/kit/Text";
import { Card } from "../../../ui/page/Card";
import { Amount } from "../../../ui/price/Amount";
import { Row, Value } from "../parts";
import { couponNameOf, showItemCoupons } from "./itemCoupons";
import { PayBook } from "./PayBook";
import type { PayConfirmStore } from "./PayConfirmStore";

interface Props {
  store: PayConfirmStore;
  item: PricedItemBean;
}

const { VIP, PAPER_PACKAGE, EXAM, LESSON } = ShopTypeEnum;
/**
 * Widened to number[], so that includes can be asked about a plain number.
 */
const ALONE: number[] = [VIP, PAPER_PACKAGE, EXAM, LESSON];

/** What is bought, laid out by its kind. */
export const ItemSection = observer(function ItemSection({ store }: Pick<Props, "store">) {
  const { order, info } = store;
  // An empty list renders nothing; past this check the single-item cards can rely on having an
  // item.
  const [first] = info.items;
  if (!first) return null;
  // Takes the component itself, not an element, so that a fresh element with the item's id as key
  // can be made per item. PayDiscount and PayPackage fit because their props are the same as those
  // of PayPeriod.
  const each = (Item: typeof PayPeriod) =>
    info.items.map((item) => <Item key={item.id} store={store} item={item} />);

  // The sequence matters, as an order can meet several conditions. Goods, e-books and lesson
  // packages are settled by type first; then a discountId wins over a course package and over the
  // remaining types. An order of type CLASSES with a discountId, for instance, is drawn by
  // PayDiscount for its items, not by PayClasses.
  if (order.type === ShopTypeEnum.GOODS || order.type === ShopTypeEnum.EBOOK)
    return <PayBook store={store} item={first} />;
  if (order.type === ShopTypeEnum.PERIODS_PACKAGE) return each(PayPeriod);
  if (order.discountId) return each(PayDiscount);
  if (order.order_type === OrderTypeReqEnum.CoursePackage) return each(PayPackage);
  if (order.type === ShopTypeEnum.CLASSES) return <PayClasses store={store} item={first} />;
  if (ALONE.includes(order.type)) return <PayVip store={store} item={first} />;
  // Whatever matched no check above ends here, so a new shop type gets this card until it has a
  // branch of its own.
  return <PayNormal store={store} item={first} />;
});

/**
 * Shows paid_price, unlike the other cards, which show price. With a product_number of 10 the row
 * is labelled 10课时.
 */
const PayPeriod = ({ store, item }: Props) => (
  <Card>
    <Text style={styles.title}>{item.title}</Text>
    <Row label={`${item.product_number}课时`}>
      <Amount
        price={item.paid_price}
        color={globalColors.mainColor}
        isNeedShowFree
        isEntityPrice={store.order.isEntityGoods}
      />
    </Row>
  </Card>
);

/** One course of a joint enrolment. */
const PayDiscount = observer(function PayDiscount({ store, item }: Props) {
  // The full price and the joint discount stand apart: the discount is drawn as a deduction and
  // isn't subtracted from the price above it.
  const { isEntityGoods: isEntityPrice } = store.order;
  return (
    <Card>
      <View style={styles.head}>
        <Text style={[styles.title, globalStyles.flex]}>{item.title}</Text>
        <Amount price={item.price} isNeedShowFree isEntityPrice={isEntityPrice} />
      </View>
      <Row label="联报优惠">
        <Amount price={item.discount_price} isDeduction isEntityPrice={isEntityPrice} />
      </Row>
      <Row label="优惠券" onPress={() => showItemCoupons(store, item)}>
        <Value>{couponNameOf(store, item)}</Value>
      </Row>
    </Card>
  );
});

/** One course of a course package. */
const PayPackage = observer(function PayPackage({ store, item }: Props) {
  return (
    <Card>
      <Text style={styles.title}>{item.title}</Text>
      <View style={styles.price}>
        <Amount price={item.price} isNeedShowFree isEntityPrice={store.order.isEntityGoods} />
      </View>
      <Row label="选择优惠券" onPress={() => showItemCoupons(store, item)}>
        <Value>{couponNameOf(store, item)}</Value>
      </Row>
    </Card>
  );
});

const PayClasses = ({ store, item }: Props) => (
  <Card>
    <Text style={styles.title}>{item.title}</Text>
    <View style={styles.price}>
      <Amount price={item.price} isEntityPrice={store.order.isEntityGoods} />
    </View>
  </Card>
);

/** Memberships, paper packages, exams and micro-lessons. */
const PayVip = observer(function PayVip({ store, item }: Props) {
  // The amount is info.price, that of the order, while the title comes from the item.
  const { order, info } = store;
  const isInPerson = info.in_offline_test === YesOrNoEnum.YES;
  // Empty for an exam without a fixed time.
  const time = isInPerson ? getExamListTimeShowRule(info.start_time, info.end_time) : "";
  // An empty time becomes null here, because React Native allows no bare string within a View. An
  // order type without a name in ShopType is tagged 试卷.
  return (
    <Card>
      <TagText
        tags={[<KindTag key="kind" text={ShopType[order.type] ?? "试卷"} />]}
        lineHeight={adapterSize(22)}
        style={styles.title}
      >
        {item.title}
      </TagText>
      {time ? <Text style={styles.time}>{time}</Text> : null}
      <View style={styles.price}>
        <Amount price={info.price} isNeedShowFree isEntityPrice={order.isEntityGoods} />
      </View>
    </Card>
  );
});

/** Courses of all types, one-to-one lessons and clock-in challenges. */
const PayNormal = observer(function PayNormal({ store, item }: Props) {
  const { order, info, clockinTitle } = store;
  const isClockIn = order.order_type === OrderTypeReqEnum.ClockIn;
  // A shop_type of 0 or none falls back to the type of the order.
  const kind = ShopType[item.shop_type || order.type];
  // A tag that doesn't apply is left as false in the list, so TagText must cope with false
  // entries. The keys are needed because the tags are array elements.
  const tags = [
    item.has_coupon ? (
      <Image key="coupon" picture="module_common_icon_coupon" style={styles.coupon} alt="可用券" />
    ) : (
      false
    ),
    kind ? <KindTag key="kind" text={kind} /> : false,
  ];
  // A clock-in challenge drops both tags and takes its title from the store, not from the item. A
  // section_num of 12 gives 共12课时, while 0 gives an empty text, not a 0; the Text itself stays in
  // the row beside the amount.
  return (
    <Card>
      <TagText tags={isClockIn ? [] : tags} lineHeight={adapterSize(22)} style={styles.title}>
        {isClockIn ? clockinTitle : item.title}
      </TagText>
      <View style={[globalStyles.rowItemBetweenCenter, styles.price]}>
        <Text style={globalStyles.quietText}>
          {item.section_num ? `共${item.section_num}课时` : ""}
        </Text>
        <Amount price={info.price} isEntityPrice={order.isEntityGoods} />
      </View>
    </Card>
  );
});

const KindTag = ({ text }: { text: string }) => (
  <Label text={text} fontSize={11} color={globalColors.mainTextColor} style={styles.kind} />
);

const styles = ScaledStyleSheet.create({
  head: { flexDirection: "row", alignItems: "flex-start", gap: 12, marginBottom: 6 },
  title: globalStyles.cardTitle,
  time: { marginTop: 6, fontSize: 12, color: globalColors.quietColor },
  price: { marginTop: 8, alignItems: "flex-end" },
  coupon: { width: 19, height: 18, marginRight: 6 },
  kind: {
    height: 18,
    marginRight: 6,
    borderRadius: 3,
    backgroundColor: globalColors.mainColorLight1,
  },
});
