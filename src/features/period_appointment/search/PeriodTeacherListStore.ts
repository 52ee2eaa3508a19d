import type { Id } from "../../../core/beans";
import { makeStore } from "../../../core/makeStore";
import { globalStore } from "../../../school/globalStore";
import { type DayTimes, NO_TIMES } from "../../../ui/booking/TimeWindow";
import { schoolToday } from "../../../ui/calendar/calendarDates";
import { PeriodAppointmentApi, type PeriodOptionsBean } from "../PeriodAppointmentApi";

const PAGE = 20;

const NO_CHOICE = { grade_id: "", subjects_id: "", course_classify_id: "" } satisfies Record<
  string,
  Id
>;
type Choice = Record<keyof typeof NO_CHOICE, Id>;

/** What a teacher who takes bookings is looked for by. */
export class PeriodTeacherListStore {
  /** The open panel: 1 the time, 2 the rest. */
  active = 0;
  /** "yyyy-MM-dd", empty for any day. */
  date = "";
  times: DayTimes = NO_TIMES;
  options?: PeriodOptionsBean = undefined;
  choice: Choice = NO_CHOICE;

  constructor() {
    makeStore(this);
    // Without options the teachers can still be looked for by name and time.
    this.loadOptions().catch(() => undefined);
  }

  async loadOptions(): Promise<PeriodOptionsBean> {
    const options = this.options ?? (await PeriodAppointmentApi.getPeriodsTeacherOptions());
    this.setOptions(options);
    return options;
  }

  private setOptions(options: PeriodOptionsBean): void {
    this.options = options;
  }

  setActive(active: number): void {
    this.active = active;
  }

  setDate(date: string): void {
    this.date = date;
  }

  setTimes(times: DayTimes): void {
    this.times = times;
  }

  choose(choice: Partial<Choice>): void {
    this.choice = { ...this.choice, ...choice };
  }

  resetTime(): void {
    this.date = "";
    this.times = NO_TIMES;
  }

  resetChoice(): void {
    this.choice = NO_CHOICE;
  }

  /** Without a chosen day it is today. */
  confirm(): void {
    if (!this.date) this.date = schoolToday();
  }

  fetch(page: number) {
    const { startTime, endTime } = this.times;
    return PeriodAppointmentApi.getSearchList({
      limit: PAGE,
      page,
      ...this.choice,
      start_time: this.secondsText(startTime || "00:00:00"),
      end_time: this.secondsText(endTime || "23:59:59"),
      teacher_name: globalStore.periodAppointmentStore.searchText,
    });
  }

  /** Times without a day are those of today. */
  private secondsText(time: string): string {
    const hasTimes = this.times.startTime || this.times.endTime;
    const date = this.date || (hasTimes ? schoolToday() : "");
    if (!date) return "";
    return String(Math.floor(Date.parse(`${date}T${time}+08:00`) / 1000));
  }
}
