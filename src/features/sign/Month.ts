import { dateOf, schoolToday } from "../../ui/calendar/calendarDates";

/** A month of the calendar; `month` counts from 1. */
export interface Month {
  year: number;
  month: number;
}

const monthOf = (date: Date): Month => ({
  year: date.getFullYear(),
  month: date.getMonth() + 1,
});

/** This month at the school, whose days count for the sign-in. */
export const thisMonth = (): Month => dateOf(schoolToday());

export const shift = ({ year, month }: Month, months: 1 | -1): Month =>
  monthOf(new Date(year, month - 1 + months));

export const daysIn = ({ year, month }: Month): number => new Date(year, month, 0).getDate();

/** The weekday of its first day, 0 for Sunday. */
export const firstWeekday = ({ year, month }: Month): number =>
  new Date(year, month - 1, 1).getDay();
