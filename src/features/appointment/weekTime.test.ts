/*
 * Checks the fourteen days across the end of a year and of a leap February.
 */
import { weekTime } from "./weekTime";

// The last column is today's index and also the number of past days, since the list begins on
// Monday.
test.each([
  ["a Thursday before New Year", "2021-12-30", "27 28 29 30 31 1 2 3 4 5 6 7 8 9", 3],
  ["a Sunday", "2024-02-25", "19 20 21 22 23 24 25 26 27 28 29 1 2 3", 6],
])("on %s", (_, now, days, today) => {
  const entries = weekTime(now);
  expect(entries.map(({ day }) => day).join(" ")).toBe(days);
  expect(entries.findIndex(({ isToday }) => isToday)).toBe(today);
  expect(entries.filter(({ isPast }) => isPast)).toHaveLength(today);
  expect(entries.at(-1)).toMatchObject({ month: now.startsWith("2021") ? 1 : 3, isNextWeek: true });
});
