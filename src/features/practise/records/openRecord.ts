/*
 * Decides where a record leads, and stops with a message if it can't be opened. The order of the
 * checks matters: a paper's rights come first and block even its report, then finished practices
 * go to their report, and only drafts remain.
 */
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { routeTo } from "../../../core/router/RouterManager";
import { itn } from "../../../core/text/dictionary";
import type { RecordBean } from "../../../school/practise/practiseBeans";
import { PractiseTypeEnum, ReportStatusEnum } from "../../../school/practise/practiseVocabulary";
import { PracticeHelper } from "../../../ui/question/PracticeHelper";
import { onPractisePageForType } from "../report/onPractisePageForType";

/** What a paper's `is_can_do` says beside "yes". */
const [USED_UP, NO_RIGHT] = [2, 3];

/** Goes on with a practice, or shows how it went. */
export const openRecord = errand(async (here, record: RecordBean) => {
  const { report_id, type, status, is_can_do } = record;
  const isPaper = type === PractiseTypeEnum.PAPER;
  if (isPaper && is_can_do === NO_RIGHT) {
    showToast("您当前无权限进入本套卷");
    return;
  }
  if (isPaper && is_can_do === USED_UP) {
    PracticeHelper.showLimitToast({ message: itn("practisePaper") });
    return;
  }
  // This stands before the count, so looking at a report never needs free answers.
  if (status !== ReportStatusEnum.DRAFT) {
    routeTo("practiseReport", { id: report_id });
    return;
  }
  // For a paper `||` skips the count, as `is_can_do` has already settled it.
  if (isPaper || (await PracticeHelper.checkCount(here, type)))
    here(() => onPractisePageForType(type, { report_id, is_record: 1 }));
});
