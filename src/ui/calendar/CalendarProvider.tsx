/*
 * Creates one `DateContext` for its lifetime, starting from today if `date` is empty, and passes
 * later changes of `date` into it.
 */
import { type ReactNode, useEffect, useRef, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { schoolToday } from "./calendarDates";
import { CalendarContext, DateContext, type DateListeners, UPDATE_SOURCES } from "./DateContext";
import { TodayButton, type TodayButtonInputs } from "./TodayButton";

export { UPDATE_SOURCES };

interface Props extends DateListeners, TodayButtonInputs {
  /** The selected day, "yyyy-MM-dd". A new one moves the selection. */
  date: string;
  showTodayButton?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Holds the selected day for the calendar inside it, and reports its changes. */
export function CalendarProvider(props: Props) {
  const { date, onDateChanged, onMonthChange, showTodayButton, style, children, ...button } = props;
  const [context] = useState(() => new DateContext(date || schoolToday()));
  // Replaced in each render, so a change of day calls the owner's newest handlers.
  context.listeners = { onDateChanged, onMonthChange };

  const known = useRef(date);
  useEffect(() => {
    // Skips the first run, and a rerun when a hidden screen is shown again, which would otherwise
    // undo a day chosen meanwhile. An owner that stores the reported day gets it reported once
    // more, as `propUpdate`.
    if (date === known.current) return;
    known.current = date;
    context.setDate(date, UPDATE_SOURCES.PROP_UPDATE);
  }, [date, context]);

  return (
    <CalendarContext value={context}>
      <View style={[fill, showTodayButton && { overflow: "hidden" }, style]}>
        {children}
        {showTodayButton ? <TodayButton {...button} /> : null}
      </View>
    </CalendarContext>
  );
}

const fill = { flex: 1 };
