/** Every date in the school's data is counted from the moment the school was created, so that it never grows stale. */
export interface Clock {
  /** Unix seconds. */
  now: number;
  /** Unix seconds of a wall-clock time some days from today: `at(-3, "19:30")`. */
  at(days: number, time?: string): number;
  /** The same for what has happened already: midnight, if today's time is still to come. */
  past(days: number, time: string): number;
  /** "2026-03-08", some days from today. */
  day(days: number): string;
}

export function createClock(now = new Date()): Clock {
  const at = (days: number, time = "00:00") => {
    const [hour, minute] = time.split(":").map(Number);
    const date = new Date(now.getFullYear(), now.getMonth(), now.getDate() + days, hour, minute);
    return date.getTime() / 1000;
  };
  return {
    now: Math.floor(now.getTime() / 1000),
    at,
    past: (days, time) => (at(days, time) * 1000 <= now.getTime() ? at(days, time) : at(days)),
    day: (days) => formatDay(at(days)),
  };
}

/** 1 for what is to come, 2 while it runs, 3 once it is over. */
export const phaseOf = (
  { start_at, end_at }: { start_at: number; end_at: number },
  now: number,
): number => (now < start_at ? 1 : now <= end_at ? 2 : 3);

const two = (value: number) => String(value).padStart(2, "0");

export function formatDay(seconds: number): string {
  const date = new Date(seconds * 1000);
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

export function formatTime(seconds: number): string {
  const date = new Date(seconds * 1000);
  return `${formatDay(seconds)} ${two(date.getHours())}:${two(date.getMinutes())}`;
}
