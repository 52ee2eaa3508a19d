import { schoolNow } from "../../../core/dates/timeManager";
import { makeStore } from "../../../core/makeStore";
import { MineExamBean } from "../../../school/exam/examBeans";
import { globalStore } from "../../../school/globalStore";
import { type CalendarEntry, StudyApi } from "../../../school/study/StudyApi";
import { dayTitle, marksOn, schoolToday } from "../../../ui/calendar/calendarDates";
import type { MarkedDates } from "../../../ui/calendar/Week";

/** The days with lessons or exams, and those of the selected day. */
export class StudyCalendarStore {
  /** "yyyy-MM-dd" */
  selectDate = schoolToday();
  calendarTimeDatas: MarkedDates = {};
  /** The lessons and exams of the selected day; undefined while they aren't known. */
  calendarListDatas: readonly CalendarEntry[] | undefined;
  /** Unix seconds of a moment on the selected day. */
  private currentTimestamp = Math.ceil(schoolNow());

  constructor() {
    makeStore(this);
  }

  /** "当日课程   当天3节课1场考试"; the day alone until it is known. */
  get countText(): string {
    const day = dayTitle(this.selectDate);
    const entries = this.calendarListDatas;
    if (!entries) return day;
    const exams = entries.filter((entry) => entry instanceof MineExamBean).length;
    return `${day}   当天${entries.length - exams}节课${exams}场考试`;
  }

  /** Selects another day. The rows of the former one are removed at once. */
  handleDayPress(day: string): void {
    if (day === this.selectDate) return;
    this.selectDate = day;
    this.currentTimestamp = Date.parse(day) / 1000;
    this.calendarListDatas = undefined;
  }

  /** Loads the marks of the month, and the lessons and exams of the selected day. */
  async getMultipleListRequestDatas(): Promise<readonly CalendarEntry[]> {
    const { selectDate, currentTimestamp } = this;
    const isLogin = globalStore.accountStore.isLogin;
    if (!this.calendarListDatas?.length) this.calendarListDatas = undefined;
    void this.loadMarks(selectDate.slice(0, 7));
    const entries = isLogin ? await StudyApi.getStudyCourseLiveTime(currentTimestamp) : [];
    // Another day may have been selected meanwhile.
    if (selectDate === this.selectDate) this.handleCalendarListDatas(entries);
    return entries;
  }

  /** Without an answer the days stay marked as they are. */
  private async loadMarks(month: string): Promise<void> {
    const days = globalStore.accountStore.isLogin
      ? await StudyApi.getStudyCourseSchedule(month).catch(() => undefined)
      : [];
    if (days && this.selectDate.startsWith(month)) this.handleCalendarTimeDatas(days);
  }

  private handleCalendarTimeDatas(days: readonly string[]): void {
    this.calendarTimeDatas = marksOn(days);
  }

  private handleCalendarListDatas(entries: readonly CalendarEntry[]): void {
    this.calendarListDatas = entries;
  }
}
