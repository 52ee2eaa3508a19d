/** The wheels of a date picker: what each of them offers between two dates, and what turning one does. */

export type DateMode = "year" | "month" | "date" | "time";

/** Year, month (from 1), day, hour and minute. */
type Parts = [number, number, number, number, number];

const UNITS = ["年", "月", "日", "时", "分"] as const;
const FIRST: Parts = [1, 1, 1, 0, 0];

const SHOWN: Record<DateMode, [from: number, to: number]> = {
  year: [0, 1],
  month: [0, 2],
  date: [0, 3],
  time: [3, 5],
};

const partsOf = (date: Date): Parts => [
  date.getFullYear(),
  date.getMonth() + 1,
  date.getDate(),
  date.getHours(),
  date.getMinutes(),
];

const daysOf = ([year, month]: Parts) => new Date(year, month, 0).getDate();

export const clampDate = (date: Date, min: Date, max: Date): Date =>
  new Date(Math.min(Math.max(date.getTime(), min.getTime()), max.getTime()));

export interface DateColumn {
  unit: string;
  items: string[];
  index: number;
  /** The date, or another one, once this wheel stands at another row. */
  turn: (index: number, date?: Date) => Date;
}

export function dateColumns(mode: DateMode, date: Date, min: Date, max: Date): DateColumn[] {
  const parts = partsOf(date);
  const last: Parts = [max.getFullYear(), 12, daysOf(parts), 23, 59];
  /** A bound counts for a unit while all larger units stand at it. */
  const reaches = (bound: Parts, unit: number) =>
    parts.slice(0, unit).every((part, larger) => part === bound[larger]);

  return UNITS.map((unit, place) => {
    const [lowest, highest] = [partsOf(min), partsOf(max)];
    const from = (reaches(lowest, place) ? lowest : FIRST)[place] ?? 0;
    const to = (reaches(highest, place) ? highest : last)[place] ?? 0;
    return {
      unit,
      items: Array.from({ length: to - from + 1 }, (_, row) => labelOf(from + row, unit)),
      index: (parts[place] ?? 0) - from,
      turn(index: number, turning = date) {
        const turned = partsOf(turning);
        turned[place] = from + index;
        const [year, month, day, hour, minute] = turned;
        // The 31st of a shorter month is its last day.
        const inMonth = Math.min(day, daysOf(turned));
        return clampDate(new Date(year, month - 1, inMonth, hour, minute), min, max);
      },
    };
  }).slice(...SHOWN[mode]);
}

const labelOf = (value: number, unit: string) =>
  `${unit === "时" || unit === "分" ? String(value).padStart(2, "0") : value}${unit}`;
