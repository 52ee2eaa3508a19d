import { dayText } from "../../core/dates/format";
import { showToast } from "../../core/dialogs/dialogs";

/** From one day to another, in Unix seconds; 0 for a day that isn't chosen yet. */
export interface Slot {
  start_time: number;
  end_time: number;
}

/** Whether the end isn't before the start; otherwise a toast says so. */
export function isInOrder({ start_time, end_time }: Slot): boolean {
  const isReversed = end_time > 0 && dayText(end_time) < dayText(start_time);
  if (isReversed) showToast("结束日期不能早于开始日期");
  return !isReversed;
}
