import { setStringAsync } from "expo-clipboard";
import { showToast } from "../dialogs/dialogs";

/** Copies a text and tells the learner. */
export async function copyText(text: string, notice = "复制成功"): Promise<void> {
  await setStringAsync(text);
  showToast(notice);
}
