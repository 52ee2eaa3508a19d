import { showToast } from "../../../core/dialogs/dialogs";
import { showFailure } from "../../../core/http/showFailure";
import { oneAtATime } from "../../../core/oneAtATime";
import { itn } from "../../../core/text/dictionary";
import { CommonApi } from "../../../school/common/CommonApi";
import { YesOrNoEnum } from "../../../school/common/constants";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import type { QuestionStore } from "./QuestionStore";

/** What a learner may do with a question beside answering it. */

const PRACTICE_QUESTION = 3;

export const toggleCollect = oneAtATime(async (store: QuestionStore): Promise<void> => {
  const { question, collectId } = store;
  try {
    if (collectId) {
      await CommonApi.cancelCollect(collectId, PRACTICE_QUESTION);
      store.setCollectId(question, 0);
    } else {
      const { question_id: ques_id } = question;
      const id = await CommonApi.AddCollect({ ques_id, type: PRACTICE_QUESTION });
      store.setCollectId(question, id);
    }
    showToast(itn(collectId ? "cancelCollect" : "collected"));
  } catch (failure) {
    showFailure(failure);
  }
});

/** Marks the question on the card, to come back to it. */
export const toggleMark = oneAtATime(
  async ({ activeCard, options }: QuestionStore): Promise<void> => {
    const { question_id, is_sign } = activeCard;
    const flipped = is_sign === YesOrNoEnum.YES ? YesOrNoEnum.NO : YesOrNoEnum.YES;
    try {
      await PractiseApi.quesSign({
        report_id: options.report_id ?? 0,
        question_id,
        is_sign: flipped,
      });
      activeCard.setSign(flipped);
    } catch (failure) {
      showFailure(failure);
    }
  },
);

/** Reveals answers one by one, or all at the end. */
export async function changeMode({ card, options }: QuestionStore, mode: number): Promise<void> {
  if (mode === card.mode) return;
  try {
    await PractiseApi.storeReportMode(options.report_id ?? 0, mode);
    card.setMode(mode);
  } catch (failure) {
    showFailure(failure);
  }
}
