import { toRecord } from "../../../core/beans";
import { itn } from "../../../core/text/dictionary";

/** Why a lesson doesn't open: what the school has said, or that there was no answer. */
export const reasonOf = (failure: unknown): string =>
  String(toRecord(failure).msg || itn("checkNet"));
