import { isRecord } from "../beans";
import { hostModules } from "../platform/hostModules";

/**
 * Payments by the host. Both settle with a text for the learner: rejected when nothing was paid. A host can
 * reject only with a `code`, which is a text, and with `userInfo` for whatever else it has to say.
 */

const PAID = "支付成功";
/** With these Alipay can't tell yet: the money may have been taken, so the payment hasn't failed. */
const UNCERTAIN = ["6004", "8000"];
const FAILED = "支付失败";

const field = (answer: unknown, name: string): unknown =>
  isRecord(answer) ? answer[name] : undefined;

export async function payWithAlipay(order: string): Promise<string> {
  let answer: unknown;
  try {
    answer = await hostModules.AliPayModule.pay(order, false);
  } catch (failure) {
    throw field(field(failure, "userInfo"), "memo") || field(failure, "memo") || FAILED;
  }
  const status = field(answer, "resultStatus");
  if (status === "9000") return PAID;
  if (UNCERTAIN.includes(String(status))) return "支付结果确认中";
  throw field(answer, "memo") || FAILED;
}

/** `params` is the JSON text that the server gives for the payment. */
export async function payWithWeChat(params: string): Promise<string> {
  let answer: unknown;
  try {
    answer = await hostModules.WeChat.pay(JSON.parse(params));
  } catch (failure) {
    throw String(field(failure, "code")) === "-2" ? "支付取消" : FAILED;
  }
  if (field(answer, "errCode") === 0) return PAID;
  throw FAILED;
}
