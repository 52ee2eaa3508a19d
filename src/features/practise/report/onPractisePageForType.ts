/*
 * Maps a practice type to its answering page and opens that page with the given parameters.
 */
import type { Id } from "../../../core/beans";
import { routeTo } from "../../../core/router/RouterManager";
import type { ParamsOf } from "../../../core/router/routes";
import { PractiseTypeEnum } from "../../../school/practise/practiseVocabulary";

const ROUTES = {
  [PractiseTypeEnum.RANDOM]: "practiseRandom",
  [PractiseTypeEnum.PAPER]: "practisePaperQuestion",
  [PractiseTypeEnum.SPECIAL]: "practiseSpecial",
  [PractiseTypeEnum.POINT]: "practisePoint",
  [PractiseTypeEnum.FREE]: "practiseFreedomQuestion",
} as const;

/** Opens the answering page for a report of any kind. */
export function onPractisePageForType(
  type: number,
  params: ParamsOf<"practisePaperQuestion"> & { attr_val_id?: Id },
): void {
  // A type without an entry opens nothing and raises no error. The number is converted to a string
  // key for the lookup.
  if (type in ROUTES) routeTo(ROUTES[type as keyof typeof ROUTES], params);
}
