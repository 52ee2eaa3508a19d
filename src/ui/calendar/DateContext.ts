import { createContext } from "react";
import { makeStore } from "../../core/makeStore";
import { type CalendarDate, dateOf } from "./calendarDates";

/** What made the last change of the selected day. */
export const UPDATE_SOURCES = {
  CALENDAR_INIT: "calendarInit",
  TODAY_PRESS: "todayPress",
  PROP_UPDATE: "propUpdate",
  DAY_PRESS: "dayPress",
  PAGE_SCROLL: "pageScroll",
} as const;
export type UpdateSource = (typeof UPDATE_SOURCES)[keyof typeof UPDATE_SOURCES];

export interface DateListeners {
  /** After every change; the day as "yyyy-MM-dd". */
  onDateChanged?: (date: string, source: UpdateSource) => void;
  /** After a change into another month. */
  onMonthChange?: (date: CalendarDate, source: UpdateSource) => void;
}

/** The selected day, which a calendar and the views around it share. */
export class DateContext {
  date: string;
  updateSource: UpdateSource = UPDATE_SOURCES.CALENDAR_INIT;
  /** How often a day has been chosen. After each choice the calendar goes to the day, even if it is the same one. */
  choices = 0;
  /** The today button can't be pressed. */
  disabled = false;
  listeners: DateListeners = {};

  constructor(date: string) {
    this.date = date;
    makeStore(this);
  }

  setDate(date: string, source: UpdateSource): void {
    const isOtherMonth = date.slice(0, 7) !== this.date.slice(0, 7);
    this.date = date;
    this.updateSource = source;
    this.choices++;
    this.listeners.onDateChanged?.(date, source);
    if (isOtherMonth) this.listeners.onMonthChange?.(dateOf(date), source);
  }

  setDisabled(disabled: boolean): void {
    this.disabled = disabled;
  }
}

export const CalendarContext = createContext<DateContext | undefined>(undefined);
