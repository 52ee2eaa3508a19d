import { Refusal } from "../../../core/http/Refusal";
import { itn } from "../../../core/text/dictionary";

/** Why a lesson doesn't open: what the school has said, or that there was no answer. */
export const reasonOf = (failure: unknown): string =>
  (failure instanceof Refusal && failure.msg) || itn("checkNet");
