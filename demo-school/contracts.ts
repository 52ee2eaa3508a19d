import { purchasesOf } from "./cards.ts";
import type { Purchase } from "./data/study.ts";
import type { Call } from "./router.ts";

/** Electronic contracts: some things may be used only once the learner, and the school, have signed. */

export const NO_CONTRACT = -1;
export const SIGNED = 1;

/** The record that knows the state of a purchase's contract: its order, or the purchase itself without one. */
const keeperOf = ({ data }: Call, purchase: Purchase) => data.orders[purchase.order_id] ?? purchase;

/** -1 no contract, 0 to sign, 1 signed, 2 signed by the learner alone. */
export const contractState = (call: Call, purchase: Purchase): number =>
  keeperOf(call, purchase).sign_status ?? NO_CONTRACT;

export function sign(call: Call, purchase: Purchase) {
  keeperOf(call, purchase).sign_status = SIGNED;
}

export function contractOf(call: Call, kind: "course" | "class", id: number): number {
  const [purchase] = purchasesOf(call, kind, id);
  return purchase ? contractState(call, purchase) : NO_CONTRACT;
}
