import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import type { ViewStyle } from "react-native";
import { globalColors } from "../../core/style/colors";
import { CalendarProvider } from "./CalendarProvider";
import { type CalendarDate, schoolToday } from "./calendarDates";
import { ExpandableCalendar } from "./ExpandableCalendar";
import type { MarkedDates } from "./Week";

interface Props {
  ref?: Ref<StudyCalenderHandle>;
  markedDates?: MarkedDates;
  /** The selected day, "yyyy-MM-dd". A new one moves the selection. */
  currentDay: string;
  /** Another day is selected. */
  onDayPress?: (day: string) => void;
  /** Another month is on show. */
  onScrollDateChange?: (month: CalendarDate) => void;
  onScrollViewHeightChange?: (height: number) => void;
  /** A month on white, which doesn't fold to a week. */
  disablePan?: boolean;
}

export interface StudyCalenderHandle {
  backToToday: () => void;
}

/** The calendar of lessons: it marks the days that hold something, and folds to the week of the selected one. */
export function StudyCalenderView({
  ref,
  markedDates,
  currentDay,
  onDayPress,
  onScrollDateChange,
  onScrollViewHeightChange,
  disablePan = false,
}: Props) {
  const [day, setDay] = useState(currentDay);
  const selected = useRef(currentDay);
  const select = (next: string) => {
    if (next === selected.current) return;
    selected.current = next;
    setDay(next);
    onDayPress?.(next);
  };
  useEffect(() => {
    selected.current = currentDay;
    setDay(currentDay);
  }, [currentDay]);
  useImperativeHandle(ref, () => ({ backToToday: () => select(schoolToday()) }));
  return (
    <CalendarProvider
      date={day}
      onDateChanged={select}
      onMonthChange={onScrollDateChange}
      style={ownHeight}
    >
      <ExpandableCalendar
        firstDay={1}
        monthFormat="yyyy年MM月"
        hideKnob
        allowShadow={false}
        disablePan={disablePan}
        markedDates={markedDates}
        theme={theme}
        onMonthChange={onScrollDateChange}
        onCalendarLayout={onScrollViewHeightChange}
      />
    </CalendarProvider>
  );
}

const ownHeight: ViewStyle = { flex: -1 };

const theme = {
  todayBackgroundColor: globalColors.mainColorLight1,
  textDayFontWeight: "400",
  textMonthFontWeight: "500",
} as const;
