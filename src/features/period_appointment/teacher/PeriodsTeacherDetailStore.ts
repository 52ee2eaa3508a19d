import { makeAutoObservable, observableRef } from "mobx";
import { showFailure } from "../../../core/http/showFailure";
import type { Received } from "../../../core/router/routes";
import { addDays, dateOf, todayText } from "../../../ui/calendar/calendarDates";
import {
  InviteTeacherBean,
  PeriodAppointmentApi,
  type PeriodBean,
  WeekTableBean,
} from "../PeriodAppointmentApi";

/** A teacher, and the bookable periods of one week. */
export class PeriodsTeacherDetailStore {
  readonly id: number;
  readonly today = todayText();
  teacher = new InviteTeacherBean();
  table = new WeekTableBean();
  /** That of the first day on show. */
  month = "";
  /** Counts from this week. */
  week = 0;
  /** The selected day. */
  date = this.today;

  constructor({ teacher_id }: Received<"PeriodsTeacherDetail">) {
    this.id = Number(teacher_id) || 0;
    makeAutoObservable(this, { teacher: observableRef, table: observableRef }, { autoBind: true });
  }

  async load(): Promise<void> {
    this.setTeacher(await PeriodAppointmentApi.getTeacherInfo(this.id));
    await this.loadWeek();
  }

  private setTeacher(teacher: InviteTeacherBean): void {
    this.teacher = teacher;
  }

  async loadWeek(): Promise<void> {
    const { week } = this;
    // Without an answer the week that was shown stays.
    const table = await PeriodAppointmentApi.getInviteCourse(week, this.teacher.teacher_id).catch(
      showFailure,
    );
    if (table && week === this.week) this.setTable(table);
  }

  private setTable(table: WeekTableBean): void {
    this.table = table;
    const [year, month] = table.date[0]?.split("-") ?? [];
    if (year) this.month = `${year}年${month}月`;
  }

  /** Moves by so many weeks; 0 leads back to today. */
  turn(weeks: number): void {
    this.week = weeks ? this.week + weeks : 0;
    this.date = weeks ? addDays(dateOf(this.date), 7 * weeks).dateString : this.today;
    void this.loadWeek();
  }

  select(date: string): void {
    this.date = date;
  }

  /** The periods of a day, by the school's lesson times. */
  periodsOf(date: string): { period: PeriodBean; time: string }[] {
    const periods = this.table.invite_course.filter(
      ({ start_play_date }) => start_play_date === date,
    );
    return this.table.course_time.flatMap(({ id, time_name }) =>
      periods
        .filter(({ timetable_id }) => timetable_id === id)
        .map((period) => ({ period, time: time_name })),
    );
  }
}
