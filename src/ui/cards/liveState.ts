import type { OpenClassBean } from "../../school/course/courseBeans";

export type LiveState = "waiting" | "live" | "over";

/** By the clock of the device; none for a lesson without times. */
export function liveStateOf(
  { start_play_date, end_play_date }: Pick<OpenClassBean, "start_play_date" | "end_play_date">,
  now = Date.now(),
): LiveState | undefined {
  if (!start_play_date || !end_play_date) return undefined;
  if (now < start_play_date * 1000) return "waiting";
  return now <= end_play_date * 1000 ? "live" : "over";
}
