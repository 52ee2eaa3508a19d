/*
 * Pins down the pure date functions with fixed days, mostly as tables of input and expected text.
 * Weeks and months are compared through `dateString`, so a failure shows readable days. Only the
 * fallback to today depends on the clock, which that test freezes.
 */
import {
  addDays,
  calendarText,
  dateOf,
  monthOf,
  weekNumber,
  weekOf,
  weeksOf,
} from "./calendarDates";

const days = (week: { dateString: string }[]) => `${week[0]?.dateString} ${week[6]?.dateString}`;

// The 16th of June 2024 is a Sunday: in weeks from Monday (0 - 1 + 7) % 7 = 6 days lie before it,
// in weeks from Sunday none.
test.each([
  ["2024-06-12", 1, "2024-06-10 2024-06-16"],
  ["2024-06-12", 0, "2024-06-09 2024-06-15"],
  ["2024-06-16", 1, "2024-06-10 2024-06-16"],
  ["2024-06-16", 0, "2024-06-16 2024-06-22"],
  ["2024-03-01", 6, "2024-02-24 2024-03-01"],
  ["2025-01-01", 1, "2024-12-30 2025-01-05"],
])("the week of %s that starts on weekday %i", (date, firstDay, expected) => {
  expect(days(weekOf(dateOf(date), firstDay))).toBe(expected);
});

// February 2021 has 28 days and starts on a Monday, so 4 weeks hold it. September 2024 starts on a
// Sunday: from Monday, (6 + 30) / 7 rounds up to 6 weeks.
test.each([
  ["2021-02-01", 1, 4, "2021-02-01 2021-02-07"],
  ["2024-06-30", 1, 5, "2024-05-27 2024-06-02"],
  ["2024-09-15", 1, 6, "2024-08-26 2024-09-01"],
  ["2024-09-15", 0, 5, "2024-09-01 2024-09-07"],
])("the month of %s in weeks that start on weekday %i", (date, firstDay, count, first) => {
  const weeks = weeksOf(dateOf(date), firstDay);
  expect(weeks).toHaveLength(count);
  expect(days(weeks[0] ?? [])).toBe(first);
});

test("months are counted over the turn of the year, whatever the day", () => {
  expect(monthOf(dateOf("2024-01-31"), 1).dateString).toBe("2024-02-01");
  expect(monthOf(dateOf("2024-01-31"), -1).dateString).toBe("2023-12-01");
  expect(monthOf(dateOf("2024-10-31"), 50).dateString).toBe("2028-12-01");
  expect(addDays(dateOf("2024-02-28"), 2).dateString).toBe("2024-03-01");
});

test("a text that is no day stands for today", () => {
  jest.useFakeTimers({ now: new Date(2024, 5, 12, 0, 5) });
  // `undefined` takes the default text; the others make `Date.parse` return NaN.
  for (const text of ["", "soon", "2024-13-40", undefined]) {
    expect(dateOf(text)).toEqual({
      year: 2024,
      month: 6,
      day: 12,
      timestamp: Date.UTC(2024, 5, 12),
      dateString: "2024-06-12",
    });
  }
  jest.useRealTimers();
});

test.each([
  ["yyyy年MM月", "2024年06月"],
  ["yyyy年M月d日", "2024年6月3日"],
  ["MMMM yyyy", "六月 2024"],
  ["yyyy-MM-dd", "2024-06-03"],
])("%s", (pattern, text) => {
  expect(calendarText(dateOf("2024-06-03"), pattern)).toBe(text);
});

// The Thursday decides: that of 2021-01-03 is 2020-12-31, 365 days into its year, which gives 52 +
// 1.
test.each([
  ["2021-01-03", 53],
  ["2021-01-04", 1],
  ["2024-12-30", 1],
])("the week of %s is number %i", (date, number) => {
  expect(weekNumber(weekOf(dateOf(date), 1))).toBe(number);
});
