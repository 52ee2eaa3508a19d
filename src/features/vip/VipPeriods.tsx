/*
 * Lists the chosen level's prices as a horizontal strip of cards, one of them marked. The choice
 * lives in the store, not here: a press writes it there, and the observer then draws the strip
 * with the new mark. The ref serves the scrolling.
 */
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { ScrollView, type ScrollViewInstance } from "react-native";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { VipPriceItemBean } from "../../school/vip/vipVocabulary";
import { useMouseScroll } from "../../ui/kit/useMouseScroll";
import { TitleContainer } from "../../ui/page/TitleContainer";
import { VipPriceItem } from "./VipPriceItem";
import { isSamePeriod, type VipStore } from "./VipStore";

/** For how long the chosen level can be had. */
export const VipPeriods = observer(function VipPeriods({ store }: { store: VipStore }) {
  const strip = useRef<ScrollViewInstance>(null);
  useMouseScroll(strip);
  const { curLevel, curPrice } = store;
  // The step of 100 is a card's minimum width of 90 plus the gap of 10. Index 3 scrolls by two
  // steps, so the card before the chosen one stays in view; wider cards make this approximate.
  const choose = (price: VipPriceItemBean, index: number) => {
    store.changeCurPrice(price);
    // Scrolls a card that was half hidden into view.
    strip.current?.scrollTo({ x: (index - 1) * adapterSize(100), animated: true });
  };
  // Type and number together identify a period, both in the key and in isSamePeriod. With curPrice
  // undefined no card is marked.
  return (
    <TitleContainer title="开通时长" rootStyle={styles.section} contentStyle={styles.content}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.periods}
        role="radiogroup"
        accessibilityLabel="开通时长"
      >
        {curLevel.price_data.map((price, index) => (
          <VipPriceItem
            key={`${price.type} ${price.type_open_number}`}
            data={price}
            isActive={isSamePeriod(price, curPrice)}
            onPress={() => choose(price, index)}
          />
        ))}
      </ScrollView>
    </TitleContainer>
  );
});

const styles = ScaledStyleSheet.create({
  section: { marginTop: 0, paddingBottom: 0 },
  content: { marginTop: 12, marginHorizontal: 0 },
  periods: { gap: 10, paddingHorizontal: 15 },
});
