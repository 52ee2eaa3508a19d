/*
 * Shows the amount due beside the submit button, and above them the discount rules of a joint
 * enrolment. Amounts and the waiting state are read from the checkout store, so the bar follows
 * its changes. Pressing the button hands over to a SubmitStore, which is given the same store and
 * the way to choose an address.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { type DiscountRuleBean, DiscountRuleTypeEnum } from "../../../school/pay/payBeans";
import { Button } from "../../../ui/kit/Button";
import { FirstMoment } from "../../../ui/kit/FirstMoment";
import { Text } from "../../../ui/kit/Text";
import { FooterButton } from "../../../ui/page/FooterButton";
import { SloganView } from "../../../ui/page/SloganView";
import { PriceView } from "../../../ui/price/PriceView";
import type { PayConfirmStore } from "./PayConfirmStore";
import { SubmitStore } from "./SubmitStore";

interface Props {
  store: PayConfirmStore;
  chooseAddress: () => void;
}

/** The bar at the foot: what is to be paid, and the button that places the order. */
export const PayButton = observer(function PayButton({ store, chooseAddress }: Props) {
  // Made once per mounted bar, so the submission survives new renderings. It keeps the store and
  // chooseAddress of the first rendering; later props don't reach it.
  const [submission] = useState(() => new SubmitStore(store, chooseAddress));
  // While isWaiting is true the button is both faded and disabled, so no order can be sent from
  // it. The rules need a discountId as well as a list that isn't empty; their keys join type and
  // condition, so that pair has to differ between rules.
  const { order, info, amountDue, isWaiting } = store;
  return (
    <>
      <SloganView needShowSchool />
      {order.discountId && info.discount.rules.length ? (
        <View style={styles.rules}>
          {info.discount.rules.map((rule) => (
            <Rule key={`${rule.type} ${rule.condition}`} rule={rule} />
          ))}
        </View>
      ) : null}
      <FooterButton>
        <View style={globalStyles.rowItemCenter}>
          <Text style={globalStyles.titleText}>应付金额：</Text>
          <PriceView
            price={amountDue}
            fontSize={20}
            isNeedShowFree={false}
            isEntityPrice={order.isEntityGoods}
          />
        </View>
        <Button
          type="primary"
          style={[styles.button, isWaiting && globalStyles.faded]}
          disabled={isWaiting}
          onPress={submission.submit}
        >
          提交订单
        </Button>
        <FirstMoment />
      </FooterButton>
    </>
  );
});

/**
 * The condition is a number of courses or an amount, depending on the type. For CountPrice, a
 * condition of 3 and a price of 5000 read 已满3门课程，优惠50. AmountPrice passes both numbers undivided
 * to PriceView. Other types are read as a rebate in percent of the price: 85 becomes 8.5折.
 */
const Rule = ({ rule: { type, condition, price, rebate } }: { rule: DiscountRuleBean }) => (
  <View style={globalStyles.rowCenter}>
    {type === DiscountRuleTypeEnum.CountPrice ? (
      <Text style={styles.rule}>
        已满{condition}门课程，优惠{price / 100}
      </Text>
    ) : type === DiscountRuleTypeEnum.AmountPrice ? (
      <>
        <Text style={styles.rule}>已满</Text>
        <PriceView price={condition} color={globalColors.priceColor} fontSize={12} />
        <Text style={styles.rule}>，优惠</Text>
        <PriceView price={price} color={globalColors.priceColor} fontSize={12} />
      </>
    ) : (
      <Text style={styles.rule}>
        已满{condition}门课程，打{rebate / 10}折
      </Text>
    )}
  </View>
);

const styles = ScaledStyleSheet.create({
  rules: { paddingVertical: 6, backgroundColor: "#FFF4EC" },
  rule: { fontSize: 12, lineHeight: 20, color: globalColors.priceColor },
  button: { minWidth: 120 },
});
