import { formatInBeijing } from "../../../core/dates/format";
import { schoolNow } from "../../../core/dates/timeManager";
import { type ClockinRowBean, ClockinStatusEnum } from "../clockinBeans";

/** The school's days from one moment to another, both included. */
export function countDays(from: number, to: number): number {
  const midnight = (seconds: number) => Date.parse(formatInBeijing(seconds, "yyyy-MM-dd"));
  return (midnight(to) - midnight(from)) / 86_400_000 + 1;
}

type Timing = Pick<ClockinRowBean, "status" | "start_time" | "end_time">;

/** How many days a challenge takes. */
export const getCycle = ({ start_time, end_time }: Omit<Timing, "status">): number =>
  start_time ? countDays(start_time, end_time) : 0;

export interface Countdown {
  /** Moves on when the challenge begins or ends while it is shown. */
  status: number;
  /** The hours, minutes and seconds until then. */
  left: readonly string[];
}

export function getCountdown(
  { status, start_time, end_time }: Timing,
  now = schoolNow(),
): Countdown {
  const { NotBegin, Process, End } = ClockinStatusEnum;
  if (status !== NotBegin && status !== Process) return { status, left: [] };
  const left = Math.trunc((status === NotBegin ? start_time : end_time) - now);
  if (left <= 0)
    return getCountdown({ status: status === NotBegin ? Process : End, start_time, end_time }, now);
  const parts = [left / 3600, (left / 60) % 60, left % 60];
  return { status, left: parts.map((part) => String(Math.floor(part)).padStart(2, "0")) };
}
