/*
 * Words a post's time in one of four forms, by comparing it with the year and the last midnight of
 * `now`.
 */
import { format } from "../../../core/dates/format";
import { schoolNow } from "../../../core/dates/timeManager";
import { itn } from "../../../core/text/dictionary";

const DAY = 86400;

/** When a post was written: the more recent, the shorter. Takes Unix seconds. */
export function postTime(created_at: number, now = new Date(schoolNow() * 1000)): string {
  const midnight = new Date(now.getFullYear(), now.getMonth(), now.getDate()).getTime() / 1000;
  // Comes first, so on 1 January a post of the evening before shows its full date.
  if (new Date(created_at * 1000).getFullYear() !== now.getFullYear())
    return format(created_at, "yyyy-MM-dd hh:mm");
  // Exactly midnight still belongs to the day before.
  if (created_at > midnight) return `${itn("today")} ${format(created_at, "hh:mm")}`;
  if (created_at > midnight - DAY) return `昨天${format(created_at, "hh:mm")}`;
  return format(created_at, "MM-dd hh:mm");
}
