import { observable, runInAction } from "mobx";
import { onlyNewest } from "../../../core/answersInOrder";
import { showToast } from "../../../core/dialogs/dialogs";
import { Refusal } from "../../../core/http/Refusal";
import { makeStore } from "../../../core/makeStore";
import { CommonApi } from "../../../school/common/CommonApi";
import type { AttributeBean } from "../../../school/common/commonBeans";
import { ModuleTypeEnum, YesOrNoExEnum } from "../../../school/common/constants";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import {
  type ModuleSettingBean,
  type PractiseBottomBean,
  PractiseTopBean,
} from "../../../school/practise/practiseBeans";
import type { FilterOption, QueryParams } from "../../../ui/filter/filterTabs";
import { attributeGroups, chosenIds } from "../../../ui/filter/groupParams";
import type { FilterData } from "../../../ui/filter/PractiseFilterView";
import { LoadState } from "../../../ui/states/LoadState";
import { MENUS, type PractiseMenu } from "./menus";

/** The two ways into the question bank. */
interface TreeTab {
  title: "practiseSpecial" | "practiseKnowledge";
  module_key: string;
  isPoint: boolean;
}

const TABS: readonly TreeTab[] = [
  { title: "practiseSpecial", module_key: "special_practise", isPoint: false },
  { title: "practiseKnowledge", module_key: "point_practise", isPoint: true },
];

/** The practice home: the modes that the school offers, the chosen part of the question bank, and the progress in it. */
export class PractiseStore {
  menus: readonly PractiseMenu[] = MENUS;
  tabs: readonly TreeTab[] = TABS;
  /** The tree shows knowledge points, not stages. */
  isPoint = false;

  /** The values of the first attribute; none when the question bank has no attributes. */
  strip: readonly FilterOption[] | undefined;
  /** The chosen value, -1 for none. */
  selectIndex = 0;
  /** All attributes, where there are more than one. */
  filterData: FilterData | undefined;
  /** The chosen values, joined; without any the page has nothing to show. */
  attr_val_id: string | undefined;

  topData = new PractiseTopBean();
  nodes: readonly PractiseBottomBean[] = [];
  treeState: LoadState = LoadState.Loading;
  /** The learner has chosen other questions, which are still loading. */
  isWaiting = false;
  private readonly ask = onlyNewest();
  /** The tree and the attributes that the nodes belong to. */
  private shown = "";

  constructor() {
    makeStore(this, { filterData: observable });
  }

  /** Asks what the school offers. */
  async requestData(): Promise<void> {
    const [settings, attributes] = await Promise.all([
      PractiseApi.getPracticeSetting(),
      CommonApi.getAttrs(ModuleTypeEnum.QUESTION),
    ]);
    runInAction(() => {
      this.applySettings(settings);
      this.applyAttributes(attributes);
    });
    void this.requestInfo();
  }

  /** Without settings everything is offered. */
  private applySettings(settings: readonly ModuleSettingBean[] | undefined): void {
    const isOffered = ({ module_key }: { module_key?: string }) =>
      !settings ||
      !module_key ||
      settings.some(
        (setting) => setting.module_key === module_key && setting.status === YesOrNoExEnum.YES,
      );
    this.menus = MENUS.filter(isOffered);
    this.tabs = TABS.filter(isOffered);
    const [only, other] = this.tabs;
    if (only && !other) this.isPoint = only.isPoint;
  }

  /** Only once: a sign-in asks for them twice, and meanwhile the learner may have chosen. */
  private applyAttributes(attributes: readonly AttributeBean[]): void {
    if (this.strip) return;
    const data = attributeGroups(attributes);
    this.strip = data[0]?.children;
    this.filterData =
      data.length > 1
        ? {
            data,
            selectIndex: data.map((_, group) => (group === 0 ? 0 : -1)),
            queryKey: "attr_val_id",
          }
        : undefined;
    const first = this.strip?.[0];
    this.attr_val_id = first && String(first.id);
  }

  /** Chooses a value of the first attribute; those of the others stay. */
  selectValue(index: number): void {
    const { filterData, strip = [] } = this;
    this.selectIndex = index;
    if (filterData) {
      filterData.selectIndex = [index, ...filterData.selectIndex.slice(1)];
      this.attr_val_id = chosenIds(filterData.data, filterData.selectIndex) || undefined;
    } else this.attr_val_id = String(strip[index]?.id || "") || undefined;
    this.turn();
  }

  /** The learner has confirmed the filter. */
  setFilter(selection: readonly number[], { attr_val_id }: QueryParams): void {
    this.selectIndex = selection[0] ?? -1;
    this.attr_val_id = String(attr_val_id ?? "");
    this.turn();
  }

  setPoint(isPoint: boolean): void {
    this.isPoint = isPoint;
    this.turn();
  }

  /** Loads other questions. Until the first tree has come, its place shows that it loads, and no notice is needed. */
  private turn(): void {
    this.setWaiting(this.attr_val_id !== undefined && this.treeState === LoadState.Finish);
    void this.requestInfo();
  }

  setWaiting(isWaiting: boolean): void {
    this.isWaiting = isWaiting;
  }

  /** Loads today's figures and the tree. What fails stays as it was; but a tree of other questions offers a new try. */
  async requestInfo(): Promise<void> {
    if (this.attr_val_id === undefined) return;
    if (this.treeState === LoadState.Error) this.treeState = LoadState.Loading;
    const isNewest = this.ask();
    const query = { attr_val_id: this.attr_val_id };
    const wanted = `${this.isPoint} ${this.attr_val_id}`;
    const [top, tree] = await Promise.allSettled([
      PractiseApi.getPractiseTopList(query),
      this.requestTree(query),
    ]);
    // The learner may have chosen other questions meanwhile.
    if (!isNewest()) return;
    runInAction(() => {
      this.isWaiting = false;
      if (top.status === "fulfilled") this.topData = top.value;
      if (tree.status === "fulfilled") {
        this.nodes = tree.value instanceof Refusal ? [] : tree.value;
        this.shown = wanted;
        this.treeState = LoadState.Finish;
      } else this.treeState = wanted === this.shown ? LoadState.Finish : LoadState.Error;
    });
    if (tree.status === "fulfilled" && tree.value instanceof Refusal) showToast(tree.value.msg);
  }

  private async requestTree(query: { attr_val_id: string }) {
    if (!query.attr_val_id || this.tabs.length === 0) return [];
    return this.isPoint
      ? PractiseApi.getPractisePointList(query)
      : PractiseApi.getPractiseBottomList(query);
  }
}
