import { isMember, memberMode, owns } from "../cards.ts";
import type { PaperPackage } from "../data/papers.ts";
import type { Call } from "../router.ts";

export const PRIVILEGE = "vip_key_package_discount";

/** How a package is offered: 1 member price, 2 free, 3 price, 4 owned, 5 not yet, 6 member price, 7 free for members. */
export function saleState(call: Call, item: PaperPackage): number {
  const mode = memberMode(call, PRIVILEGE);
  if (owns(call, "paper", item.id)) return 4;
  if (item.is_closed) return 5;
  if (isMember(call) && mode === 1 && item.price > 0) return 7;
  if (item.price === 0) return 2;
  if (item.vip_price === 0) return 3;
  return isMember(call) && mode === 2 ? 6 : 1;
}

/** Whether the learner may practise its papers. */
export const isOpen = (call: Call, item: PaperPackage) => [4, 7].includes(saleState(call, item));
