import { atMost } from "../../../core/atMost";
import { makeStore } from "../../../core/makeStore";
import {
  ClassLiveStatus,
  ClassLiveStatusText,
  TeachingTypeText,
} from "../../../school/course/courseVocabulary";
import { ScheduleApi } from "../../../school/schedule/ScheduleApi";
import { ScheduleStatus } from "../../../school/schedule/scheduleVocabulary";
import {
  choiceTab,
  type FilterOption,
  optionsOf,
  type QueryParams,
  type SingleTab,
} from "../../../ui/filter/filterTabs";

export interface Kind {
  id: number;
  text: string;
}

const { OTO_CLASS, OTD_CLASS, GROUP_CLASS } = ClassLiveStatus;
const PACKAGES = 4;

/** How long (ms) the lessons wait for their kinds. */
const PATIENCE = 1000;

const kindsOf = (held: Record<number, number>, ending = ""): Kind[] =>
  [OTO_CLASS, OTD_CLASS, GROUP_CLASS]
    .filter((id) => held[id] === 1)
    .map((id) => ({ id, text: `${ClassLiveStatusText[id]}${ending}` }));

function menusOf(tab: Kind | undefined, classes: readonly FilterOption[]): SingleTab[] {
  if (!tab || tab.id === PACKAGES) return [];
  const menus = [
    choiceTab("课次状态", "times_status", optionsOf(ScheduleStatus)),
    choiceTab("上课方式", "class_type", optionsOf(TeachingTypeText)),
  ];
  return tab.id === GROUP_CLASS ? [...menus, choiceTab("班课名称", "class_name", classes)] : menus;
}

/** The kinds of lessons and packages that the learner has, and the lessons of the chosen one. */
export class ScheduleStore {
  private kinds: readonly Kind[] = [];
  packageTabs: readonly Kind[] = [];
  classList: readonly FilterOption[] = [];
  /** The filter of the lessons, which holds what is chosen. */
  downTabs: readonly SingleTab[] = [];
  /** Until then the place of the tabs is kept. */
  isSettled = false;
  tabIndex = 0;
  /** The key of the list and its filter, which begin anew after a tap on a tab, or when the kinds come late. */
  visits = 0;
  private queryParams: QueryParams = {};
  /** The kind of the lessons on show. */
  private shownKind: number | undefined;
  private known: Promise<void> | undefined;
  /** The first pages of the likeliest kinds, requested before the learner's kinds are known. */
  private readonly early = new Map<number, ReturnType<typeof ScheduleApi.getArrangeList>>();

  constructor() {
    makeStore<this, "known">(this, { known: false });
    void this.learnKinds();
    for (const kind of [0, OTO_CLASS]) {
      const lessons = this.ask(1, kind);
      lessons.catch(() => undefined);
      this.early.set(kind, lessons);
    }
  }

  /** None where there is only one kind. */
  get scheduleTabs(): readonly Kind[] {
    return this.kinds.length > 1 ? this.kinds : [];
  }

  private get tab(): Kind | undefined {
    return this.scheduleTabs[this.tabIndex];
  }

  get isOnPackages(): boolean {
    return this.tab?.id === PACKAGES;
  }

  /** Until the kinds are known, all lessons stand in one list. If this fails, the next list that begins asks again. */
  private async learnKinds(): Promise<void> {
    this.known ??= this.init()
      .catch(() => {
        this.known = undefined;
      })
      .finally(this.settle);
    await atMost(PATIENCE, this.known).catch(() => undefined);
  }

  private async init(): Promise<void> {
    const [packages, kinds, classes] = await Promise.all([
      ScheduleApi.getCoursePackageTab(),
      ScheduleApi.getScheduleTab(),
      ScheduleApi.getArrangeClass(),
    ]);
    const { ono_ono, ono_more, class: ofClass } = packages;
    const { has_one_contracts, has_many_contracts, has_team_contracts } = kinds;
    this.setKinds(
      kindsOf({
        [OTO_CLASS]: has_one_contracts,
        [OTD_CLASS]: has_many_contracts,
        [GROUP_CLASS]: has_team_contracts,
      }),
      kindsOf({ [OTO_CLASS]: ono_ono, [OTD_CLASS]: ono_more, [GROUP_CLASS]: ofClass }, "课时包"),
      classes.map(({ id, class_name: text }) => ({ id, text })),
    );
  }

  private setKinds(lessons: Kind[], packages: Kind[], classes: FilterOption[]): void {
    this.kinds = packages.length > 0 ? [...lessons, { id: PACKAGES, text: "我的课时包" }] : lessons;
    this.packageTabs = packages;
    this.classList = classes;
    // The kinds may come after the first lessons, which may be of another kind.
    if (this.shownKind !== undefined && this.shownKind !== this.kind) this.visits += 1;
    this.downTabs = menusOf(this.tab, this.classList);
  }

  private settle(): void {
    this.isSettled = true;
  }

  selectTabs(index: number): void {
    this.tabIndex = index;
    this.visits += 1;
    this.queryParams = {};
    this.downTabs = menusOf(this.tab, this.classList);
  }

  choose(params: QueryParams): void {
    this.queryParams = params;
  }

  /** A page of the lessons for the chosen tab and filter. */
  async fetch(page: number) {
    if (page === 1) await this.learnKinds();
    this.shownKind = this.kind;
    const early = this.early.get(this.kind);
    this.early.clear();
    return early ?? this.ask(page, this.kind);
  }

  /** The kind of the open tab. Without tabs 0, unless the learner has only lessons of classes, which 0 leaves out. */
  private get kind(): number {
    const hasClassesAlone = this.kinds[0]?.id === GROUP_CLASS;
    return this.tab?.id ?? (hasClassesAlone ? GROUP_CLASS : 0);
  }

  private ask(page: number, arrange_type: number) {
    const type = arrange_type === GROUP_CLASS ? 2 : 1;
    return ScheduleApi.getArrangeList({ page, type, arrange_type, ...this.queryParams });
  }
}
