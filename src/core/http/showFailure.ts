import { showToast } from "../dialogs/dialogs";
import { sendEvent } from "../events/EventListenerHelper";
import { itn } from "../text/dictionary";
import { HttpCodeEnum } from "./HttpCodeEnum";
import { UnansweredChange } from "./lost/UnansweredChange";
import { isSessionOver, Refusal } from "./Refusal";
import { reportFault } from "./reportFault";

/**
 * The page may be out of date: the school has refused what a learner asked for, perhaps since it was done elsewhere, or
 * has given no answer.
 */
export const OUTDATED = "page_outdated";

declare module "../events/EventListenerHelper" {
  interface Events {
    [OUTDATED]: undefined;
  }
}

/**
 * Tells why a request failed. The HTTP client has shown many refusals already; the same toast once more does no harm.
 * Where no answer came, only this tells the learner.
 */
export function showFailure(failure: unknown): void {
  reportFault(failure);
  if (failure instanceof Refusal && !isSessionOver(failure)) sendEvent(OUTDATED);
  const { code, msg } = failure instanceof Refusal ? failure : new Refusal();
  if (code === HttpCodeEnum.SHOW_ALERT) return;
  const unanswered =
    failure instanceof UnansweredChange
      ? "暂时没有收到回复，操作可能已经成功，请先查看结果再重试"
      : itn("checkNet");
  showToast(msg || unanswered);
}
