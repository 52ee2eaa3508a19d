/*
 * Draws one month as a grid of seven columns, where a day with a sign-in shows a coin and its
 * points instead of its number. The month on show and the points both live in the SignStore. The
 * arrows call its setMonth, which also loads that month's records, and the observer redraws the
 * grid when either changes. Empty cells before day 1 bring each day under its own weekday.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { daysIn, firstWeekday, shift } from "./Month";
import type { SignStore } from "./SignStore";

/**
 * Has to start with Sunday, because firstWeekday gives 0 for Sunday and its result is used as the
 * number of cells to skip.
 */
const WEEK = ["日", "一", "二", "三", "四", "五", "六"];

interface Props {
  store: SignStore;
}

/** A month with what each day has earned. */
export const SignCalendar = observer(function SignCalendar({ store }: Props) {
  const { month } = store;
  // December 2026 begins on a Tuesday: firstWeekday gives 2, and two empty cells push day 1 into
  // the third column.
  const blanks = Array.from({ length: firstWeekday(month) }, (_, index) => index);
  // These numbers serve as keys too. They overlap with those of the blanks, which React allows
  // because it compares keys within one array only.
  const days = Array.from({ length: daysIn(month) }, (_, index) => index + 1);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Arrow to="left" label="上个月" onPress={() => store.setMonth(shift(month, -1))} />
        <Text style={styles.month} role="heading" aria-live="polite">
          {month.year}年{month.month}月
        </Text>
        <Arrow to="right" label="下个月" onPress={() => store.setMonth(shift(month, 1))} />
      </View>
      <View style={styles.grid}>
        {WEEK.map((day) => (
          <View key={day} style={[styles.cell, styles.weekday]}>
            <Text style={styles.week}>{day}</Text>
          </View>
        ))}
        {blanks.map((blank) => (
          <View key={blank} style={styles.cell} />
        ))}
        {days.map((day) => (
          <Day key={day} day={day} points={store.pointsOf(day)} />
        ))}
      </View>
    </View>
  );
});

/**
 * Compares with undefined rather than testing for truth, so that a sign-in that earned 0 points
 * still gets its coin. The coin takes the place of the number, so the label has to name the day
 * for a screen reader. The points are read from the store in SignCalendar, which is why this needs
 * no observer.
 */
const Day = ({ day, points }: { day: number; points: number | undefined }) =>
  points === undefined ? (
    <View style={styles.cell}>
      <Text style={styles.day}>{day}</Text>
    </View>
  ) : (
    <View
      style={styles.cell}
      accessible
      role="img"
      aria-label={`${day}日已签到，获得${points}积分`}
    >
      <Image picture="module_sign_active" style={styles.coin} />
      <Text style={styles.points}>+{points}</Text>
    </View>
  );

interface ArrowProps {
  to: "left" | "right";
  label: string;
  onPress: () => void;
}

/**
 * `to` only picks the picture; the label and the handler go on to Touchable unchanged.
 */
const Arrow = ({ to, ...press }: ArrowProps) => (
  <Touchable style={styles.turn} {...press}>
    <Image picture={`module_sign_${to}`} style={styles.arrow} />
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  card: {
    alignSelf: "center",
    width: "90%",
    maxWidth: 640,
    minHeight: 200,
    paddingBottom: 12,
    borderRadius: 12,
    backgroundColor: "#fff",
    boxShadow: "0 2px 10px rgba(0, 0, 0, 0.06)",
  },
  head: { ...globalStyles.rowCenter, height: 48 },
  month: {
    width: 120,
    textAlign: "center",
    fontSize: 15,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  turn: { ...globalStyles.center, width: 44, height: "100%" },
  arrow: { width: 6.5, height: 11 },
  grid: { flexDirection: "row", flexWrap: "wrap" },
  // A seventh, rounded down: otherwise phones would wrap the seventh day into the next row.
  cell: { ...globalStyles.center, width: "14.28%", height: 50 },
  weekday: { height: 28 },
  week: { fontSize: 12, color: globalColors.quietColor },
  day: { fontSize: 15, color: globalColors.titleColor },
  coin: { width: 28, height: 28 },
  points: { fontSize: 12, lineHeight: 16, color: globalColors.mainTextColor },
});
