/*
 * Draws a strip of tabs that scrolls sideways, one for each room of the chosen place, with a badge
 * for the seats left. A press tells the store which room to show; the store's `room` then decides
 * which tab is selected here and which seats the sheet draws below. Without a chosen place the
 * strip is empty.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, View } from "react-native";
import { globalColors } from "../../../../core/style/colors";
import { ScaledStyleSheet } from "../../../../core/style/ScaledStyleSheet";
import { Image } from "../../../../ui/kit/Image";
import { Text } from "../../../../ui/kit/Text";
import { Touchable } from "../../../../ui/kit/Touchable";
import type { ExamRoomStore } from "./ExamRoomStore";

/** The rooms of a place, each with the seats that it has left. */
export const RoomTabs = observer(function RoomTabs({ store }: { store: ExamRoomStore }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tabs}
      role="tablist"
    >
      {store.place?.room.map((room) => {
        // Both records come from the same place in the store, so comparing the objects is enough.
        // Before any press the store falls back to the first room, which marks the first tab as
        // selected.
        const isShown = room === store.room;
        return (
          <Touchable
            key={room.id}
            role="tab"
            aria-selected={isShown}
            style={styles.tab}
            onPress={() => store.showRoom(room)}
          >
            <Text style={[styles.name, isShown && styles.shown]}>{room.room_name}</Text>
            <View style={styles.left}>
              <Text style={styles.leftText}>余{room.surplus_sum}</Text>
              <Image picture="module_pay_ic_arrow_left_bottom" style={styles.corner} />
            </View>
          </Touchable>
        );
      })}
    </ScrollView>
  );
});

/**
 * The badge sits at the top of its tab while the name keeps to the bottom. Its corner is 5 high
 * and placed 4 below the edge, so it overlaps the badge by 1 and leaves no slit.
 */
const styles = ScaledStyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, height: 36 },
  tabs: { gap: 20, paddingHorizontal: 15 },
  tab: { flexDirection: "row", alignItems: "flex-end", height: 30 },
  name: { fontSize: 15, lineHeight: 22, color: globalColors.contentColor },
  shown: { fontWeight: "bold", color: globalColors.titleColor },
  left: {
    alignSelf: "flex-start",
    marginLeft: 2,
    paddingHorizontal: 5,
    borderRadius: 7,
    backgroundColor: globalColors.redPoint,
  },
  leftText: { fontSize: 10, lineHeight: 14, color: "#fff" },
  corner: { position: "absolute", left: 4, bottom: -4, width: 6, height: 5 },
});
