/** Dates and durations as text. The server sends every time as Unix seconds. */

/**
 * Tokens: y year, M month, d day, h hour (0 to 23), m minute, s second, q quarter, S milliseconds; doubled ones are
 * padded. The time is that of a place `ahead` minutes ahead of UTC, or else the device's own.
 */
export function format(date: Date | number, pattern = "yyyy/MM/dd", ahead?: number): string {
  const moment = date instanceof Date ? date : new Date(Number(date) * 1000);
  // Moved by these minutes, so that the UTC methods give the hours of that place.
  const at = new Date(moment.getTime() + (ahead ?? -moment.getTimezoneOffset()) * 60_000);
  const parts: [RegExp, number][] = [
    [/M+/, at.getUTCMonth() + 1],
    [/d+/, at.getUTCDate()],
    [/h+/, at.getUTCHours()],
    [/m+/, at.getUTCMinutes()],
    [/s+/, at.getUTCSeconds()],
    [/q+/, Math.floor((at.getUTCMonth() + 3) / 3)],
    [/S/, at.getUTCMilliseconds()],
  ];
  const year = String(at.getUTCFullYear());
  return parts.reduce(
    (text, [token, value]) =>
      text.replace(token, (run) =>
        run.length === 1 ? String(value) : String(value).padStart(2, "0"),
      ),
    pattern.replace(/y+/, (run) => year.slice(-run.length)),
  );
}

/** Minutes ahead of UTC, in summer, too. */
const BEIJING = 480;

/** For days and hours that are the school's wherever the device is. */
export const formatInBeijing = (date: Date | number, pattern?: string): string =>
  format(date, pattern, BEIJING);

/** Whether the device's clock shows other hours than the school's. */
export const isAbroad = (): boolean => new Date().getTimezoneOffset() !== -BEIJING;

/** A time such as "09:00", with the date before it. */
const HOURS = /(\d+[-/.年月][^:]*?)?\d?\d:\d\d/;

/** Adds "北京时间" to the hours in a text of the school where the device's clock shows other ones. */
export const schoolHours = (text: string): string =>
  isAbroad() ? text.replace(HOURS, "北京时间 $&") : text;

/** The time of something that the school has planned. What has already happened is shown in the device's time. */
export function schoolTime(seconds: number, pattern: string): string {
  return schoolHours(formatInBeijing(seconds, pattern));
}

/** The day of a text such as "1998-05-20". */
export function readDay(text: unknown): Date | undefined {
  const date = new Date(`${String(text).slice(0, 10)}T00:00`);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

/** In the device's time: for what has happened. What the school has planned or set has `schoolTime`. */
export const formatTime = (seconds: number, pattern = "yyyy/MM/dd hh:mm:ss"): string =>
  format(seconds, pattern);

/** A day that the school stores of a learner, such as the birthday "1998-05-20"; empty without a time. */
export const dayText = (seconds: number | string): string =>
  Number(seconds) ? formatInBeijing(Number(seconds), "yyyy-MM-dd") : "";

/** A day that was chosen on the device, as the school stores it. */
export const secondsOf = (date: Date): number =>
  Math.floor(date.getTime() / 1000) - (BEIJING + date.getTimezoneOffset()) * 60;

export const FormatTimeTypeEnum = { DATETIME: 1, DATE: 2, CN_YEAR_TO_MIN: 3 } as const;

export const FormatTimeTypeDict: Record<number, string | undefined> = {
  [FormatTimeTypeEnum.DATETIME]: "yyyy/MM/dd hh:mm:ss",
  [FormatTimeTypeEnum.DATE]: "yyyy/MM/dd",
  [FormatTimeTypeEnum.CN_YEAR_TO_MIN]: "yyyy年MM月dd日 hh:mm",
};

export const formatTimeByType = (
  seconds: number,
  type: number = FormatTimeTypeEnum.DATETIME,
): string => formatTime(seconds, FormatTimeTypeDict[type]);

const DAY = 86400;
const HOUR = 3600;

/** A duration such as "1时1分1秒"; parts that are 0 at the end are left out. */
export function formatSeconds(
  duration: number,
  { hourText = "时", minuteText = "分", secondText = "秒" } = {},
): string {
  const total = Math.floor(duration);
  const seconds = total % 60;
  let text = "";
  if (total >= HOUR) text += Math.floor(total / HOUR) + hourText;
  if (total >= 60) text += Math.floor((total % HOUR) / 60) + minuteText;
  return seconds > 0 || text === "" ? text + seconds + secondText : text;
}

/** A duration with all its parts, such as "0天0时2分5秒". */
export function secondsToTime(duration = 0): string {
  const total = Math.floor(duration);
  const hours = Math.floor((total % DAY) / HOUR);
  const minutes = Math.floor((total % HOUR) / 60);
  return `${Math.floor(total / DAY)}天${hours}时${minutes}分${total % 60}秒`;
}
