import { formatInBeijing } from "../../core/dates/format";
import { schoolNow } from "../../core/dates/timeManager";

/** A day without a time, so that no time zone and no clock change can move it. A month is its first day. */
export interface CalendarDate {
  year: number;
  /** 1 to 12. */
  month: number;
  day: number;
  /** Milliseconds at midnight UTC. */
  timestamp: number;
  /** "yyyy-MM-dd" */
  dateString: string;
}

const DAY = 86_400_000;

function dateAt(timestamp: number): CalendarDate {
  const date = new Date(timestamp);
  return {
    year: date.getUTCFullYear(),
    month: date.getUTCMonth() + 1,
    day: date.getUTCDate(),
    timestamp,
    dateString: date.toISOString().slice(0, 10),
  };
}

/** Today at the school: all calendars show its days, not the device's. */
export const schoolToday = (): string => formatInBeijing(schoolNow(), "yyyy-MM-dd");

const MARKED = { marked: true };

/** The dots under days that hold something. They share one record, since a new one would draw its day anew. */
export const marksOn = (days: readonly string[]): Record<string, { marked: boolean }> =>
  Object.fromEntries(days.map((day) => [day, MARKED]));

/** "当日课程" for today, "03月05号" for any other day. */
export function dayTitle(day: string): string {
  const [, month, date] = day.split("-");
  return day === schoolToday() ? "当日课程" : `${month}月${date}号`;
}

/** The day of a text "yyyy-MM-dd", or today for any other. */
export function dateOf(text = ""): CalendarDate {
  const timestamp = Date.parse(text.slice(0, 10));
  return dateAt(Number.isNaN(timestamp) ? Date.parse(schoolToday()) : timestamp);
}

export const addDays = (date: CalendarDate, days: number): CalendarDate =>
  dateAt(date.timestamp + days * DAY);

/** The month of a date, or one before or after it. */
export const monthOf = ({ year, month }: CalendarDate, months = 0): CalendarDate =>
  dateAt(Date.UTC(year, month - 1 + months));

export const monthsBetween = (from: CalendarDate, to: CalendarDate): number =>
  (to.year - from.year) * 12 + to.month - from.month;

export const isSameMonth = (one: CalendarDate, other: CalendarDate): boolean =>
  monthsBetween(one, other) === 0;

/** 0 for Sunday to 6 for Saturday. */
export const weekdayOf = (date: CalendarDate): number => new Date(date.timestamp).getUTCDay();

/** How many days of its week lie before a date; `firstDay` is 0 for Sunday to 6 for Saturday. */
const daysBefore = (date: CalendarDate, firstDay: number) => (weekdayOf(date) - firstDay + 7) % 7;

/** The seven days of the week that holds a date. */
export function weekOf(date: CalendarDate, firstDay = 0): CalendarDate[] {
  const before = daysBefore(date, firstDay);
  return Array.from({ length: 7 }, (_, place) => addDays(date, place - before));
}

/** How many weeks, which begin on Monday, lie between two days "yyyy-MM-dd". */
export function weeksBetween(from: string, to: string): number {
  const [first, last] = [from, to].map((day) => weekOf(dateOf(day), 1)[0] as CalendarDate);
  return ((last as CalendarDate).timestamp - (first as CalendarDate).timestamp) / DAY / 7;
}

/** All weeks that hold a day of the month. */
export function weeksOf(month: CalendarDate, firstDay = 0): CalendarDate[][] {
  const first = monthOf(month);
  const days = (monthOf(month, 1).timestamp - first.timestamp) / DAY;
  const length = Math.ceil((daysBefore(first, firstDay) + days) / 7);
  return Array.from({ length }, (_, week) => weekOf(addDays(first, 7 * week), firstDay));
}

/** The number of a week in its year; the first one holds the year's first Thursday. */
export function weekNumber(week: CalendarDate[]): number {
  const thursday = week.find((date) => weekdayOf(date) === 4) as CalendarDate;
  return Math.floor((thursday.timestamp - Date.UTC(thursday.year, 0)) / DAY / 7) + 1;
}

const MONTHS = [
  "一月",
  "二月",
  "三月",
  "四月",
  "五月",
  "六月",
  "七月",
  "八月",
  "九月",
  "十月",
  "十一月",
  "十二月",
];
const WEEKDAYS = ["日", "一", "二", "三", "四", "五", "六"];

export const weekdayNames = (firstDay = 0): string[] => [
  ...WEEKDAYS.slice(firstDay),
  ...WEEKDAYS.slice(0, firstDay),
];

/** Tokens: yyyy, M or MM, d or dd, and MMM or MMMM for the month's name. */
export function calendarText(date: CalendarDate, pattern: string): string {
  return pattern.replace(/yyyy|M+|d+/g, (token) => {
    if (token.startsWith("MMM")) return MONTHS[date.month - 1] as string;
    const value = token.startsWith("y") ? date.year : token.startsWith("M") ? date.month : date.day;
    return String(value).padStart(token.length, "0");
  });
}
