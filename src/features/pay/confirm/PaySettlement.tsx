/*
 * Lists what makes up the price of an order, from the total through shipping and deductions to the
 * amount due. Nothing is added up here: the store supplies both sums and the priced info, and this
 * view only decides which lines appear. A line appears if the order's kind allows it or if its sum
 * isn't zero.
 */
import { observer } from "mobx-react-lite";
import { globalStore } from "../../../school/globalStore";
import { ShopTypeEnum, WITH_MEMBER_PRICE } from "../../../school/order/orderVocabulary";
import { OrderTypeReqEnum } from "../../../school/pay/PayConfirmBean";
import { Amount } from "../../../ui/price/Amount";
import { Row, RowCard } from "../parts";
import type { PayConfirmStore } from "./PayConfirmStore";

const { PERIODS_PACKAGE, VIP, PAPER_PACKAGE, EXAM, LESSON } = ShopTypeEnum;
const WITHOUT_COUPON: number[] = [PERIODS_PACKAGE, VIP, PAPER_PACKAGE, EXAM, LESSON];

/** The sums, line by line. Whatever changes the sum has its line, even if the school has switched it off. */
export const PaySettlement = observer(function PaySettlement({
  store,
}: {
  store: PayConfirmStore;
}) {
  const { order, info, checkedCoupon, total, amountDue } = store;
  const { configStore } = globalStore;
  const isEntityPrice = order.isEntityGoods;
  // An order of several items takes its coupon sum from the priced info, any other from the
  // checked coupon, with 0 if none is checked.
  const coupon = order.isMultiItem ? info.coupon_price : (checkedCoupon?.discounted_price ?? 0);
  // This alone doesn't hide the line. With the switch off and a coupon sum of 10 the line still
  // appears; with the switch on and a sum of 0 it appears for the kinds that may have a coupon.
  const mayHaveCoupon =
    configStore.getSwitch("coupon") &&
    !WITHOUT_COUPON.includes(order.type) &&
    order.order_type !== OrderTypeReqEnum.ClockIn;
  const mayHaveMemberPrice = configStore.getSwitch("vip") && WITH_MEMBER_PRICE.has(order.type);
  return (
    <RowCard>
      <Row label="合计">
        <Amount price={total} isEntityPrice={isEntityPrice} />
      </Row>
      {order.type === ShopTypeEnum.GOODS || info.ship_price ? (
        <Row label="运费">
          <Amount price={info.ship_price} isEntityPrice={isEntityPrice} />
        </Row>
      ) : null}
      {order.discountId ? (
        <Row label="联报优惠">
          <Amount price={info.discount_price} isDeduction isEntityPrice={isEntityPrice} />
        </Row>
      ) : null}
      {mayHaveCoupon || coupon ? (
        <Row label="优惠券金额">
          <Amount price={coupon} isDeduction isEntityPrice={isEntityPrice} />
        </Row>
      ) : null}
      {mayHaveMemberPrice || info.vip_discount ? (
        <Row label="会员优惠">
          <Amount price={info.vip_discount} isDeduction isEntityPrice={isEntityPrice} />
        </Row>
      ) : null}
      <Row label="应付金额">
        <Amount price={amountDue} isEntityPrice={isEntityPrice} />
      </Row>
    </RowCard>
  );
});
