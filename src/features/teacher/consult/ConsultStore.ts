/*
 * Keeps the tabs of a question list, the chosen tab and the numbers for each tab, and fetches the
 * pages. For a teacher the tabs are fixed, and each page's reply brings the numbers. For the
 * learner's own questions there are no tabs until getConsultTotal is done, and the constructor
 * requests the first page meanwhile.
 */
import { observable, runInAction } from "mobx";
import type { Id, Page } from "../../../core/beans";
import { makeStore } from "../../../core/makeStore";
import { type ConsultBean, ExtraBean } from "../../../school/teacher/consultBeans";
import { TeacherApi } from "../../../school/teacher/TeacherApi";

interface ConsultTab {
  title: string;
  /** The parameter with which the tab's questions are requested. */
  isMy: string;
}

const ALL = "0";
const OWN = "1";

const TEACHER_TABS: readonly ConsultTab[] = [
  { title: "全部咨询", isMy: ALL },
  { title: "我的咨询", isMy: OWN },
];

/** The questions to a teacher, or all questions of the learner. */
export class ConsultStore {
  tabs: readonly ConsultTab[];
  currentTab = ALL;
  /** How many questions each tab has. */
  private readonly counts = new Map<string, ExtraBean>();
  /** Requested together with the numbers in the tabs, for which the list waits. */
  private firstPage: Promise<Page<ConsultBean>> | undefined;

  constructor(
    readonly id: Id,
    readonly isMyConsult: boolean,
  ) {
    this.tabs = isMyConsult ? [] : TEACHER_TABS;
    makeStore<this, "counts">(this, { counts: observable });
    if (!isMyConsult) return;
    void this.getConsultTotal();
    this.firstPage = TeacherApi.getMyConsult(1, ALL);
    // Marks a failure as handled while no list awaits the promise yet. load returns the original
    // promise, which still rejects for its caller.
    this.firstPage.catch(() => undefined);
  }

  get extra(): ExtraBean {
    return this.counts.get(this.currentTab) ?? new ExtraBean();
  }

  async getConsultTotal(): Promise<void> {
    // After a failure the tabs appear all the same, with a blank bean's numbers, as the screen
    // shows only a loading view while there are none.
    const total = await TeacherApi.getConsultTotal().catch(() => new ExtraBean());
    runInAction(() => {
      this.tabs = [
        { title: `全部(${total.all_recover_num})`, isMy: "0" },
        { title: `已回复(${total.recover_num})`, isMy: "2" },
        { title: `待回复(${total.not_recover_num})`, isMy: "1" },
      ];
    });
  }

  setCurrentTab(isMy: string): void {
    this.currentTab = isMy;
  }

  async load(page: number, isMy: string) {
    if (this.isMyConsult) {
      const first = this.firstPage;
      // The early page is given out once, whatever the arguments, which fits because the first
      // list to ask is the one for "0". Later calls request their page and the totals anew.
      this.firstPage = undefined;
      if (first) return first;
      void this.getConsultTotal();
      return TeacherApi.getMyConsult(page, isMy);
    }
    const reply = await TeacherApi.getTeacherConsult(page, this.id, isMy);
    runInAction(() => this.counts.set(isMy, reply.extra));
    return reply;
  }
}
