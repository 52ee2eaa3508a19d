/*
 * Draws the bought item with its price, and a stepper for the number of pieces. A press on either
 * Step calls store.setNum with the present number plus or minus one; the observer then draws the
 * number again from order.num. The limits are kept here by switching off the button that would
 * pass them.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { PricedItemBean } from "../../../school/pay/payBeans";
import { Cover } from "../../../ui/cards/Cover";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { Card } from "../../../ui/page/Card";
import { Amount } from "../../../ui/price/Amount";
import { Row } from "../parts";
import type { PayConfirmStore } from "./PayConfirmStore";

interface Props {
  store: PayConfirmStore;
  item: PricedItemBean;
}

/** Goods and e-books. Of goods the learner can buy several. */
export const PayBook = observer(function PayBook({ store, item }: Props) {
  // The press handlers below read order.num when the press comes, not when the card is drawn, so a
  // quick second press starts from the number the store holds by then.
  const { order, goodsPrice, maxNum } = store;
  return (
    <Card>
      <View style={styles.item}>
        <Cover url={item.cover_img} style={styles.cover} />
        <View style={styles.text}>
          <Text style={styles.title} numberOfLines={2}>
            {item.title}
          </Text>
          <View style={globalStyles.rowItemBetweenCenter}>
            <Amount price={goodsPrice} isNeedShowFree isEntityPrice />
            <Text style={globalStyles.quietText}>x{order.num}</Text>
          </View>
        </View>
      </View>
      <Row label="购买数量">
        <Step
          sign="-"
          label="减少"
          isEnd={order.num <= 1}
          onPress={() => store.setNum(order.num - 1)}
        />
        <Text style={styles.num} aria-live="polite">
          {order.num}
        </Text>
        <Step
          sign="+"
          label="增加"
          isEnd={order.num >= maxNum}
          onPress={() => store.setNum(order.num + 1)}
        />
      </Row>
    </Card>
  );
});

interface StepProps {
  sign: string;
  label: string;
  /**
   * Switches the button off and greys its sign. With a maxNum of 5, minus is off at 1 and plus at
   * 5; with a maxNum of 1 both are off.
   */
  isEnd: boolean;
  onPress: () => void;
}

/**
 * Knows neither store nor limits: the caller decides what a press does and when the end is
 * reached. The sign is what is seen, while the label names the button in words, as a bare + or -
 * says little when read aloud.
 */
const Step = ({ sign, label, isEnd, onPress }: StepProps) => (
  <Touchable
    label={label}
    clickEnable={!isEnd}
    style={styles.step}
    onPress={() => {
      // Returns nothing, so that the next press counts at once, and needn't wait for this one's price.
      onPress();
    }}
  >
    <Text style={[styles.sign, isEnd && styles.end]}>{sign}</Text>
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  item: { flexDirection: "row", gap: 12, marginBottom: 12 },
  cover: { width: 80, height: 80 },
  text: { flex: 1, justifyContent: "space-between" },
  title: globalStyles.cardTitle,
  step: {
    ...globalStyles.center,
    width: 32,
    height: 32,
    borderRadius: 4,
    backgroundColor: globalColors.backgroundColor,
  },
  sign: { fontSize: 18, color: globalColors.titleColor },
  end: { color: "#c0c0c0" },
  num: { minWidth: 40, textAlign: "center", fontSize: 15, color: globalColors.titleColor },
});
