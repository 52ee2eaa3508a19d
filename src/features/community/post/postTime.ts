import { format } from "../../../core/dates/format";
import { schoolNow } from "../../../core/dates/timeManager";
import { itn } from "../../../core/text/dictionary";

const DAY = 86400;

/** When a post was written: the more recent, the shorter. Takes Unix seconds. */
export function postTime(created_at: number | string, now = new Date(schoolNow() * 1000)): string {
  const seconds = Number(created_at);
  const midnight = new Date(now.getFullYear(), now.getMonth(), now.getDate()).getTime() / 1000;
  if (new Date(seconds * 1000).getFullYear() !== now.getFullYear())
    return format(seconds, "yyyy-MM-dd hh:mm");
  if (seconds > midnight) return `${itn("today")} ${format(seconds, "hh:mm")}`;
  if (seconds > midnight - DAY) return `昨天${format(seconds, "hh:mm")}`;
  return format(seconds, "MM-dd hh:mm");
}
