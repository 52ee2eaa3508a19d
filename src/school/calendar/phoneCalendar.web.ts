import type { phoneCalendar as PhoneCalendar } from "./phoneCalendar";

/** A browser has no calendar to write to. */
export const phoneCalendar: typeof PhoneCalendar = {
  findCalendars: async () => [],
  saveCalendar: () => Promise.reject(new Error("A browser has no calendar")),
  saveEvent: () => Promise.reject(new Error("A browser has no calendar")),
  checkPermission: async () => "denied",
  requestPermission: async () => "denied",
};
