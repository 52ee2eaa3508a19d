import type { Id } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import { errand, type Here, stayHere } from "../../core/errand";
import { Refusal } from "../../core/http/Refusal";
import { globalRouter, routeTo } from "../../core/router/RouterManager";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { PractiseApi } from "../../school/practise/PractiseApi";
import {
  checkUseCountKey,
  PracticeType,
  PractiseType,
} from "../../school/practise/practiseVocabulary";
import { Text } from "../kit/Text";
import { OneDialog } from "./store/OneDialog";

/** How long (ms) a dialog takes to close. No page opens before. */
const AFTER_DIALOG = 300;
const READING_TIME = 1000;

/** How the school names each kind when it counts the free answers. */
const QUOTA: { [Type in PracticeType]?: number | string } = {
  [PracticeType.RANDOM]: checkUseCountKey.RANDOM,
  [PracticeType.PAPER]: PracticeType.PAPER,
  [PracticeType.SPECIAL]: checkUseCountKey.SPECIAL,
  [PracticeType.FREE]: checkUseCountKey.FREE,
  [PracticeType.POINT]: checkUseCountKey.POINT,
  [PracticeType.ERROR]: checkUseCountKey.ERROR,
};

interface Limit {
  /** The name of the kind; without it that of `type`. */
  message?: string;
  /** A `checkUseCountKey`, or the number of papers. */
  type?: Id;
  onCancel?: () => void;
}

/** An answer and the next question may be refused at once. */
const limitDialog = new OneDialog();

/** What practising costs, and what there is to practise. */
export const PracticeHelper = {
  /** The free answers are used up. */
  showLimitToast({ message, type, onCancel }: Limit): void {
    const name =
      message ||
      (type === checkUseCountKey.ERROR ? itn("practiseMistake") : PractiseType[Number(type)]);
    limitDialog.show({
      title: "",
      message: (
        <Text style={styles.limit}>
          {itn("FreeIsNoOpenVipContinue")} {name ? <Text style={styles.kind}>{name} </Text> : null}
          无限畅刷特权～
        </Text>
      ),
      confirmText: itn("openVip"),
      onCancel,
      onConfirm: () => {
        const here = stayHere();
        setTimeout(() => here(() => routeTo("vip")), AFTER_DIALOG);
      },
    });
  },

  /** The free answers are used up on an answering page. */
  showLimitOf(type: PracticeType, onCancel?: () => void): void {
    PracticeHelper.showLimitToast({ type: QUOTA[type], onCancel });
  },

  /** Whether free answers of a kind are left. If not, the learner is told. Also false when they have left the page. */
  async checkCount(here: Here, type: Id): Promise<boolean> {
    const refusal = await PractiseApi.checkUserAnswerCount(type);
    if (refusal) here(() => PracticeHelper.showLimitToast({ type }));
    return here(() => !refusal) ?? false;
  },

  /**
   * The id of a new report. It is 0 when the school refuses one or has no questions: the learner is told, and led back
   * from an answering page.
   */
  checkReportId(report: Id | Refusal, type: Id, isAnswering = false): Id {
    if (report instanceof Refusal) {
      PracticeHelper.showLimitToast({
        type,
        onCancel: isAnswering ? () => globalRouter.goBack() : undefined,
      });
      return 0;
    }
    if (report) return report;
    showToast(itn("noQuestionDo"));
    if (isAnswering) void PracticeHelper.leaveSoon(READING_TIME);
    return 0;
  },

  /** Goes back from the page that is shown now, unless the learner has left it by then. */
  leaveSoon: errand(async (here, ms: number) => {
    await new Promise((resolve) => setTimeout(resolve, ms));
    here(() => globalRouter.goBack());
  }),
};

const styles = ScaledStyleSheet.create({
  limit: {
    padding: 24,
    fontSize: 15,
    lineHeight: 25,
    textAlign: "center",
    color: globalColors.titleColor,
  },
  kind: { fontWeight: "bold" },
});
