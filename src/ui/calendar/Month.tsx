/*
 * Lays out the weeks of one month as rows of equal height and passes the inputs for days on to
 * each `Week`.
 */
import { memo, useMemo } from "react";
import { View } from "react-native";
import { type CalendarDate, schoolToday, weeksOf } from "./calendarDates";
import { WEEK_STEP } from "./sizes";
import { type DayInputs, Week } from "./Week";

export interface MonthInputs extends DayInputs {
  /** 0 for Sunday to 6 for Saturday. */
  firstDay?: number;
  showWeekNumbers?: boolean;
}

/** What a month takes of all that a calendar is given. */
export const daysOf = ({
  firstDay,
  showWeekNumbers,
  markedDates,
  hideExtraDays,
  disabledByDefault,
  minDate,
  maxDate,
  onDayPress,
  theme,
}: MonthInputs): MonthInputs => ({
  firstDay,
  showWeekNumbers,
  markedDates,
  hideExtraDays,
  disabledByDefault,
  minDate,
  maxDate,
  onDayPress,
  theme,
});

interface Props extends MonthInputs {
  month: CalendarDate;
}

/** The weeks of a month. */
export const Month = memo(function Month({ month, firstDay, ...inputs }: Props) {
  // Keeps the arrays of days the same between renders; `Week` compares them by identity and would
  // otherwise redraw each time.
  const weeks = useMemo(() => weeksOf(month, firstDay), [month, firstDay]);
  return weeks.map((days) => (
    <View key={days[0]?.dateString} style={step}>
      <Week days={days} month={month} today={schoolToday()} {...inputs} />
    </View>
  ));
});

/**
 * The calendar around it counts its height and slide in these steps, so rows of another height
 * would misplace the selected week.
 */
const step = { height: WEEK_STEP };
