/*
 * Checks dates and durations as text; `morning` is built in the device's time, as `format` reads
 * it, so the results hold in any time zone.
 */
import { format, formatSeconds, formatTimeByType, secondsToTime } from "./format";

const morning = new Date(2024, 2, 5, 9, 7, 3);

test.each([
  ["yyyy-MM-dd hh:mm", "2024-03-05 09:07"],
  ["yy/M/d", "24/3/5"],
  ["yyyy年q季度", "2024年1季度"],
])("writes a date as %s", (pattern, text) => {
  expect(format(morning, pattern)).toBe(text);
  expect(format(morning.getTime() / 1000, pattern)).toBe(text);
});

test("a kind without a pattern gives date and time", () => {
  // Kind 9 has no entry in `FormatTimeTypeDict`, and the undefined pattern lets the default of
  // `formatTime` apply.
  expect(formatTimeByType(morning.getTime() / 1000, 9)).toBe("2024/03/05 09:07:03");
});

test.each([
  [3600, "1时0分"],
  [3661, "1时1分1秒"],
  [59, "59秒"],
  [0, "0秒"],
])("writes %d seconds as %s", (seconds, text) => {
  expect(formatSeconds(seconds)).toBe(text);
});

test("writes every part of a long duration", () => {
  expect(secondsToTime(90061)).toBe("1天1时1分1秒");
});
