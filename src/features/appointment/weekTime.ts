export interface DayEntry {
  year: number;
  month: number;
  day: number;
  /** From 1 for Monday. */
  weekday: number;
  isPast: boolean;
  isToday: boolean;
  isNextWeek: boolean;
}

export const WEEK = ["周一", "周二", "周三", "周四", "周五", "周六", "周日"] as const;

/** This week and the next, from Monday on. */
export function weekTime(now = new Date()): DayEntry[] {
  const today = now.getDay() || 7;
  return Array.from({ length: 14 }, (_, index) => {
    const date = new Date(now.getFullYear(), now.getMonth(), now.getDate() - today + 1 + index);
    return {
      year: date.getFullYear(),
      month: date.getMonth() + 1,
      day: date.getDate(),
      weekday: (index % 7) + 1,
      isPast: index + 1 < today,
      isToday: index + 1 === today,
      isNextWeek: index >= 7,
    };
  });
}
