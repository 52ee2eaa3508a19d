/*
 * Checks which rows the date wheels offer between two bounds, and which date a turn gives.
 */
import { type DateMode, dateColumns } from "./dateColumns";

const MIN = new Date(2020, 2, 10);
const MAX = new Date(2026, 7, 20, 18, 30);
const columns = (mode: DateMode, date: Date) => dateColumns(mode, date, MIN, MAX);

test.each<[string, DateMode, Date, string[]]>([
  ["all days of a leap year's February", "date", new Date(2024, 1, 3), ["1月12月", "1日29日"]],
  ["what lies after the first date", "date", new Date(2020, 2, 15), ["3月12月", "10日31日"]],
  ["what lies before the last date", "date", new Date(2026, 7, 1), ["1月8月", "1日20日"]],
  ["the hours of the last day", "time", new Date(2026, 7, 20, 18), ["00时18时", "00分30分"]],
])("the wheels offer %s", (_, mode, date, expected) => {
  // Joins the first and last label of each wheel. The last two wheels are compared, which leaves
  // out the year in `date` mode.
  const ends = columns(mode, date).map(({ items }) => `${items[0]}${items.at(-1)}`);
  expect(ends.slice(-2)).toEqual(expected);
});

test("a turn to a shorter month ends on its last day, one past a bound on the bound", () => {
  const [year, month] = columns("date", new Date(2024, 0, 31));
  expect(month?.turn(1)).toEqual(new Date(2024, 1, 29));
  // Row 0 is 2020, and 31 January 2020 lies before `MIN`.
  expect(year?.turn(0)).toEqual(MIN);
});
