/*
 * Lets the learner choose an exam place and then go on to its seats, or finish if the school
 * assigns them. The sheet itself is a plain component; the list items and the bottom bar are
 * observers, so they follow the choice while it is open. A press on an item writes to the store at
 * once, and the button at the bottom only decides where to go next. Closing the sheet therefore
 * keeps the choice.
 */
import { observer } from "mobx-react-lite";
import { useWindowDimensions, View } from "react-native";
import {
  closeModal,
  IMAGE_MODAL_KEY,
  showBottomModal,
  showToast,
} from "../../../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../../../core/style/colors";
import { ScaledStyleSheet } from "../../../../core/style/ScaledStyleSheet";
import type { ExamPlaceBean } from "../../../../school/pay/payBeans";
import { Button } from "../../../../ui/kit/Button";
import { Text } from "../../../../ui/kit/Text";
import { Touchable } from "../../../../ui/kit/Touchable";
import { BottomListModalView } from "../../../../ui/page/BottomListModalView";
import type { ExamRoomStore } from "./ExamRoomStore";
import { addressOf, ChosenPlace, TickMark } from "./parts";
import { SeatSheet } from "./SeatSheet";

interface Props {
  store: ExamRoomStore;
}

/** The places where the exam can be sat. */
export function PlaceSheet({ store }: Props) {
  // The sheet takes between two and seven tenths more or less of the window as set below: in one
  // 800 high it is at least 320 and at most 560.
  const { height } = useWindowDimensions();
  const { info, isSeatPicked } = store;
  return (
    <BottomListModalView
      title={info.items[0]?.title ?? ""}
      data={info.place_list}
      renderItem={({ item }) => <ExamOfflineItem store={store} place={item} />}
      ListHeaderComponent={
        <View style={[globalStyles.rowItemBetweenCenter, styles.header]}>
          <Text style={globalStyles.titleText}>选择考点</Text>
          <Text style={globalStyles.quietText}>
            {isSeatPicked ? "自主选择座位" : "随机分配座位"}
          </Text>
        </View>
      }
      BottomComponent={<ExamOfflineBottomView store={store} />}
      topStyle={styles.top}
      listStyle={styles.list}
      rootStyle={{ minHeight: (height * 2) / 5, maxHeight: (height * 7) / 10 }}
    />
  );
}

const ExamOfflineItem = observer(function ExamOfflineItem({
  store,
  place,
}: Props & { place: ExamPlaceBean }) {
  // Compared by id, because a new price replaces the records: the store's place may then be
  // another object than the one in this list.
  const isChosen = store.place?.id === place.id;
  return (
    <Touchable
      role="checkbox"
      aria-checked={isChosen}
      style={styles.place}
      onPress={() => store.togglePlace(place)}
    >
      <View style={globalStyles.flex}>
        <Text style={globalStyles.titleText}>{place.name}</Text>
        <Text style={styles.address}>{addressOf(place)}</Text>
      </View>
      <TickMark isTicked={isChosen} />
    </Touchable>
  );
});

/**
 * The button only looks switched off without a place. It can still be pressed, so that the learner
 * is told what to do.
 */
const ExamOfflineBottomView = observer(function ExamOfflineBottomView({ store }: Props) {
  const { place, isSeatPicked } = store;
  // The place comes first, since the seat sheet draws its rooms from it. That sheet opens under a
  // key of its own and leaves this one open beneath, which lets its back button return here. Where
  // seats are assigned, the place is enough and this sheet closes.
  const goOn = () => {
    if (!place) showToast("请选择考点！");
    else if (isSeatPicked) showBottomModal(<SeatSheet store={store} />, {}, IMAGE_MODAL_KEY);
    else closeModal();
  };
  return (
    <View style={styles.bottom}>
      {place ? (
        <ChosenPlace place={place} />
      ) : (
        <Text style={globalStyles.normalText}>请选择考点</Text>
      )}
      <Button type="primary" style={[styles.button, !place && styles.off]} onPress={goOn}>
        {isSeatPicked ? "下一步" : "确定"}
      </Button>
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  top: { marginBottom: 15 },
  list: { paddingHorizontal: 15 },
  header: { marginBottom: 10 },
  place: {
    ...globalStyles.rowItemCenter,
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: globalColors.backgroundColor,
  },
  address: { marginTop: 4, fontSize: 12, color: globalColors.quietColor },
  bottom: { gap: 12, paddingTop: 15, paddingHorizontal: 15 },
  button: { alignSelf: "stretch" },
  off: { borderColor: "#cfcfcf", backgroundColor: "#cfcfcf" },
});
