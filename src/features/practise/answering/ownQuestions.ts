import { type Id, type PlainRecord, readId } from "../../../core/beans";
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { UnansweredChange } from "../../../core/http/lost/UnansweredChange";
import { NoOrYesEnum, YesOrNoExEnum } from "../../../school/common/constants";
import { type CardBean, CardSectionBean } from "../../../school/practise/cardBeans";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import { checkUseCountKey, MISTAKESDATATYPE } from "../../../school/practise/practiseVocabulary";
import { PracticeHelper } from "../../../ui/question/PracticeHelper";
import type { QuesApi } from "../../../ui/question/QuesApi";

/** The learner's own lists: favourites and mistakes, which the app grades itself. */

declare module "../../../core/events/EventListenerHelper" {
  interface Events {
    [MISTAKE_REMOVED]: true;
  }
}

/** A question was removed from the mistakes only after the learner had gone back to their list, which loads again. */
export const MISTAKE_REMOVED = "mistakeRemoved";

const isAll = ({ is_all }: PlainRecord) => Number(is_all) === YesOrNoExEnum.YES;

const questionApi: QuesApi["questionApi"] = ({ question_id }) =>
  PractiseApi.collectQuestion(question_id);

export const favourites = (params: PlainRecord): QuesApi => ({
  cardApi: () => PractiseApi.collectCard(isAll(params) ? 0 : readId(params.id)),
  questionApi,
});

/** The ways to group mistakes, each with the parameter that names a group. */
const GROUPS: Record<number, string> = {
  [MISTAKESDATATYPE.POINTTYPE]: "point_id",
  [MISTAKESDATATYPE.PAPERTYPE]: "exam_id",
  [MISTAKESDATATYPE.SPECIALTYPE]: "practise_id",
};

export function mistakes(params: PlainRecord): QuesApi {
  const id = isAll(params) ? 0 : readId(params.id);
  const type = id ? Number(params.data_type) || 0 : MISTAKESDATATYPE.ALL;
  const group = GROUPS[type];
  // Without an answer of the school, mistakes that are answered right stay on the list.
  const setting = PractiseApi.getRemoveConfig().catch(() => NoOrYesEnum.NO);
  return {
    cardApi: async () =>
      inOnePiece(await PractiseApi.ErrorCard({ type, ...(group ? { [group]: id } : {}) })),
    questionApi,
    ErrorCount: countMistake,
    removeError: errand(async (here, questionId: Id, auto: boolean) => {
      if (auto && (await setting) !== NoOrYesEnum.YES) return;
      if (await PractiseApi.removeError(questionId)) {
        here(() => PracticeHelper.showLimitToast({ type: checkUseCountKey.ERROR }));
        return;
      }
      // A learner who is still here will find a new list: it loads again when they go back.
      if (!here(() => true)) sendEvent(MISTAKE_REMOVED, true);
      if (!auto) showToast("移除成功");
    }),
  };
}

/** Uses up a free answer. Where no reply comes it may have counted all the same, and isn't counted a second time. */
const countMistake = () =>
  PractiseApi.ErrorCount().catch((failure: unknown) => {
    if (failure instanceof UnansweredChange) return null;
    throw failure;
  });

/** The mistakes of a paper come in the parts of that paper, which mean nothing in this list. */
function inOnePiece(card: CardBean): CardBean {
  const section = new CardSectionBean();
  section.child = card.items;
  card.sections = [section];
  return card;
}
