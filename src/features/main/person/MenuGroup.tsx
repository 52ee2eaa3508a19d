/*
 * Draws one titled box of shortcuts, four to a row. A press hands the whole item to
 * `personStore.itemClick`, which decides where it leads. Over each icon sits a `RedDot`, which
 * finds its own number in the learner's store by the item's route.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { globalStore } from "../../../school/globalStore";
import { type GroupKey, GroupName, type UserItem } from "../../../school/person/userItems";
import { Badge } from "../../../ui/kit/Badge";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";

/**
 * The title depends on `group` alone; nothing here checks that the items belong to it.
 */
interface Props {
  group: GroupKey;
  /**
   * The route is the key of a cell, so two items of one box must not share it.
   */
  items: UserItem[];
}

/** Shortcuts to the learner's records of one kind. */
export const MenuGroup = ({ group, items }: Props) => (
  <View style={[column, styles.place]}>
    <View style={styles.box}>
      <Text style={styles.title} role="heading">
        {GroupName[group]}
      </Text>
      <View style={styles.cells}>
        {items.map((item) => (
          <Touchable
            key={item.route}
            style={styles.cell}
            onPress={() => globalStore.personStore.itemClick(item)}
          >
            <View>
              <Image picture={item.icon} style={styles.icon} resizeMode="contain" />
              <RedDot route={item.route} />
            </View>
            <Text style={styles.name} numberOfLines={1}>
              {item.title}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  </View>
);

/** Marks an entry behind which something waits for the learner. */
const RedDot = observer(function RedDot({ route }: { route: string }) {
  // The numbers are read here and not in `MenuGroup`, which is no observer. When one of them
  // changes, the dots are redrawn and the grid around them isn't.
  const { unReadMsgCount, homeWorkNumber } = globalStore.learner;
  // The keys must equal the routes of the items. For a route that isn't listed, `Badge` receives
  // undefined; what a missing or zero number looks like is left to `Badge`.
  const waiting: Record<string, number | undefined> = {
    messageList: unReadMsgCount,
    homework: homeWorkNumber,
  };
  return <Badge dot corner size={8} text={waiting[route]} style={styles.dot} />;
});

/**
 * A width of 25% puts four cells in a row, so a fifth item wraps to the next one. The negative
 * offsets move the dot slightly beyond the icon's corner.
 */
const styles = ScaledStyleSheet.create({
  place: { marginBottom: 12, paddingHorizontal: 15 },
  box: { paddingTop: 15, paddingBottom: 5, borderRadius: 8, backgroundColor: "#fff" },
  title: { marginLeft: 15, fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
  cells: { flexDirection: "row", flexWrap: "wrap" },
  cell: { width: "25%", alignItems: "center", paddingVertical: 14 },
  icon: { width: 32, height: 32 },
  dot: { top: -3, right: -4 },
  name: { marginTop: 8, fontSize: 13, color: globalColors.contentColor },
});
