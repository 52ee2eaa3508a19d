import type { StyleProp, ViewStyle } from "react-native";
import { dateOf, schoolToday, weekOf } from "./calendarDates";
import { HEADER_HEIGHT } from "./sizes";
import { type DayInputs, Week } from "./Week";

interface Props extends DayInputs {
  /** A day of the week that is shown. */
  current: string;
  firstDay?: number;
  style?: StyleProp<ViewStyle>;
}

/** What a folded calendar shows. */
export function WeekRow({ current, firstDay, style, ...inputs }: Props) {
  const date = dateOf(current);
  return (
    <Week
      days={weekOf(date, firstDay)}
      month={date}
      today={schoolToday()}
      style={[row, style]}
      {...inputs}
    />
  );
}

const row = { height: HEADER_HEIGHT };
