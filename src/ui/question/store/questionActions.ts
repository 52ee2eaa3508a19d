import { errand } from "../../../core/errand";
import { YesOrNoEnum } from "../../../school/common/constants";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import type { QuestionStore } from "./QuestionStore";

/** What a learner may do with a question beside answering it. */

/** Marks the question on the card, to come back to it. */
export const toggleMark = errand(async (_here, { activeCard, options }: QuestionStore) => {
  const { question_id, is_sign } = activeCard;
  const flipped = is_sign === YesOrNoEnum.YES ? YesOrNoEnum.NO : YesOrNoEnum.YES;
  await PractiseApi.quesSign({
    report_id: options.report_id ?? 0,
    question_id,
    is_sign: flipped,
  });
  activeCard.setSign(flipped);
});

/** Reveals answers one by one, or all at the end. */
export const changeMode = errand(async (_here, { card, options }: QuestionStore, mode: number) => {
  if (mode === card.mode) return;
  await PractiseApi.storeReportMode(options.report_id ?? 0, mode);
  card.setMode(mode);
});
