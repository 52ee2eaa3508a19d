/*
 * Lets the learner switch between the rooms of the chosen place, pick a seat and confirm it. The
 * tabs and the grid write to the store at once, and this sheet reads the result back for the tag
 * and the button. Confirming only closes the sheets, so going back keeps a seat that was already
 * picked.
 */
import { observer } from "mobx-react-lite";
import { useWindowDimensions, View } from "react-native";
import { closeImageSelectModal, closeModal } from "../../../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../../../core/style/colors";
import { ScaledStyleSheet } from "../../../../core/style/ScaledStyleSheet";
import { Button } from "../../../../ui/kit/Button";
import { Text } from "../../../../ui/kit/Text";
import { Sheet } from "../../../../ui/page/Sheet";
import type { ExamRoomStore } from "./ExamRoomStore";
import { ChosenPlace } from "./parts";
import { RoomTabs } from "./RoomTabs";
import { SeatGrid } from "./SeatGrid";

/** The rooms of the chosen place, with their seats. Opens above the sheet of the places. */
export const SeatSheet = observer(function SeatSheet({ store }: { store: ExamRoomStore }) {
  const { height } = useWindowDimensions();
  // `seat` is missing also when a new price shows the picked one as taken; the button then turns
  // grey again.
  const { info, place, room, seat, seatText } = store;
  const back = () => closeImageSelectModal();
  // Does nothing without a seat, though the grey button can be pressed. Otherwise it closes this
  // sheet and then the one of the places beneath, where `back` closes only this one.
  const finish = () => {
    if (!seat) return;
    closeImageSelectModal();
    closeModal();
  };
  // The key gives each room a grid of its own, so scrolling in one room doesn't carry over to the
  // next. Until a tab or seat is pressed the tag may have no seat text and shows the room's name.
  return (
    <Sheet
      title={info.items[0]?.title}
      onClose={back}
      style={{ minHeight: height / 2.25, maxHeight: height * 0.8 }}
    >
      <RoomTabs store={store} />
      {room ? <SeatGrid key={room.id} room={room} seat={seat} onPick={store.pickSeat} /> : null}
      <View style={styles.bottom}>
        <View style={styles.choice}>
          {place ? <ChosenPlace place={place} /> : null}
          <View style={styles.tag}>
            <Text style={styles.tagText}>{seatText || room?.room_name}</Text>
          </View>
        </View>
        <View style={styles.buttons}>
          <Button style={globalStyles.flex} onPress={back}>
            上一步
          </Button>
          <Button type="primary" style={[globalStyles.flex, !seat && styles.off]} onPress={finish}>
            确定
          </Button>
        </View>
      </View>
    </Sheet>
  );
});

const styles = ScaledStyleSheet.create({
  bottom: { gap: 12, marginTop: "auto", paddingTop: 12, paddingHorizontal: 15 },
  choice: { ...globalStyles.rowItemCenter, gap: 12 },
  tag: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: globalColors.mainColorLight1,
  },
  tagText: { fontSize: 12, color: globalColors.mainTextColor },
  buttons: { flexDirection: "row", gap: 12 },
  off: { borderColor: "#cfcfcf", backgroundColor: "#cfcfcf" },
});
