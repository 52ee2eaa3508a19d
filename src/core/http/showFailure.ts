import { toRecord } from "../beans";
import { showToast } from "../dialogs/dialogs";
import { itn } from "../text/dictionary";
import { HttpCodeEnum } from "./HttpCodeEnum";
import { UnansweredChange } from "./lost/UnansweredChange";
import { reportFault } from "./reportFault";

/**
 * Tells why a request failed. The chain has shown many refusals already, and the same notice at the same moment
 * changes nothing. Without an answer there is no `msg`, and nobody else would tell the learner.
 */
export function showFailure(failure: unknown): void {
  reportFault(failure);
  const { code, msg } = toRecord(failure);
  if (code === HttpCodeEnum.SHOW_ALERT) return;
  const unanswered =
    failure instanceof UnansweredChange
      ? "暂时没有收到回复，操作可能已经成功，请先查看结果再重试"
      : itn("checkNet");
  showToast(typeof msg === "string" && msg ? msg : unanswered);
}
