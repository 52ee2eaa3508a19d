import { isUntold, Refusal } from "../../core/http/Refusal";
import type { Occasion } from "../kit/RouteFocus";

/**
 * Whether a failure takes the place of what is shown: the school has refused it. Whoever comes back to a page goes on
 * reading where a toast has told the refusal.
 */
export const isRefusal = (failure: unknown, occasion: Occasion): boolean =>
  occasion === "return" ? isUntold(failure) : failure instanceof Refusal;
