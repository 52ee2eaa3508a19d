/*
 * Runs `CalendarSyncHelper` against an in-memory school and a mocked `expo-calendar`, whose state
 * lives in `mockPhone`. Events that a sync creates pile up in `mockPhone.events`, and most tests
 * judge a sync by their titles. What earlier syncs wrote is remembered in `StorageHelper`, so the
 * order of syncs within a test matters. Before each test the stores are opened, permission is
 * granted, reminders are on and a calendar with id 42 is stored.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { schoolNow } from "../../core/dates/timeManager";
import { overlays } from "../../core/dialogs/overlays";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { globalStore } from "../globalStore";
import { HttpUpdateUrl } from "../sites/HttpUpdateUrl";
import { openStores } from "../testStores";
import { CalendarSyncHelper } from "./CalendarSyncHelper";

/** The phone's calendar. */
const mockPhone = { granted: true, calendars: [{}], events: [] as Record<string, unknown>[] };

// Jest lifts this call above the imports and lets the factory use outer variables only if their
// names start with `mock`. The functions read `mockPhone` when called, so a test can change
// `granted` halfway.
jest.mock("expo-calendar", () => ({
  AlarmMethod: { ALERT: "alert" },
  EntityTypes: { EVENT: "event" },
  getCalendarPermissions: async () => ({ granted: mockPhone.granted }),
  requestCalendarPermissions: async () => ({ granted: mockPhone.granted }),
  getCalendars: async () => mockPhone.calendars,
  createCalendar: async () => ({ id: "42" }),
  ExpoCalendar: {
    get: async (calendarId: string) => ({
      createEvent: async (event: object) => {
        mockPhone.events.push({ calendarId, ...event });
        return { id: "1" };
      },
    }),
  },
}));

const lesson = {
  course_chapter_id: 1,
  start_play: 100,
  end_play: 200,
  title: "函数",
  course_title: "数学",
};
const exam = {
  exam_id: 1,
  start_time: 300,
  end_time: 400,
  test_title: "期末",
  exam_title: "期末考试",
};

const SWITCHED_OFF =
  "请在App【设置】页面中，打开系统日历提醒（课程、考试）的开关，方可同步最新的学习提醒";

let school: SchoolInMemory;

/**
 * Each argument becomes one entry of the reply's list, and a later call replaces what the next
 * sync is told.
 */
const studyCalendarIs = (...data: object[]) => school.answer({ path: "api/app/appCalendar", data });

/** As an earlier run of the app has stored it. */
const calendarIs = (id: string) => StorageHelper.save("CALENDER_INDENTIFY", id);

const shownToast = () => overlays.toast?.text;
const written = () => mockPhone.events.map(({ title }) => title);

// The stores have to be open before `globalStore` is used.
beforeEach(async () => {
  ({ school } = openStores());
  Object.assign(mockPhone, { granted: true, calendars: [{}], events: [] });
  globalStore.personStore.setMsgNotice(true);
  await calendarIs("42");
  await studyCalendarIs(lesson, exam);
});

test("a sync writes lessons and exams, afterwards only what has moved", async () => {
  await CalendarSyncHelper.saveCalendarDatas();
  expect(mockPhone.events).toMatchObject([
    {
      calendarId: "42",
      title: "【网校】函数",
      notes: "【网校】数学",
      alarms: [{ relativeOffset: -15, method: "alert" }],
      startDate: new Date(100_000),
      endDate: new Date(200_000),
    },
    {
      calendarId: "42",
      title: "【网校】期末",
      notes: "【网校】期末考试",
      startDate: new Date(300_000),
      endDate: new Date(400_000),
    },
  ]);
  // Only `end_play` differs, 250 instead of 200, which is enough for `isSame` to fail. The lesson
  // is written a second time beside its old event, while the unchanged exam is skipped.
  await studyCalendarIs({ ...lesson, end_play: 250 }, exam);
  await CalendarSyncHelper.saveCalendarDatas();
  expect(written()).toEqual(["【网校】函数", "【网校】期末", "【网校】函数"]);
});

