/*
 * Lists the ways into the question bank as data, so that a page can draw them and call `enter`
 * without knowing what each one needs. Two entries route at once. The mistakes, random practice
 * and free practice first await `PracticeHelper.checkCount` and stop when it yields nothing
 * truthy. Random practice then fetches a report and free practice looks at the question counts and
 * the last paper, since their pages need the results as parameters. After such a wait, routing and
 * dialogs go through `here`.
 */
import { showConfirm, showToast } from "../../../core/dialogs/dialogs";
import type { Here } from "../../../core/errand";
import type { PictureKey } from "../../../core/pictures/images";
import { routeTo } from "../../../core/router/RouterManager";
import { itn, type TextKey } from "../../../core/text/dictionary";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import { checkUseCountKey, PractiseTypeEnum } from "../../../school/practise/practiseVocabulary";
import { PracticeHelper } from "../../../ui/question/PracticeHelper";

/** A way into the question bank. */
export interface PractiseMenu {
  title: TextKey;
  /** The setting with which the school switches it on; without one it always shows. */
  module_key?: string;
  icon: PictureKey;
  /** Opens its page, or tells why not. Takes the chosen attribute values, joined. */
  enter: (here: Here, attr_val_id: string) => Promise<void> | void;
}

export const MENUS: readonly PractiseMenu[] = [
  {
    title: "practiseRandom",
    module_key: "random_practise",
    icon: "module_practise_ic_random",
    enter: enterRandom,
  },
  {
    title: "practiseFreedom",
    module_key: "freedom_paper",
    icon: "module_practise_ic_freedom",
    enter: enterFreedom,
  },
  {
    title: "practisePaper",
    module_key: "package_practise",
    icon: "module_practise_ic_paper",
    enter: (_here, attr_val_id) => routeTo("practisePaper", { attr_val_id }),
  },
  {
    title: "practiseMistake",
    icon: "module_practise_ic_wrong",
    async enter(here, attr_val_id) {
      if (await PracticeHelper.checkCount(here, checkUseCountKey.ERROR))
        here(() => routeTo("practiseMistake", { attr_val_id }));
    },
  },
  {
    title: "practiseCollection",
    icon: "module_practise_ic_collection",
    enter: (_here, attr_val_id) => routeTo("practiseCollection", { attr_val_id }),
  },
];

async function enterRandom(here: Here, attr_val_id: string): Promise<void> {
  const { RANDOM } = checkUseCountKey;
  // A refusal ends the errand here, before a report is requested.
  if (!(await PracticeHelper.checkCount(here, RANDOM))) return;
  const kind = { type: PractiseTypeEnum.RANDOM, attr_val_id };
  // The route needs `report_id`, so the report has to arrive before the page can open.
  const report = await PractiseApi.getReport(kind);
  here(() => {
    // Without an id the learner stays where they are. The check runs inside `here`, together with
    // the routing that depends on it.
    const report_id = PracticeHelper.checkReportId(report, RANDOM);
    if (report_id) routeTo("practiseRandom", { ...kind, report_id });
  });
}

/** The source of a composed paper: all questions of the bank. */
const ALL_QUESTIONS = 3;
/** Whether the rule of the last paper holds again. */
const [HOLDS, ASK] = [1, 2];

async function enterFreedom(here: Here, attr_val_id: string): Promise<void> {
  if (!(await PracticeHelper.checkCount(here, checkUseCountKey.FREE))) return;
  const source = { source: ALL_QUESTIONS, attr_val_id };
  const { question_count_detail } = await PractiseApi.getQuestionInfo(source);
  // One count above zero is enough: counts of 0 and 3 go on, while all zeros or an empty object
  // end in the toast.
  if (!Object.values(question_count_detail).some((count) => count > 0)) {
    here(() => showToast(itn("noQuestionDo")));
    return;
  }
  // Three outcomes: 1 reuses the rule without a question, 2 leaves it to the learner, and another
  // value counts as no rule. The last case and a declined question both send `useRule: 0`.
  const last = await PractiseApi.isExistRemedied();
  const holds =
    last === ASK
      ? await here(() => showConfirm({ message: "是否使用上次组卷规则？" }))
      : last === HOLDS;
  here(() => routeTo("practiseFreedom", { attr_val_id, useRule: holds ? 1 : 0 }));
}
