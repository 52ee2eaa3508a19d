import { makeAutoObservable, observableRef } from "mobx";
import { MineExamBean } from "../../../school/exam/examBeans";
import { globalStore } from "../../../school/globalStore";
import { type CalendarEntry, StudyApi } from "../../../school/study/StudyApi";
import { todayText } from "../../../ui/calendar/calendarDates";
import type { MarkedDates } from "../../../ui/calendar/Week";

/** The days that hold something, and the lessons and exams of the selected one. */
export class StudyCalendarStore {
  /** "yyyy-MM-dd" */
  selectDate = todayText();
  calendarTimeDatas: MarkedDates = {};
  calendarListDatas: readonly CalendarEntry[] = [];
  /** The days have been asked for once. */
  requestDone = false;
  isLoading = false;
  /** What the selected day holds isn't known. */
  hasFailed = false;
  /** Unix seconds of a moment on the selected day. */
  private currentTimestamp = Math.ceil(Date.now() / 1000);

  constructor() {
    makeAutoObservable(
      this,
      { calendarTimeDatas: observableRef, calendarListDatas: observableRef },
      { autoBind: true },
    );
  }

  get isToday(): boolean {
    return this.selectDate === todayText();
  }

  get examCount(): number {
    return this.calendarListDatas.filter((entry) => entry instanceof MineExamBean).length;
  }

  /** "当日课程   当天3节课1场考试"; the day alone until it is known. */
  get countText(): string {
    const [, month, date] = this.selectDate.split("-");
    const day = this.isToday ? "当日课程" : `${month}月${date}号`;
    const isKnown = !this.hasFailed && !(this.isLoading && this.calendarListDatas.length === 0);
    if (!isKnown) return day;
    const lessons = this.calendarListDatas.length - this.examCount;
    return `${day}   当天${lessons}节课${this.examCount}场考试`;
  }

  /** Selects another day. What stood under the former one goes at once. */
  handleDayPress(day: string): void {
    if (day === this.selectDate) return;
    this.selectDate = day;
    this.currentTimestamp = Date.parse(day) / 1000;
    this.calendarListDatas = [];
  }

  /** The days of the month, then what the selected day holds. */
  async getMultipleListRequestDatas(): Promise<readonly CalendarEntry[]> {
    const { selectDate, currentTimestamp } = this;
    const isLogin = globalStore.accountStore.isLogin;
    this.isLoading = true;
    this.hasFailed = false;
    try {
      this.show(isLogin ? await marksOf(selectDate.slice(0, 7)) : {});
      const entries = isLogin ? await StudyApi.getStudyCourseLiveTime(currentTimestamp) : [];
      // Another day may have been selected meanwhile.
      if (selectDate === this.selectDate) this.handleCalendarListDatas(entries);
      return entries;
    } catch (failure) {
      if (selectDate === this.selectDate) this.stopLoading(true);
      throw failure;
    }
  }

  private show(marks: MarkedDates | undefined): void {
    if (marks) this.calendarTimeDatas = marks;
    this.requestDone = true;
  }

  private handleCalendarListDatas(entries: readonly CalendarEntry[]): void {
    this.calendarListDatas = entries;
    this.stopLoading(false);
  }

  private stopLoading(hasFailed: boolean): void {
    this.isLoading = false;
    this.hasFailed = hasFailed;
  }
}

const MARK = { marked: true };

/** Without an answer there are none, and those on show stay. */
async function marksOf(month: string): Promise<MarkedDates | undefined> {
  const days = await StudyApi.getStudyCourseSchedule(month).catch(() => undefined);
  return days && Object.fromEntries(days.map((day) => [day, MARK]));
}
