/*
 * Checks the countdown and the count of days against fixed moments, passing `now` itself so that
 * no clock is involved.
 */
import { ClockinStatusEnum } from "../clockinBeans";
import { countDays, getCountdown, getCycle } from "./countdown";

/**
 * Months count from 0, so `at(1)` is the midnight that begins 1 March, in seconds.
 */
const at = (day: number, hour = 0) => new Date(2026, 2, day, hour).getTime() / 1000;
const { NotBegin, Process, End, Cancel } = ClockinStatusEnum;

// 90,061 seconds are 25 h 1 min 1 s. Half a second truncates to 0, so the state moves on and
// counts the 162 hours to the end.
test.each([
  [NotBegin, at(1) - 90_061, [NotBegin, "25", "01", "01"]],
  [NotBegin, at(1) - 0.5, [Process, "162", "00", "00"]],
  [NotBegin, at(7, 18), [End]],
  [Process, at(7, 18) - 59, [Process, "00", "00", "59"]],
  [Process, at(9), [End]],
  [Cancel, at(2), [Cancel]],
])("state %d at %d: %j", (status, now, expected) => {
  const times = { start_time: at(1), end_time: at(7, 18) };
  const { status: moved, left } = getCountdown({ status, ...times }, now);
  expect([moved, ...left]).toEqual(expected);
});

test("a challenge takes the days of the calendar that it touches", () => {
  expect(getCycle({ start_time: at(1, 23), end_time: at(7, 1) })).toBe(7);
  expect(getCycle({ start_time: 0, end_time: at(7) })).toBe(0);
  expect(countDays(at(3, 20), at(3, 8))).toBe(1);
});
