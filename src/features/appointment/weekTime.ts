/*
 * Lays out fourteen days from this week's Monday and marks each against today. Dates are compared
 * as "yyyy-MM-dd" text, whose order is that of time thanks to the padded zeros.
 */
import {
  addDays,
  type CalendarDate,
  dateOf,
  schoolToday,
  weekOf,
} from "../../ui/calendar/calendarDates";

export interface DayEntry extends CalendarDate {
  /** From 1 for Monday. */
  weekday: number;
  isPast: boolean;
  isToday: boolean;
  isNextWeek: boolean;
}

export const WEEK = ["周一", "周二", "周三", "周四", "周五", "周六", "周日"] as const;

/** This week and the next, from Monday on. */
export function weekTime(today = schoolToday()): DayEntry[] {
  // With weeks from Monday, a Sunday such as 2024-02-25 closes its week at index 6.
  const thisWeek = weekOf(dateOf(today), 1);
  const nextWeek = thisWeek.map((date) => addDays(date, 7));
  return [...thisWeek, ...nextWeek].map((date, index) => ({
    ...date,
    weekday: (index % 7) + 1,
    isPast: date.dateString < today,
    isToday: date.dateString === today,
    isNextWeek: index >= 7,
  }));
}
