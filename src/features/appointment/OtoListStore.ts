import { observableShallow } from "mobx";
import type { Id } from "../../core/beans";
import { makeStore } from "../../core/makeStore";
import { CommonApi } from "../../school/common/CommonApi";
import { globalStore } from "../../school/globalStore";
import { type DayTimes, NO_TIMES } from "../../ui/booking/TimeWindow";
import { AppointmentApi, type OtoOptionsBean } from "./AppointmentApi";
import { type DayEntry, weekTime } from "./weekTime";

const PAGE = 20;
/** The id of the attribute that holds a learner's grade. */
const GRADE = 1;

/** The search for a teacher of one-to-one lessons, by time, kind and attributes. */
export class OtoListStore {
  /** The open panel: 1 the time, 2 the teacher. */
  active = 0;
  days = weekTime();
  day: DayEntry | null = null;
  times: DayTimes = NO_TIMES;
  options?: OtoOptionsBean = undefined;
  levelId: Id | undefined;
  /** The chosen value of each attribute, by its place among the options, in the order of the choices. */
  readonly values = new Map<number, Id>();

  constructor() {
    makeStore(this, { values: observableShallow });
    // Without options the teachers can still be looked for by name and time.
    this.loadOptions().catch(() => undefined);
  }

  /** The learner's own grade is chosen from the start, as far as it is known. */
  async loadOptions(): Promise<OtoOptionsBean> {
    if (this.options) return this.options;
    const user = globalStore.accountStore.isLogin ? CommonApi.getUserInfo() : undefined;
    const [options, grade] = await Promise.all([
      AppointmentApi.getOtoCourseOptions(),
      user?.then(
        ({ attr }) => attr.find(({ attr_id }) => attr_id === GRADE)?.attr_val_id,
        () => undefined,
      ),
    ]);
    this.setOptions(options, grade);
    return options;
  }

  private setOptions(options: OtoOptionsBean, grade: string | undefined): void {
    this.options = options;
    for (const [index, { attr_name, child }] of options.attrList.entries()) {
      // By a grade without a button the search would find nobody, and no one could see why.
      const own = child.find(({ attr_val_id }) => `${attr_val_id}` === grade);
      if (own && attr_name === "年级") this.values.set(index, own.attr_val_id);
    }
  }

  setActive(active: number): void {
    // The page may stand in a tab for days.
    this.days = weekTime();
    this.active = active;
  }

  setDay(day: DayEntry): void {
    this.day = day;
  }

  setTimes(times: DayTimes): void {
    this.times = times;
  }

  setLevel(id: Id): void {
    this.levelId = id;
  }

  setValue(index: number, id: Id): void {
    this.values.set(index, id);
  }

  resetTime(): void {
    this.day = null;
    this.times = NO_TIMES;
  }

  resetAttr(): void {
    this.levelId = undefined;
    this.values.clear();
  }

  fetch(page: number) {
    return AppointmentApi.getSearchList({
      limit: PAGE,
      page,
      teacher_name: globalStore.appointmentStore.searchText,
      start_time: this.momentText(this.times.startTime, "00:00:00"),
      end_time: this.momentText(this.times.endTime, "23:59:59"),
      level_id: this.levelId ?? "",
      attr_val_id: [...this.values.values()].join(","),
    });
  }

  private momentText(time: string, otherwise: string): string {
    const { day } = this;
    const date = day ? `${day.year}-${day.month}-${day.day}` : "";
    return date || time ? `${date} ${time || otherwise}` : "";
  }
}
