import { type ReactNode, useRef } from "react";
import { ScrollView, type ScrollViewInstance } from "react-native";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { useMouseScroll } from "../kit/useMouseScroll";

interface Props {
  /** Between two cards, before scaling. */
  gap: number;
  /** Lies on white and closes a floor of the home page. */
  isFloor?: boolean;
  children: ReactNode;
}

/** Cards side by side, to be pushed along with a finger. */
export function CardStrip({ gap, isFloor = false, children }: Props) {
  const strip = useRef<ScrollViewInstance>(null);
  useMouseScroll(strip);
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={isFloor && styles.floor}
      contentContainerStyle={[styles.cards, { gap: adapterSize(gap) }]}
    >
      {children}
    </ScrollView>
  );
}

const styles = ScaledStyleSheet.create({
  floor: { backgroundColor: "#fff", borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  cards: { paddingTop: 20, paddingBottom: 10, paddingHorizontal: 18 },
});
