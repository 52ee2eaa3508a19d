import { onlyNewest } from "../../../core/answersInOrder";
import type { Id } from "../../../core/beans";
import { schoolNow } from "../../../core/dates/timeManager";
import { makeStore } from "../../../core/makeStore";
import { MyClassesApi } from "../../../school/classes/MyClassesApi";
import type { CalendarLessonBean } from "../../../school/study/CalendarLessonBean";
import {
  type CalendarDate,
  dayTitle,
  marksOn,
  schoolToday,
} from "../../../ui/calendar/calendarDates";
import type { MarkedDates } from "../../../ui/calendar/Week";

/** The days on which a class has lessons, and the lessons of the selected one. */
export class MyClassCalendarStore {
  calendarTimeDatas: MarkedDates = {};
  /** "yyyy-MM-dd" */
  selectDate = schoolToday();
  /** The lessons of the selected day; undefined while they aren't known. */
  calendarListDatas: readonly CalendarLessonBean[] | undefined;
  /** Why they couldn't be loaded. */
  failure: unknown;
  /** Unix seconds of a moment on the selected day. */
  private selectTimestamp = Math.ceil(schoolNow());
  private month = this.selectDate.slice(0, 7);
  private readonly ask = onlyNewest();

  constructor(private readonly classId: Id) {
    makeStore(this);
  }

  /** "03月05号   当天2节课"; the day alone until its lessons are known. */
  get countText(): string {
    const day = dayTitle(this.selectDate);
    return this.calendarListDatas ? `${day}   当天${this.calendarListDatas.length}节课` : day;
  }

  async load(): Promise<void> {
    await Promise.all([this.loadDays(), this.loadLessons()]);
  }

  /** Selects another day. The lessons of the former one are removed at once. */
  select(day: string): void {
    if (day === this.selectDate) return;
    this.selectDate = day;
    this.selectTimestamp = Date.parse(day) / 1000;
    this.calendarListDatas = undefined;
    void this.loadLessons();
  }

  /** The calendar shows another month and has selected a day in it. It may report that twice. */
  showMonth({ dateString }: CalendarDate): void {
    const month = dateString.slice(0, 7);
    const isKnown = month === this.month;
    this.month = month;
    this.select(dateString);
    if (!isKnown) void this.loadDays();
  }

  private async loadDays(): Promise<void> {
    // Without an answer the days stay marked as they are.
    const days = await MyClassesApi.myUserClassCalendar(this.classId).catch(() => undefined);
    if (days) this.setCalendarTimeDatas(marksOn(days));
  }

  async loadLessons(): Promise<void> {
    // Another day may be selected meanwhile, or the learner may come back from asking for leave.
    const isNewest = this.ask();
    this.failure = undefined;
    try {
      const lessons = await MyClassesApi.myUserClassCalendarTime(
        this.selectTimestamp,
        this.classId,
      );
      if (isNewest()) this.setCalendarListDatas(lessons);
    } catch (failure) {
      if (isNewest()) this.fail(failure);
    }
  }

  private setCalendarTimeDatas(marks: MarkedDates): void {
    this.calendarTimeDatas = marks;
  }

  private setCalendarListDatas(lessons: CalendarLessonBean[]): void {
    this.calendarListDatas = lessons;
  }

  private fail(failure: unknown): void {
    if (!this.calendarListDatas) this.failure = failure;
  }
}
