/*
 * Draws one duration with its price as a card that acts as a radio button. The parent owns the
 * choice: it passes isActive in and learns of a press through onPress. The active state changes
 * colours and weight, while the structure stays the same.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { VipPrice, type VipPriceItemBean, VipPriceType } from "../../school/vip/vipVocabulary";
import { GradientView } from "../../ui/kit/GradientView";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { PriceView } from "../../ui/price/PriceView";
import { gold } from "./gold";

interface Props {
  data: VipPriceItemBean;
  isActive: boolean;
  /**
   * VipPeriods stores the price and scrolls the strip in answer to this.
   */
  onPress: () => void;
}

/** For how long, and for how much. */
export function VipPriceItem({ data, isActive, onPress }: Props) {
  const { type, type_open_number, price } = data;
  // The measure word 个 belongs to months, as in 3个月, and is left out before the word for year. The
  // inactive card gets a gradient from white to white, so one component serves both states.
  return (
    <Touchable role="radio" aria-checked={isActive} onPress={onPress}>
      <GradientView
        colors={isActive ? [gold.light, gold.rich] : ["#fff", "#fff"]}
        angle={300}
        style={[styles.card, isActive && styles.active]}
      >
        <Text style={[styles.period, isActive && styles.activePeriod]}>
          {type_open_number}
          {type === VipPriceType.YEAR ? "" : "个"}
          {VipPrice[type]}
        </Text>
        <View style={[styles.body, isActive && styles.activeBody]}>
          <PriceView
            price={price}
            fontSize={24}
            color={gold.dark}
            freeStyle={styles.free}
            isEntityPrice
          />
        </View>
      </GradientView>
    </Touchable>
  );
}

/**
 * The body's radius of 9 is the card's 10 less its border of 1, so the corners fit inside each
 * other. The border is there in both states and changes just its colour.
 */
const styles = ScaledStyleSheet.create({
  // A long price widens it.
  card: {
    minWidth: 90,
    height: 120,
    borderWidth: 1,
    borderColor: globalColors.splitLine,
    borderRadius: 10,
  },
  active: { borderColor: gold.rich },
  period: {
    fontSize: 14,
    lineHeight: 38,
    textAlign: "center",
    color: globalColors.contentColor,
  },
  activePeriod: { fontWeight: "bold", color: gold.dark },
  body: { ...globalStyles.center, flex: 1, paddingHorizontal: 6, borderRadius: 9 },
  activeBody: { backgroundColor: "#FFFAF0" },
  free: { fontSize: 20, color: gold.dark },
});
