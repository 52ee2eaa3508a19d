/*
 * Draws one course or goods item of the points mall as a card with cover, name, price and a button
 * that opens its `integralGoods` page. The caller's `isGoods` flag, not the item's own type,
 * selects the cover's shape, the field for the name and whether an author may appear.
 */
import { View } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Cover } from "../../ui/cards/Cover";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import type { MallItemBean } from "./IntegralApi";
import { Points } from "./Points";

interface Props {
  /**
   * Has to match the item: the flag also picks which name field is read, and an item fills only
   * those of its own kind.
   */
  items: MallItemBean;
  /** Goods stand upright, and have an author. */
  isGoods: boolean;
}

/** A course or goods that points buy. */
export const MallsGoodsView = ({ items: item, isGoods }: Props) => {
  // `goods_type` travels along as the route's `type`, next to the id.
  const { id, goods_type: type, author, exchange_price } = item;
  // Courses and goods keep their names in different fields; the other one stays at its default, an
  // empty string.
  const name = isGoods ? item.goods_name : item.course_name;
  // The button reads the same on each card, so its label adds the item's name to tell them apart.
  // An empty author leaves no blank line.
  return (
    <View style={styles.card}>
      <Cover url={item.cover_img} style={isGoods ? styles.upright : styles.cover} />
      <View style={styles.column}>
        <Text style={styles.name} numberOfLines={2}>
          {name}
        </Text>
        {isGoods && author ? (
          <Text style={styles.author} numberOfLines={1}>
            {author}
          </Text>
        ) : null}
        <View style={styles.foot}>
          <Points count={exchange_price} />
          <Touchable
            style={styles.pill}
            label={`去兑换 ${name}`}
            onPress={() => routeTo("integralGoods", { id, type })}
          >
            <Text style={styles.pillText}>去兑换</Text>
          </Touchable>
        </View>
      </View>
    </View>
  );
};

/**
 * The automatic top margin of `foot` keeps price and button at the bottom of the column, level
 * with the lower edge of a cover that is taller than the texts.
 */
const styles = ScaledStyleSheet.create({
  card: {
    flexDirection: "row",
    marginHorizontal: 15,
    marginTop: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: "#fff",
    boxShadow: "0 2px 10px rgba(0, 0, 0, 0.05)",
  },
  cover: { width: 102, height: 68 },
  upright: { width: 86, height: 121 },
  column: { flex: 1, marginLeft: 12 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: "bold", color: globalColors.titleColor },
  author: { marginTop: 4, fontSize: 12, lineHeight: 17, color: globalColors.quietColor },
  foot: { ...globalStyles.rowItemBetweenCenter, marginTop: "auto", paddingTop: 8 },
  pill: {
    ...globalStyles.center,
    height: 26,
    paddingHorizontal: 12,
    borderRadius: 13,
    borderWidth: 1,
    borderColor: globalColors.mainColor,
  },
  pillText: { fontSize: 12, color: globalColors.mainTextColor },
});
