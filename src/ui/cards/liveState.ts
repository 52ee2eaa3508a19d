/*
 * Compares the school's clock with the start and end of a lesson.
 */
import { schoolNow } from "../../core/dates/timeManager";
import type { OpenClassBean } from "../../school/course/courseBeans";

export type LiveState = "waiting" | "live" | "over";

/** None for a lesson without times. */
export function liveStateOf({
  start_play_date,
  end_play_date,
}: Pick<OpenClassBean, "start_play_date" | "end_play_date">): LiveState | undefined {
  if (!start_play_date || !end_play_date) return undefined;
  const now = schoolNow();
  if (now < start_play_date) return "waiting";
  // The end itself is still live: with an end of 60, 60 is live and 60.001 is over.
  return now <= end_play_date ? "live" : "over";
}
