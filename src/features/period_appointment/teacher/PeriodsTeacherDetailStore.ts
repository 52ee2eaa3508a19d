import { onlyNewest } from "../../../core/answersInOrder";
import { type Id, readId } from "../../../core/beans";
import { errand } from "../../../core/errand";
import { makeStore } from "../../../core/makeStore";
import type { Received } from "../../../core/router/routes";
import { addDays, dateOf, schoolToday, weeksBetween } from "../../../ui/calendar/calendarDates";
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
  /** The week of the selected day. */
  table = new WeekTableBean();
  /** The month of the first day on show. */
  month = "";
  /** "yyyy-MM-dd", when the week came. */
  today = schoolToday();
  /** The selected day. */
  date = this.today;

  private readonly choose = onlyNewest();

  constructor({ teacher_id }: Received<"PeriodsTeacherDetail">) {
    this.id = readId(teacher_id);
    makeStore(this);
  }

  async load() {
    const { date, today } = this;
    // The page may have been open over night: a day that has passed meanwhile gives way to today.
    const isPast = date >= today && date < schoolToday();
    const wanted = isPast ? schoolToday() : date;
    const [teacher, table] = await Promise.all([
      PeriodAppointmentApi.getTeacherInfo(this.id),
      this.getWeek(wanted),
    ]);
    return { teacher, table, date, wanted };
  }

  take({ teacher, table, date, wanted }: Awaited<ReturnType<typeof this.load>>): void {
    this.teacher = teacher;
    // The learner may have chosen another day meanwhile, or another week.
    const chosen = this.date === date ? wanted : this.date;
    if (weeksBetween(wanted, chosen) === 0) this.show(table, chosen);
  }

  private getWeek(date: string): Promise<WeekTableBean> {
    return PeriodAppointmentApi.getInviteCourse(weeksBetween(schoolToday(), date), this.id);
  }

  private show(table: WeekTableBean, date: string): void {
    const [year, month] = table.date[0]?.split("-") ?? [];
    if (year) this.month = `${year}年${month}月`;
    Object.assign(this, { table, date, today: schoolToday() });
  }

  /** Moves by so many weeks, once the periods of that week have come; 0 leads back to today. */
  turn = errand(async (_, weeks: number) => {
    const isNewest = this.choose();
    const date = weeks ? addDays(dateOf(this.date), 7 * weeks).dateString : schoolToday();
    const table = await this.getWeek(date);
    if (isNewest()) this.show(table, date);
  });

  /** Whoever selects a day while a week is on its way stays in the week on show. */
  select(date: string): void {
    this.choose();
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
