/*
 * Draws a room as a grid of rows and places, and reports a press on a free seat through `onPick`.
 * The room's measures set the number of cells, and each cell is looked up among the known seats,
 * so gaps in the room stay visible as cells without a seat. Each cell gets one look, which chooses
 * its colours, its spoken name and whether it can be pressed. The grid holds no state: the picked
 * seat comes in from outside.
 */
import { ScrollView, useWindowDimensions, View, type ViewStyle } from "react-native";
import { globalColors, globalStyles } from "../../../../core/style/colors";
import { formColumn } from "../../../../core/style/column";
import { ScaledStyleSheet } from "../../../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../../../school/common/constants";
import type { ExamRoomBean, SeatBean } from "../../../../school/pay/payBeans";
import { Text } from "../../../../ui/kit/Text";
import { Touchable } from "../../../../ui/kit/Touchable";

const GAP = 20;
const ROW_GAP = 12;
/** Rooms with more seats in a row scroll sideways. */
const FITTING = 6;

interface Props {
  room: ExamRoomBean;
  /** The learner's seat. */
  seat: SeatBean | undefined;
  onPick: (seat: SeatBean) => void;
}

/**
 * The dash keeps the keys apart: without it row 1, place 11 and row 11, place 1 would both be
 * "111". The same text is shown on the seat.
 */
const placeOf = (x: number, y: number) => `${x}-${y}`;

/**
 * Seats are counted from 1, so 3 gives 1, 2, 3.
 */
const from1To = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

export function SeatGrid({ room, seat, onPick }: Props) {
  const window = useWindowDimensions();
  const width = Math.min(window.width, formColumn.maxWidth);
  const { area_x, area_y } = room;
  const isWide = area_y > FITTING;
  // At a width of 375, four seats in a row get (375 - 33 - 60) / 4, rounded down to 70. The 133 is
  // 33 plus five gaps of 20, so rows of more than six keep the width that six would have, here 40,
  // and scroll. The height, here 24.2, doesn't depend on the length of the row. `GAP` has to match
  // the gap in `styles.row`.
  const cell = {
    width: Math.floor(isWide ? (width - 133) / 6 : (width - 33 - GAP * (area_y - 1)) / area_y),
    height: (0.6 * (width - 133)) / 6,
  };
  // Found by position in one step, instead of searching the list for every cell. If two records
  // share a position, the later one counts.
  const seats = new Map(room.seat.map((known) => [placeOf(known.seat_x, known.seat_y), known]));

  return (
    <ScrollView style={styles.grid} contentContainerStyle={{ paddingVertical: ROW_GAP }}>
      <ScrollView horizontal contentContainerStyle={styles.room}>
        <View style={{ gap: ROW_GAP }}>
          {from1To(area_x).map((x) => (
            <View key={x} style={styles.row}>
              {from1To(area_y).map((y) => {
                const known = seats.get(placeOf(x, y));
                // The first test matters while no seat is picked: a cell without a seat would
                // otherwise equal the missing `seat` and count as picked.
                const isPicked = known !== undefined && known === seat;
                return (
                  <Seat
                    key={y}
                    place={placeOf(x, y)}
                    size={cell}
                    look={known ? (isPicked ? "picked" : lookOf(known)) : "none"}
                    onPress={() => known && !isPicked && onPick(known)}
                  />
                );
              })}
            </View>
          ))}
        </View>
      </ScrollView>
    </ScrollView>
  );
}

type Look = "taken" | "picked" | "free" | "none";

/**
 * Knows nothing of the learner's own pick, so the grid has to test for that first.
 */
const lookOf = ({ is_select }: SeatBean): Look =>
  is_select === YesOrNoEnum.YES ? "taken" : "free";

const NAMES: Record<Look, string> = {
  taken: "已被占用",
  picked: "已选",
  free: "可选",
  none: "无座位",
};

interface SeatProps {
  /** Row and place in it. */
  place: string;
  size: ViewStyle;
  look: Look;
  onPress: () => void;
}

/**
 * Only a free seat takes a press, so pressing the picked one again doesn't give it up. `size`
 * comes last in the styles because it depends on the window.
 */
const Seat = ({ place, size, look, onPress }: SeatProps) => (
  <Touchable
    label={`${place} ${NAMES[look]}`}
    clickEnable={look === "free"}
    style={[styles.seat, looks[look], size]}
    onPress={onPress}
  >
    <Text style={[styles.label, labels[look]]}>{place}</Text>
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  grid: { flexGrow: 0, flexShrink: 1 },
  room: { flexGrow: 1, justifyContent: "center", paddingHorizontal: 16 },
  row: { flexDirection: "row", gap: GAP },
  seat: {
    ...globalStyles.center,
    borderWidth: 1,
    borderRadius: 4,
    // Its colours say whether it is free, also where the browser chooses all others.
    web: { forcedColorAdjust: "none" },
  },
  label: { fontSize: 11, color: globalColors.contentColor },
});

/**
 * Keyed by `Look`, as are `NAMES` and `labels`: a new look needs an entry in all three.
 */
const looks = ScaledStyleSheet.create({
  taken: { borderColor: globalColors.mainColor, backgroundColor: globalColors.mainColorLight1 },
  picked: { borderColor: globalColors.mainColor, backgroundColor: globalColors.mainColor },
  free: { borderColor: globalColors.splitLineDark, backgroundColor: "#fff" },
  none: { borderColor: "#f2f2f2", backgroundColor: "#f2f2f2" },
});

const labels = ScaledStyleSheet.create({
  taken: { color: globalColors.mainColor },
  picked: { color: "#fff" },
  free: {},
  none: { color: "#c8c8c8" },
});
