import { makeAutoObservable, observableRef } from "mobx";
import { onlyNewest } from "../../../core/answersInOrder";
import { type Id, readId } from "../../../core/beans";
import { errand } from "../../../core/errand";
import { refusal } from "../../../core/http/refusal";
import type { Received } from "../../../core/router/routes";
import { addDays, dateOf, schoolToday } from "../../../ui/calendar/calendarDates";
import {
  type BookablePeriodBean,
  InviteTeacherBean,
  PeriodAppointmentApi,
  WeekTableBean,
} from "../PeriodAppointmentApi";

/** A teacher, and the bookable periods of one week. */
export class PeriodsTeacherDetailStore {
  readonly id: Id;
  teacher = new InviteTeacherBean();
  table = new WeekTableBean();
  /** The month of the first day on show. */
  month = "";
  /** Counts from this week. */
  week = 0;
  /** The selected day. */
  date = schoolToday();

  private readonly ask = onlyNewest();

  constructor({ teacher_id }: Received<"PeriodsTeacherDetail">) {
    this.id = readId(teacher_id);
    makeAutoObservable<this, "ask">(
      this,
      { teacher: observableRef, table: observableRef, today: false, ask: false, turn: false },
      { autoBind: true },
    );
  }

  /** "yyyy-MM-dd" */
  get today(): string {
    return schoolToday();
  }

  async load(): Promise<void> {
    const { id, week } = this;
    const [teacher, table] = await Promise.all([
      PeriodAppointmentApi.getTeacherInfo(id),
      PeriodAppointmentApi.getInviteCourse(week, id),
    ]);
    // There is no such teacher, or one who offers no periods.
    if (!teacher.teacher_id) throw refusal();
    this.setTeacher(teacher);
    if (week === this.week) this.show(table);
  }

  private setTeacher(teacher: InviteTeacherBean): void {
    this.teacher = teacher;
  }

  private show(table: WeekTableBean, week = this.week, date = this.date): void {
    const [year, month] = table.date[0]?.split("-") ?? [];
    if (year) this.month = `${year}年${month}月`;
    Object.assign(this, { table, week, date });
  }

  /** Moves by so many weeks, once the periods of that week have come; 0 leads back to today. */
  turn = errand(async (_, weeks: number) => {
    const isNewest = this.ask();
    const week = weeks ? this.week + weeks : 0;
    const date = weeks ? addDays(dateOf(this.date), 7 * weeks).dateString : this.today;
    const table = await PeriodAppointmentApi.getInviteCourse(week, this.id);
    if (isNewest()) this.show(table, week, date);
  });

  select(date: string): void {
    this.date = date;
  }

  /** The periods of a day, by the school's lesson times. */
  periodsOf(date: string): { period: BookablePeriodBean; time: string }[] {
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
