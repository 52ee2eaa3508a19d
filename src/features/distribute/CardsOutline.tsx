/*
 * Draws one blank white card for each given height, scaled by `adapterSize`, and reports the page
 * as busy to assistive technology. The height is also the key, so the heights in one list have to
 * differ.
 */
import { View } from "react-native";
import { formColumn } from "../../core/style/column";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";

/** The outline of a page of cards, until their content comes. */
export const CardsOutline = ({ heights }: { heights: number[] }) => (
  <View style={styles.page} accessible aria-busy aria-label="数据正在加载中">
    {heights.map((height) => (
      <View key={height} style={[styles.card, { height: adapterSize(height) }]} />
    ))}
  </View>
);

const styles = ScaledStyleSheet.create({
  page: { flex: 1, gap: 10, paddingTop: 10, paddingHorizontal: 15 },
  card: { ...formColumn, borderRadius: 8, backgroundColor: "#fff" },
});
