import { listOf, noId } from "../../core/beans";
import { schoolNow } from "../../core/dates/timeManager";
import { showToast } from "../../core/dialogs/dialogs";
import { stayHere } from "../../core/errand";
import { NativeAction } from "../../core/host/NativeAction";
import { offerSettings } from "../../core/host/offerSettings";
import { settings } from "../../core/platform/settings";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { globalColors } from "../../core/style/colors";
import { CommonApi } from "../common/CommonApi";
import { SaveDataKey } from "../common/storageKeys";
import { getBaseH5Url } from "../config/webAddress";
import { globalStore } from "../globalStore";
import { phoneCalendar } from "./phoneCalendar";

/**
 * Writes the lessons and exams of the study calendar into a calendar of its own on the phone, which then reminds the
 * learner. A sync writes what is new or has moved since the last one; what stands in the phone's calendar is never
 * changed or removed.
 */

/** A lesson, or an exam; times in Unix seconds. */
class CalendarItem {
  course_chapter_id = noId();
  start_play = 0;
  end_play = 0;
  title = "";
  course_title = "";

  exam_id = noId();
  start_time = 0;
  end_time = 0;
  test_title = "";
  exam_title = "";
}

type Answer = (answer: boolean) => void;

const AUTHORIZED = "authorized";
const SWITCHED_OFF =
  "请在App【设置】页面中，打开系统日历提醒（课程、考试）的开关，方可同步最新的学习提醒";

const SAME = [
  "course_chapter_id",
  "exam_id",
  "start_play",
  "end_play",
  "start_time",
  "end_time",
] as const;
const isSame = (a: CalendarItem, b: CalendarItem) => SAME.every((field) => a[field] === b[field]);

/** A sync that starts while another one writes joins it, so that nothing is written twice. */
let writing: Promise<void> | undefined;

export const CalendarSyncHelper = {
  /** `announce` tells the learner of the sync; `alwaysWarn` also tells each time that reminders are switched off. */
  async saveCalendarDatas(announce = false, alwaysWarn = false): Promise<void> {
    if (!globalStore.personStore.msgNotice) {
      await warnSwitchedOff(announce, alwaysWarn);
      return;
    }
    if (!(await isAuthorized())) return;
    if (announce) showToast("正在努力同步最新的学习提醒~");
    writing ??= writeNewItems().finally(() => {
      writing = undefined;
    });
    await writing;
  },

  /**
   * The button that adds the calendar: asks for permission once, afterwards explains where to give it. Calls back
   * unless the calendar exists already: then it is synced.
   */
  async tryCreateCalender(callback: Answer): Promise<void> {
    const here = stayHere();
    const { PERMISSION_JOIN_CALENDER } = SaveDataKey;
    if ((await StorageHelper.get(PERMISSION_JOIN_CALENDER)) !== PERMISSION_JOIN_CALENDER) {
      const request = phoneCalendar.requestPermission();
      StorageHelper.save(PERMISSION_JOIN_CALENDER, PERMISSION_JOIN_CALENDER);
      const status = await request.catch(() => undefined);
      if (status === AUTHORIZED) await createCalendar(callback);
      else if (status === undefined) showToast("系统日历授权失败");
      else callback(false);
    } else if (await isAuthorized()) {
      await createCalendar(callback);
    } else {
      here(() => offerSettings("日历"));
    }
  },
};

/** The app's calendar on the phone; empty while there is none. */
const calendarId = async () =>
  String((await StorageHelper.get(SaveDataKey.CALENDER_INDENTIFY)) ?? "");

async function createCalendar(callback: Answer): Promise<void> {
  if (await calendarId()) {
    await CalendarSyncHelper.saveCalendarDatas(true, true);
    return;
  }
  const name = NativeAction.getAppName();
  const id = await phoneCalendar
    .saveCalendar({
      title: name,
      name,
      entityType: "event",
      color: globalColors.subMainColor,
      source: { name: "Phone", type: "LOCAL" },
      accessLevel: "freebusy",
      ownerAccount: settings.calendarOwnerAccount,
    })
    .catch(logFailure);
  if (id !== undefined) await StorageHelper.save(SaveDataKey.CALENDER_INDENTIFY, id);
  callback(id !== undefined);
}

async function isAuthorized(): Promise<boolean> {
  const status = await phoneCalendar.checkPermission().catch(logFailure);
  return status === AUTHORIZED;
}

async function warnSwitchedOff(announce: boolean, alwaysWarn: boolean): Promise<void> {
  if (alwaysWarn) {
    showToast(SWITCHED_OFF);
  } else if (announce && !(await StorageHelper.get(SaveDataKey.CALENDAR_ALERT))) {
    showToast(SWITCHED_OFF);
    StorageHelper.save(SaveDataKey.CALENDAR_ALERT, "1");
  }
}

async function writeNewItems(): Promise<void> {
  const calendar = await calendarId();
  if (!calendar) return;
  const reply = await CommonApi.getLiveLessonCalendar().catch(logFailure);
  if (!Array.isArray(reply)) return;
  const items = listOf(CalendarItem, reply);
  const { CALENDER_ITEM_INDENTIFYS } = SaveDataKey;
  const known = listOf(CalendarItem, await StorageHelper.get(CALENDER_ITEM_INDENTIFYS));
  const isListed = (one: CalendarItem) => items.some((item) => isSame(item, one));
  const isAhead = ({ end_time, end_play }: CalendarItem) => (end_time || end_play) > schoolNow();
  // What the list lacks may be another learner's, whose lessons already stand in this calendar.
  const others = known.filter((one) => !isListed(one) && isAhead(one));
  StorageHelper.save(CALENDER_ITEM_INDENTIFYS, [...items, ...others]);
  for (const item of items) {
    if (!known.some((other) => isSame(item, other))) await write(item, calendar).catch(logFailure);
  }
}

async function write(item: CalendarItem, calendarId: string): Promise<void> {
  if ((await phoneCalendar.findCalendars()).length === 0) return;
  const prefix = `【${NativeAction.getAppName()}】`;
  await phoneCalendar.saveEvent(prefix + (item.title || item.test_title), {
    calendarId,
    startDate: (item.start_time || item.start_play) * 1000,
    endDate: (item.end_time || item.end_play) * 1000,
    notes: prefix + (item.course_title || item.exam_title),
    url: getBaseH5Url(),
  });
}

function logFailure(failure: unknown): undefined {
  console.warn("The phone's calendar", failure);
}
