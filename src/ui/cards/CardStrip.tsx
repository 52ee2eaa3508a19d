import { Fragment, type ReactNode, useRef } from "react";
import { ScrollView, type ScrollViewInstance } from "react-native";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { useMouseScroll } from "../kit/useMouseScroll";

interface Props<Item> {
  items: readonly Item[];
  /** Between two cards, before scaling. */
  gap: number;
  /** Lies on white and closes a floor of the home page. */
  isFloor?: boolean;
  children: (item: Item) => ReactNode;
}

/** Cards side by side, to be pushed along with a finger. */
export function CardStrip<Item>({ items, gap, isFloor = false, children }: Props<Item>) {
  const strip = useRef<ScrollViewInstance>(null);
  useMouseScroll(strip);
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={isFloor && styles.floor}
      contentContainerStyle={[styles.cards, isFloor && styles.inset, { gap: adapterSize(gap) }]}
    >
      {items.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a floor may hold the same thing twice
        <Fragment key={index}>{children(item)}</Fragment>
      ))}
    </ScrollView>
  );
}

const styles = ScaledStyleSheet.create({
  floor: { backgroundColor: "#fff", borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  cards: { paddingTop: 20, paddingBottom: 10, paddingRight: 12 },
  inset: { paddingHorizontal: 18 },
});
