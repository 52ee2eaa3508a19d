import { Refusal } from "../../core/http/Refusal";

/** How long (ms) a device that wakes may take to find its network. */
export const WAKING = 5000;

/**
 * Asks the school for what a page shows already, and once more if no answer comes while the learner `isBack`: their
 * device may just have woken. Otherwise the page would stay as it was the evening before.
 */
export async function askPatiently<T>(ask: () => Promise<T>, isBack: () => boolean): Promise<T> {
  try {
    return await ask();
  } catch (failure) {
    if (failure instanceof Refusal || !isBack()) throw failure;
    await new Promise((resolve) => setTimeout(resolve, WAKING));
    if (!isBack()) throw failure;
    return ask();
  }
}
