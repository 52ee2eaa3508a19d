/** The phone's own calendar. Its package is loaded at the first use, since most learners never sync. */

export interface CalendarRecord {
  title: string;
  name: string;
  entityType: "event";
  color: string;
  source: { name: string; type: string };
  accessLevel: "freebusy";
  ownerAccount: string;
}

/** Times in milliseconds. */
export interface EventRecord {
  calendarId: string;
  startDate: number;
  endDate: number;
  notes: string;
  url: string;
}

/** How long before a lesson or an exam the phone reminds of it. */
const MINUTES_BEFORE = 15;

const service = () => import("expo-calendar");

const status = (answer: { granted: boolean }) => (answer.granted ? "authorized" : "denied");

export const phoneCalendar = {
  async findCalendars(): Promise<unknown[]> {
    const { EntityTypes, getCalendars } = await service();
    return getCalendars(EntityTypes.EVENT);
  },

  /** Resolves with the id of the new calendar. */
  async saveCalendar(record: CalendarRecord): Promise<string> {
    const { createCalendar } = await service();
    const calendar = await createCalendar(record as Parameters<typeof createCalendar>[0]);
    return calendar.id;
  },

  /** Resolves with the event's id, which the phone chooses. */
  async saveEvent(title: string, event: EventRecord): Promise<string> {
    const { AlarmMethod, ExpoCalendar } = await service();
    const calendar = await ExpoCalendar.get(event.calendarId);
    const { startDate, endDate, notes, url } = event;
    const saved = await calendar.createEvent({
      title,
      startDate: new Date(startDate),
      endDate: new Date(endDate),
      notes,
      url,
      // An event without an alarm reminds nobody.
      alarms: [{ relativeOffset: -MINUTES_BEFORE, method: AlarmMethod.ALERT }],
    });
    return saved.id;
  },

  /** "authorized" when the app may use the calendar. */
  checkPermission: async (): Promise<string> =>
    status(await (await service()).getCalendarPermissions()),

  /** Asks the learner. */
  requestPermission: async (): Promise<string> =>
    status(await (await service()).requestCalendarPermissions()),
};
