import { showNoPromiseConfirm, showToast } from "../../../core/dialogs/dialogs";
import type { PictureKey } from "../../../core/pictures/images";
import { routeTo } from "../../../core/router/RouterManager";
import { itn, type TextKey } from "../../../core/text/dictionary";
import { PractiseApi, withLoading } from "../../../school/practise/PractiseApi";
import { checkUseCountKey, PractiseTypeEnum } from "../../../school/practise/practiseVocabulary";
import { PracticeHelper } from "../../../ui/question/PracticeHelper";

/** A way into the question bank. */
export interface PractiseMenu {
  title: TextKey;
  /** By which the school switches it on; without one it always shows. */
  module_key?: string;
  icon: PictureKey;
  /** Opens its page, or tells why not. Takes the chosen attribute values, joined. */
  enter: (attr_val_id: string) => Promise<void> | void;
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
    enter: (attr_val_id) => routeTo("practisePaper", { attr_val_id }),
  },
  {
    title: "practiseMistake",
    icon: "module_practise_ic_wrong",
    async enter(attr_val_id) {
      if (await PracticeHelper.checkCount(checkUseCountKey.ERROR))
        routeTo("practiseMistake", { attr_val_id });
    },
  },
  {
    title: "practiseCollection",
    icon: "module_practise_ic_collection",
    enter: (attr_val_id) => routeTo("practiseCollection", { attr_val_id }),
  },
];

async function enterRandom(attr_val_id: string): Promise<void> {
  const { RANDOM } = checkUseCountKey;
  if (!(await PracticeHelper.checkCount(RANDOM))) return;
  const kind = { type: PractiseTypeEnum.RANDOM, attr_val_id };
  const report_id = PracticeHelper.checkReportId(
    await PractiseApi.getReport(kind, withLoading),
    RANDOM,
  );
  if (report_id) routeTo("practiseRandom", { ...kind, report_id });
}

/** Any question of the bank may go into the paper. */
const ALL_QUESTIONS = 3;
/** Whether the rule of the last paper holds again. */
const [HOLDS, ASK] = [1, 2];

async function enterFreedom(attr_val_id: string): Promise<void> {
  if (!(await PracticeHelper.checkCount(checkUseCountKey.FREE))) return;
  const source = { source: ALL_QUESTIONS, attr_val_id };
  const { question_count_detail } = await PractiseApi.getQuestionInfo(source);
  if (!Object.values(question_count_detail).some((count) => Number(count) > 0)) {
    showToast(itn("noQuestionDo"));
    return;
  }
  const open = (useRule: number) => routeTo("practiseFreedom", { attr_val_id, useRule });
  const last = await PractiseApi.isExistRemedied();
  if (last !== ASK) open(last === HOLDS ? 1 : 0);
  else
    showNoPromiseConfirm({
      message: "是否使用上次组卷规则？",
      onConfirm: () => open(1),
      onCancel: () => open(0),
    });
}
