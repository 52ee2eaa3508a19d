/** A month of the calendar; `month` counts from 1. */
export interface Month {
  year: number;
  month: number;
}

const DAYS = [31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];

const isLeap = (year: number) => (year % 4 === 0 && year % 100 !== 0) || year % 400 === 0;

export const daysIn = ({ year, month }: Month): number =>
  month === 2 && isLeap(year) ? 29 : (DAYS[month - 1] ?? 0);

/** The weekday of its first day, 0 for Sunday. */
export const firstWeekday = ({ year, month }: Month): number =>
  new Date(year, month - 1, 1).getDay();

export function shift({ year, month }: Month, months: 1 | -1): Month {
  const next = month + months;
  if (next < 1) return { year: year - 1, month: 12 };
  return next > 12 ? { year: year + 1, month: 1 } : { year, month: next };
}

export function thisMonth(): Month {
  const now = new Date();
  return { year: now.getFullYear(), month: now.getMonth() + 1 };
}
