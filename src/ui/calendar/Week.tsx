/*
 * Draws one row of seven days and decides how each looks and whether it can be pressed. `Week`
 * works out a state for each day from its month, the limits and today; `Day` lets a selected
 * marking override that state and uses the result as a key into the styles. Both are memoised,
 * `Week` with its own comparison, so that a new selection redraws few rows. This relies on dates,
 * markings and callbacks keeping their identity while nothing changes.
 */
import { memo } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { isIOS, isPad, isWeb } from "../../core/platform/platform";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { type CalendarDate, calendarText, isSameMonth, weekNumber } from "./calendarDates";
import { SIDE_SPACE } from "./sizes";
import { type CalendarTheme, themed } from "./theme";

export interface Marking {
  /** A dot below the number. */
  marked?: boolean;
  selected?: boolean;
}

/** By day, "yyyy-MM-dd". */
export type MarkedDates = Record<string, Marking>;

/** What month pages and the week row take alike. */
export interface DayInputs {
  markedDates?: MarkedDates;
  /** Leaves the places of other months' days empty. */
  hideExtraDays?: boolean;
  /**
   * Turns off each day, whatever `minDate` and `maxDate` say.
   */
  disabledByDefault?: boolean;
  /** Days outside of these can't be chosen. */
  minDate?: string;
  maxDate?: string;
  onDayPress?: (date: CalendarDate) => void;
  theme?: CalendarTheme;
}

interface Props extends DayInputs {
  days: CalendarDate[];
  /** The month that the week is shown for. */
  month: CalendarDate;
  today: string;
  showWeekNumbers?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Seven days side by side. Of the three months that are drawn, only the weeks that change are drawn anew. */
export const Week = memo(function Week(props: Props) {
  const { days, month, today, showWeekNumbers, style, ...inputs } = props;
  const { markedDates, hideExtraDays, onDayPress, theme } = inputs;
  const styles = stylesOf(theme);
  return (
    <View style={[styles.week, style]}>
      {showWeekNumbers ? (
        <View style={styles.column}>
          <Text style={[styles.text, styles.disabledText]}>{weekNumber(days)}</Text>
        </View>
      ) : null}
      {days.map((date) => {
        // For instance 30 June in the first row of July 2024, where weeks begin on Sunday.
        const isExtra = !isSameMonth(date, month);
        // Kept apart from `isExtra`: a day of another month looks disabled but can still be
        // chosen, unless it is off as well. The disabled look also goes before that of today.
        const isOff = Boolean(inputs.disabledByDefault) || !isBetween(date, inputs);
        return (
          <View key={date.dateString} style={styles.column}>
            {isExtra && hideExtraDays ? null : (
              <Day
                date={date}
                state={isExtra || isOff ? "disabled" : date.dateString === today ? "today" : ""}
                marking={markedDates?.[date.dateString]}
                styles={styles}
                isOff={isOff}
                onPress={onDayPress}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}, isAsBefore);

/**
 * Compares the inputs by identity, except for `markedDates`: that object is new after each
 * selection, so only the markings of these seven days count. Moving from 12 to 19 June thus
 * redraws two rows of a month. A marking changed in place would go unseen; it has to be replaced
 * by a new object.
 */
function isAsBefore(last: Props, next: Props): boolean {
  const hasSameMark = ({ dateString }: CalendarDate) =>
    last.markedDates?.[dateString] === next.markedDates?.[dateString];
  // Takes the names from both sides, so an input that was dropped counts as a change too.
  return (Object.keys({ ...last, ...next }) as (keyof Props)[]).every((name) =>
    name === "markedDates" ? next.days.every(hasSameMark) : last[name] === next[name],
  );
}

/**
 * Compares text, which works because "yyyy-MM-dd" sorts by date. Both limits are included: with a
 * `minDate` of "2024-06-10", 9 June is off and 10 June is not. A limit that is missing or empty
 * sets no bound.
 */
const isBetween = ({ dateString }: CalendarDate, { minDate, maxDate }: DayInputs) =>
  !(minDate && dateString < minDate) && !(maxDate && dateString > maxDate);

interface DayProps {
  date: CalendarDate;
  /**
   * The look without a selection; an empty string adds no style.
   */
  state: "" | "today" | "disabled";
  marking?: Marking;
  styles: ReturnType<typeof stylesOf>;
  /** Can't be chosen. */
  isOff: boolean;
  onPress?: (date: CalendarDate) => void;
}

const Day = memo(function Day({ date, state, marking, styles, isOff, onPress }: DayProps) {
  // A selected day looks selected even if it is today or disabled.
  const look = marking?.selected ? "selected" : state;
  // Serves long presses as well, so a finger that rests too long still chooses the day.
  const press = () => onPress?.(date);
  return (
    <Touchable
      label={calendarText(date, "yyyy年M月d日")}
      // A button in a browser is pressed, not selected.
      {...{ [isWeb() ? "aria-pressed" : "aria-selected"]: look === "selected" }}
      clickEnable={!isOff}
      style={[styles.base, look && styles[look]]}
      onPress={press}
      onLongPress={press}
    >
      <Text style={[styles.text, look && styles[`${look}Text`]]}>{date.day}</Text>
      <View
        style={[styles.dot, marking?.marked && styles.visibleDot, look && styles[`${look}Dot`]]}
      />
    </Touchable>
  );
});

/**
 * `Day` finds styles by name: each look needs an entry of its own, one ending in `Text` and one in
 * `Dot`, even if empty like `disabled`. The dot takes up its space at opacity 0, so marking a day
 * shifts nothing. The look's dot comes last in the list, and its colour wins over that of
 * `visibleDot`.
 */
const stylesOf = themed("stylesheet.day.basic", (theme) => {
  const isTablet = isPad();
  const mark = { borderRadius: isTablet ? 15 : 8 };
  return ScaledStyleSheet.create({
    week: { flexDirection: "row", paddingHorizontal: SIDE_SPACE },
    column: { flex: 1, alignItems: "center" },
    base: { width: isTablet ? 45 : 34, height: isTablet ? 45 : 34, alignItems: "center" },
    text: {
      marginTop: isTablet ? (isIOS() ? 11 : 9) : isIOS() ? 6 : 5,
      lineHeight: 20,
      fontSize: theme.textDayFontSize,
      fontFamily: theme.textDayFontFamily,
      fontWeight: theme.textDayFontWeight,
      color: theme.dayTextColor,
      ...theme.textDayStyle,
    },
    selected: { backgroundColor: theme.selectedDayBackgroundColor, ...mark },
    selectedText: { color: theme.selectedDayTextColor },
    today: { backgroundColor: theme.todayBackgroundColor, ...mark },
    todayText: { color: theme.todayTextColor, android: isTablet ? {} : { marginTop: 6 } },
    disabled: {},
    disabledText: { color: theme.textDisabledColor },

    dot: {
      width: isTablet ? 8 : 4,
      height: isTablet ? 8 : 4,
      marginTop: isTablet ? 4 : 1,
      borderRadius: isTablet ? 4 : 2,
      opacity: 0,
      ...theme.dotStyle,
    },
    visibleDot: { opacity: 1, backgroundColor: theme.dotColor },
    selectedDot: { backgroundColor: theme.selectedDotColor },
    todayDot: { backgroundColor: theme.todayDotColor ?? theme.dotColor },
    disabledDot: { backgroundColor: theme.disabledDotColor ?? theme.dotColor },
  });
});