// The second sync's list lacks the first lesson. It stays among the known items only because it
// ends in the future, so the third sync finds it and writes nothing. With the fixture's end at 200
// seconds it would be forgotten and written again.
test.each([
  ["another learner", "heyu.test"],
  ["a visit to another school", "yunlu.test"],
])("after %s nothing is written twice", async (_, otherSite) => {
  ({ school } = openStores({ "AppActionModule.isSaasSchool": "1" }));
  await calendarIs("42");
  const start_play = schoolNow() + 3600;
  const ahead = { ...lesson, start_play, end_play: start_play + 60 };
  const syncAt = async (site: string, data: object) => {
    // Moving to another school replaces the whole `RootStore`, `personStore` included, so
    // reminders are switched on after the address is set.
    HttpUpdateUrl.setBaseUrl(site);
    globalStore.personStore.setMsgNotice(true);
    await studyCalendarIs(data);
    await CalendarSyncHelper.saveCalendarDatas();
  };
  await syncAt("heyu.test", ahead);
  await syncAt(otherSite, { ...ahead, course_chapter_id: 2, title: "书法" });
  await syncAt("heyu.test", ahead);
  expect(written()).toEqual(["【网校】函数", "【网校】书法"]);
});

// The later call finds `writing` set and awaits the same promise. Two separate runs could both
// read the known items before either had saved them, giving four events.
test("two syncs at the same time write each event once", async () => {
  await Promise.all([
    CalendarSyncHelper.saveCalendarDatas(true),
    CalendarSyncHelper.saveCalendarDatas(),
  ]);
  expect(written()).toEqual(["【网校】函数", "【网校】期末"]);
});

// `writeNewItems` has to return before it saves the list as known. Otherwise the second sync would
// take both items for written, and they would never reach the calendar.
test("a sync without a calendar leaves all to the first one that has one", async () => {
  await calendarIs("");
  await CalendarSyncHelper.saveCalendarDatas();
  await calendarIs("42");
  await CalendarSyncHelper.saveCalendarDatas();
  expect(written()).toEqual(["【网校】函数", "【网校】期末"]);
});

// The first announced sync stores `CALENDAR_ALERT`, which silences the second. `alwaysWarn`
// ignores that mark, so the last two runs both show the text.
test("with reminders switched off the learner is told once, or always when asked to", async () => {
  globalStore.personStore.setMsgNotice(false);
  const toasts: (string | undefined)[] = [];
  for (const flags of [
    [false, false],
    [true, false],
    [true, false],
    [false, true],
    [true, true],
  ] as const) {
    // Cleared each round, so that a toast left from the round before isn't counted.
    overlays.toast = null;
    await CalendarSyncHelper.saveCalendarDatas(...flags);
    toasts.push(shownToast());
  }
  expect(toasts).toEqual([undefined, SWITCHED_OFF, undefined, SWITCHED_OFF, SWITCHED_OFF]);
  expect(await school.requests()).toEqual([]);
});

// Permission is checked before the announcement, so even with both flags set no toast appears.
test("without permission a sync ends silently", async () => {
  mockPhone.granted = false;
  await CalendarSyncHelper.saveCalendarDatas(true, true);
  expect([overlays.toast, await school.requests(), written()]).toEqual([null, [], []]);
});

describe("adding the calendar", () => {
  const callback = jest.fn();
  // With an id stored, `createCalendar` would sync instead of creating a calendar and calling
  // back.
  beforeEach(async () => {
    callback.mockReset();
    await calendarIs("");
  });

  test("creates it, and it is still known after a restart", async () => {
    await CalendarSyncHelper.tryCreateCalender(callback);
    expect(callback.mock.calls).toEqual([[true]]);
    expect(await StorageHelper.get("CALENDER_INDENTIFY")).toBe("42");
  });

  // The first call stores the mark that permission was asked for. The second finds it, checks
  // without asking and offers the settings, so the callback still counts one call.
  test("after a refusal leads to the settings, also after a restart", async () => {
    mockPhone.granted = false;
    await CalendarSyncHelper.tryCreateCalender(callback);
    expect(callback.mock.calls).toEqual([[false]]);
    await CalendarSyncHelper.tryCreateCalender(callback);
    expect(callback).toHaveBeenCalledTimes(1);
    expect(overlays.alerts.at(-1)).toMatchObject({
      title: "未获得授权使用日历",
      message: "请在【设置】-【隐私】-【日历】中，打开“ 网校 ”的开关",
    });
  });

  test("syncs when there is one, without calling back", async () => {
    await calendarIs("42");
    await CalendarSyncHelper.tryCreateCalender(callback);
    expect(callback).not.toHaveBeenCalled();
    expect(written()).toHaveLength(2);
  });
});
