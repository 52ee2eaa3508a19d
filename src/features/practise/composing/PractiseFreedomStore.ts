import type { Id } from "../../../core/beans";
import { showToast } from "../../../core/dialogs/dialogs";
import { errand } from "../../../core/errand";
import { makeStore } from "../../../core/makeStore";
import { globalRouter } from "../../../core/router/RouterManager";
import { YesOrNoEnum } from "../../../school/common/constants";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import {
  QuesInfoBean,
  type QuestionCountDetailBean,
  RuleDataBean,
} from "../../../school/practise/practiseBeans";

/** Which questions are taken first. */
export const SourceList = [
  { key: 1, title: "错题", remark: "优先选择错题为题目来源" },
  { key: 2, title: "未做过的题", remark: "优先选择未做过的题为题目来源" },
  { key: 3, title: "不限", remark: "从整个题库中选择" },
];

/** How much the learner decides: nothing, the number of questions, or that of each kind. */
export const FreeDomFormTypeEnum = {
  Random: 1,
  DefinedQuesCount: 2,
  DefinedQuesTypeCount: 3,
} as const;

const QUESTION_KINDS: [keyof QuestionCountDetailBean, title: string][] = [
  ["signalChoice", "单选题"],
  ["judge", "判断题"],
  ["multiChoice", "多选题"],
  ["indefiniteChoice", "不定项选择题"],
  ["blank", "填空题"],
  ["shortAnswer", "简答题"],
  ["material", "材料题"],
];

const TOTAL = "total";
const MAX_QUESTIONS = 200;
const MAX_MINUTES = 180;

/** How many questions of a kind, or in all, the paper is to have. */
export class CountRow {
  count = 0;
  readonly totalCount: number;

  constructor(
    readonly key: string,
    readonly title: string,
    available: number,
  ) {
    this.totalCount = Math.min(available, MAX_QUESTIONS);
    makeStore(this);
  }

  /** Also takes what was typed: rounds it down, and to no more than the bank has. */
  setCount(wanted: number | string): void {
    const count = Math.trunc(Number(wanted)) || 0;
    this.count = Math.min(this.totalCount, Math.max(0, count));
  }
}

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** A paper that the learner composes before practising it. */
export class PractiseFreedomStore {
  title = "";
  source = 1;
  /** Minutes, as typed. */
  time = "";
  type: number = FreeDomFormTypeEnum.Random;
  is_remember = true;

  quesInfo = new QuesInfoBean();
  rows: readonly CountRow[] = [];
  /** What the learner chose for the last paper. */
  private ruleData = new RuleDataBean();
  private isBegun = false;

  constructor(
    private readonly attr_val_id: Id,
    private useRule: boolean,
  ) {
    makeStore(this);
  }

  async init(): Promise<void> {
    const rule = this.useRule ? await PractiseApi.getLastFreedRule() : undefined;
    this.begin(await this.askCount(rule?.source), rule);
  }

  private askCount(source = this.source): Promise<QuesInfoBean> {
    return PractiseApi.getQuestionInfo({ source, attr_val_id: this.attr_val_id });
  }

  /** Only once: when a sign-in has made the page load again, the learner may have begun to choose. */
  private begin(quesInfo: QuesInfoBean, rule?: RuleDataBean): void {
    if (this.isBegun) return;
    this.isBegun = true;
    this.quesInfo = quesInfo;
    if (rule) this.initForm(rule);
  }

  private initForm(rule: RuleDataBean): void {
    this.ruleData = rule;
    this.source = rule.source;
    this.type = rule.type;
    this.time = String(rule.time / 60);
    this.is_remember = rule.is_remember !== 0;
    this.setListType();
    for (const row of this.rows)
      row.setCount(row.key === TOTAL ? rule.question_num : (rule.question_custom[row.key] ?? 0));
  }

  setTitle(title: string): void {
    this.title = title;
  }

  setSource(source: number): void {
    this.source = source;
  }

  setTime(time: string): void {
    const minutes = time.replace(/\D/g, "");
    this.time = Number(minutes) > MAX_MINUTES ? String(MAX_MINUTES) : minutes;
  }

  setType(type: number): void {
    this.type = type;
  }

  setRemember(is_remember: boolean): void {
    this.is_remember = is_remember;
  }

  private setListType(quesInfo = this.quesInfo): void {
    this.quesInfo = quesInfo;
    const counts = this.quesInfo.question_count_detail;
    this.rows =
      this.type === FreeDomFormTypeEnum.DefinedQuesTypeCount
        ? QUESTION_KINDS.filter(([kind]) => counts[kind] > 0).map(
            ([kind, title]) => new CountRow(kind, title, counts[kind]),
          )
        : [new CountRow(TOTAL, "试卷总量", sum(QUESTION_KINDS.map(([kind]) => counts[kind])))];
  }

  get chosenCount(): number {
    return sum(this.rows.map(({ count }) => count));
  }

  private get isComplete(): boolean {
    return Boolean(this.title && this.time);
  }

  /** Goes on to the numbers of questions, with `open`, or straight to the paper. */
  onNextStep = errand(async (here, open: () => unknown) => {
    if (!this.isComplete) showToast("请填写完整");
    else if (this.type === FreeDomFormTypeEnum.Random) await this.onSubmit();
    else if (await this.prepareRows()) here(open);
  });

  /**
   * The numbers of the last paper stay as long as its kind and source do. False when the learner has chosen others
   * meanwhile.
   */
  private async prepareRows(): Promise<boolean> {
    const { ruleData, type, source } = this;
    if (ruleData.type !== type || ruleData.source !== source) this.forgetRule();
    if (this.useRule) return true;
    const quesInfo = await this.askCount();
    if (type !== this.type || source !== this.source) return false;
    this.setListType(quesInfo);
    return true;
  }

  private forgetRule(): void {
    this.useRule = false;
  }

  /** What the school is told, or undefined when the learner has to change something first. */
  private composeRule() {
    const { title, source, time, type, chosenCount, rows } = this;
    const is_remember = this.is_remember ? YesOrNoEnum.YES : YesOrNoEnum.NO;
    const rule = { title, source, time, type, is_remember };
    switch (type) {
      case FreeDomFormTypeEnum.DefinedQuesCount:
        return chosenCount > 0 ? { ...rule, question_num: chosenCount } : refuse("请填写完整");
      case FreeDomFormTypeEnum.DefinedQuesTypeCount: {
        if (chosenCount > MAX_QUESTIONS) return refuse(`题目数不能超过${MAX_QUESTIONS}`);
        const chosen = rows.filter(({ count }) => count > 0).map(({ key, count }) => [key, count]);
        return { ...rule, question_custom: JSON.stringify(Object.fromEntries(chosen)) };
      }
      default:
        return rule;
    }
  }

  onSubmit = errand(async (here) => {
    const { attr_val_id } = this;
    const rule = this.composeRule();
    if (!rule) return;
    const freedom_rule_id = await PractiseApi.freedomAdd(rule);
    here(() => globalRouter.replace("practiseFreedomQuestion", { freedom_rule_id, attr_val_id }));
  });
}

function refuse(text: string): undefined {
  showToast(text);
}
