import { format, formatInBeijing, schoolTime } from "./format";
import { schoolNow } from "./timeManager";

/** Ranges and countdowns as the app shows them. Times are Unix seconds unless said otherwise. */

const FULL = "yyyy/MM/dd hh:mm:ss";
const TO_MINUTE = "yyyy/MM/dd hh:mm";
const CHINESE_TO_MINUTE = "yyyy年MM月dd日 hh:mm";

/** In the device's time, as the next one: for what has happened, not for what the school has planned. */
export const formatDate = (milliseconds: number, pattern = FULL): string =>
  format(new Date(milliseconds), pattern);

/** The server sends some times as text, hence the conversion. */
export const formatDateSecond = (seconds: number, pattern = FULL): string =>
  format(Number(seconds), pattern);

export const getCalendarByTimeStamp = (seconds: number): Date => new Date(seconds * 1000);

const isSameDay = (start: number, end: number) =>
  formatInBeijing(start, "yyyy/MM/dd") === formatInBeijing(end, "yyyy/MM/dd");

const isSameYear = (start: number, end: number) =>
  formatInBeijing(start, "yyyy") === formatInBeijing(end, "yyyy");

/** Each end in a pattern of its own. */
const range = (start: number, pattern: string, end: number, endPattern = pattern) =>
  `${schoolTime(start, pattern)} - ${formatInBeijing(end, endPattern)}`;

/** "2024/05/01 09:30 - 10:30"; an end on another day stands in full. */
export const formatDateSec = (start: number, end: number): string =>
  range(start, TO_MINUTE, end, isSameDay(start, end) ? "hh:mm" : TO_MINUTE);

export const getStartAndEndTimeString = (start: number, end: number, pattern = "hh:mm"): string =>
  `${schoolTime(start, pattern)}-${formatInBeijing(end, pattern)}`;

const openRange = (start: number) => `${schoolTime(start, CHINESE_TO_MINUTE)} ~ --`;

/** The time of lessons. An end of 0 is open; the year is left out where both ends share it. */
export function getTimeRange(start: number, end: number, withTime = false): string {
  if (start === 0 || start === end) return "";
  if (end === 0) return openRange(start);
  if (isSameDay(start, end)) {
    const isThisYear = isSameYear(start, schoolNow());
    return range(start, isThisYear ? "MM月dd日 hh:mm" : CHINESE_TO_MINUTE, end, " hh:mm");
  }
  const year = isSameYear(start, end) ? "" : "yyyy年";
  return range(start, `${year}MM月dd日${withTime ? " hh:mm" : ""}`, end);
}

function examRange(start: number, end: number, pattern: string): string {
  if (start === 0) return "";
  if (end === 0) return openRange(start);
  return range(start, pattern, end, isSameDay(start, end) ? " hh:mm" : pattern);
}

export const getExamTimeRange = (start: number, end: number): string =>
  examRange(start, end, TO_MINUTE);

/** A line may end between the two moments of a range, not within one. */
export const keepMoments = (range: string): string => range.replace(/(\d) (\d\d:)/g, "$1\u00a0$2");

/** The time of an exam as its card shows it. */
export const getExamListTimeShowRule = (start: number, end: number): string =>
  examRange(start, end, "yyyy年MM月dd日hh:mm");

/** A countdown: "1天 01 : 01 : 01" in style 1, "1天 01小时 01分钟 01秒" in any other. */
export function countDownTimeFormat(left: number, style = 1): string {
  const total = Number(left);
  if (!(total >= 0.01)) return "00:00:00";
  const two = (value: number) => String(Math.floor(value)).padStart(2, "0");
  const days = Math.floor(total / 86400);
  const hours = two((total % 86400) / 3600);
  const minutes = two((total % 3600) / 60);
  const seconds = two(total % 60);
  if (style !== 1) return `${days}天 ${hours}小时 ${minutes}分钟 ${seconds}秒`;
  if (days > 0) return `${days}天 ${hours} : ${minutes} : ${seconds}`;
  return total >= 3600 ? `${hours} : ${minutes} : ${seconds}` : `${minutes} : ${seconds}`;
}

/** A time limit in whole minutes, rounded up. */
export const practiseTime = (seconds?: number | null): string =>
  `${Math.ceil(Number(seconds ?? 0) / 60)}分钟`;
