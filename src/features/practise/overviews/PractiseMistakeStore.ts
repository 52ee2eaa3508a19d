/*
 * Holds the learner's mistakes in groups, the chosen grouping and the removal setting. `load` asks
 * for the setting and the groups side by side, and the two setters change one of them each.
 * Answers may arrive out of order, so each request takes a check from its own sequence and its
 * answer is used only if that check still passes.
 */
import { runInAction } from "mobx";
import { answersInOrder, dropEarlier } from "../../../core/answersInOrder";
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { orRenew } from "../../../core/http/lost/lostAnswers";
import { makeStore } from "../../../core/makeStore";
import { itn, type TextKey } from "../../../core/text/dictionary";
import { NoOrYesEnum } from "../../../school/common/constants";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import { PractiseMistakeBean } from "../../../school/practise/practiseBeans";
import { MISTAKESDATATYPE } from "../../../school/practise/practiseVocabulary";

interface Choice {
  id: number;
  label: TextKey;
}

const { POINTTYPE, PAPERTYPE, SPECIALTYPE } = MISTAKESDATATYPE;

/** The ways to group the mistakes. */
export const GROUPINGS: readonly Choice[] = [
  { id: POINTTYPE, label: "kindsOnPoint" },
  { id: PAPERTYPE, label: "kindsOnPaper" },
  { id: SPECIALTYPE, label: "kindsOnSpecial" },
];

/** Whether a mistake leaves the list once it is answered right. */
export const REMOVALS: readonly Choice[] = [
  { id: NoOrYesEnum.NO, label: "noRemove" },
  { id: NoOrYesEnum.YES, label: "autoRemove" },
];

/** The learner's mistakes, in groups. */
export class PractiseMistakeStore {
  data = new PractiseMistakeBean();
  /**
   * The learner's choice. It changes before the groups are asked for and goes back if they can't
   * be loaded.
   */
  curType: number = POINTTYPE;
  /** How `data` is grouped. Differs from `curType` while a newly chosen grouping loads. */
  shownType: number = POINTTYPE;
  curRemoveConfig: number = NoOrYesEnum.NO;
  /**
   * Groups and setting have separate sequences, so a new request for one doesn't outdate an answer
   * for the other.
   */
  private readonly askGroups = answersInOrder();
  private readonly askRemoveConfig = answersInOrder();

  constructor() {
    makeStore(this);
  }

  /**
   * Returns the promise of the groups alone. A slow or failing removal setting therefore doesn't
   * hold up the page.
   */
  load(): Promise<void> {
    this.loadRemoveConfig();
    return this.loadGroups();
  }

  /** Until the school has answered, the page says that mistakes aren't removed. */
  private loadRemoveConfig(): void {
    const isNews = this.askRemoveConfig();
    // A failure is swallowed and leaves the setting as it was.
    PractiseApi.getRemoveConfig().then(
      (config) => isNews() && this.showRemoveConfig(config),
      () => {},
    );
  }

  private showRemoveConfig(config: number): void {
    this.curRemoveConfig = config;
  }

  private async loadGroups(): Promise<void> {
    // Kept from before the wait, as `curType` may change during it.
    const type = this.curType;
    const isNews = this.askGroups();
    const data = await PractiseApi.getMistakeData(type);
    // The learner may have chosen another grouping meanwhile.
    if (type !== this.curType || !isNews()) return;
    // Both change in one action, so that observers never see new groups together with the old
    // type.
    runInAction(() => {
      this.data = data;
      this.shownType = type;
    });
  }

  get typeLabel(): string {
    const chosen = GROUPINGS.find(({ id }) => id === this.curType);
    return chosen ? itn(chosen.label) : "";
  }

  setCurType = errand(async (_here, type: number) => {
    if (type === this.curType) return;
    // Must come before `loadGroups`, which reads the type to ask for from `curType`.
    runInAction(() => (this.curType = type));
    try {
      await this.loadGroups();
    } catch (failure) {
      // Goes back only if this choice still stands. If 2 fails after the learner has moved on to
      // 3, `curType` stays 3.
      if (type === this.curType) runInAction(() => (this.curType = this.shownType));
      throw failure;
    }
  });

  setCurRemoveConfig = errand(async (_here, config: number) => {
    if (config === this.curRemoveConfig) return;
    await orRenew(PractiseApi.setRemoveConfig(config), this.loadRemoveConfig);
    // A load sent before the saving may still answer with the former setting, which would undo the
    // choice on the page.
    dropEarlier(this.askRemoveConfig);
    this.showRemoveConfig(config);
    showToast("设置成功");
  });
}
