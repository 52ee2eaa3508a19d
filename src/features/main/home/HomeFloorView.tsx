/*
 * Draws a book floor as a white card, with a heading line above a grid of covers. It keeps no
 * state: the texts and covers come in as one prop, and a press hands the id of the cover's entry
 * to the route that shows the selection.
 */
import { View } from "react-native";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Cover } from "../../../ui/cards/Cover";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import type { BookFloor } from "./convertIndexData";

/**
 * Two full lines of three. Of a floor with eight entries, the last two are left out.
 */
const MOST = 6;

/** The book floor: pictures, three in a row, that open a selection each. */
export function HomeFloorView({ data: { name, subheading, floor } }: { data: BookFloor }) {
  // The covers have no text of their own, so each label is built from the floor's name and the
  // place counted from one: the third is the name followed by 3. The id serves as key and must be
  // unique within the floor.
  return (
    <View style={styles.box}>
      <View style={globalStyles.rowItemCenter}>
        <Image picture="module_main_icon_home_floor" style={styles.icon} />
        <Text style={styles.name} role="heading" numberOfLines={1}>
          {name}
        </Text>
        {subheading ? <View style={styles.divider} /> : null}
        <Text style={styles.subheading} numberOfLines={1}>
          {subheading}
        </Text>
      </View>
      <View style={styles.cards}>
        {floor.slice(0, MOST).map(({ id, card_wap_img }, index) => (
          <Touchable
            key={id}
            style={styles.card}
            label={`${name} ${index + 1}`}
            onPress={() => routeTo("homeFloorDetail", { id })}
          >
            <Cover url={card_wap_img} style={styles.picture} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * Three cards of 33.33% make 99.99% and fit in one line, while a width rounded up to 34% would
 * push the third down. The 3 above the grid adds to each card's own 12, so the covers begin 15
 * below the heading.
 */
const styles = ScaledStyleSheet.create({
  box: {
    marginTop: 12,
    paddingVertical: 15,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  icon: { width: 24, height: 24, marginLeft: 6 },
  name: {
    flexShrink: 1,
    marginLeft: 6,
    fontSize: 18,
    fontWeight: "600",
    color: globalColors.titleColor,
  },
  divider: { width: 1, height: 15, marginHorizontal: 8, backgroundColor: globalColors.splitLine },
  subheading: { flexShrink: 1, fontSize: 12, color: globalColors.quietColor },
  cards: { flexDirection: "row", flexWrap: "wrap", marginTop: 3 },
  card: { width: "33.33%", marginTop: 12, alignItems: "center" },
  picture: { width: 99, height: 68, borderRadius: 8 },
});
