import { Linking } from "react-native";
import { listOf } from "../../core/beans";
import { showConfirm, showToast } from "../../core/dialogs/dialogs";
import { NativeAction } from "../../core/host/NativeAction";
import { settings } from "../../core/platform/settings";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { globalColors } from "../../core/style/colors";
import { CommonApi } from "../common/CommonApi";
import { getBaseH5Url } from "../config/webAddress";
import { globalStore } from "../globalStore";
import { type EventRecord, phoneCalendar } from "./phoneCalendar";

/**
 * Writes the lessons and exams of the study calendar into a calendar of its own on the phone, which then reminds the
 * learner. A sync writes what is new or has moved since the last one; what stands in the phone's calendar is never
 * changed or removed.
 */

export const SaveDataKey = {
  CALENDER_INDENTIFY: "CALENDER_INDENTIFY",
  CALENDER_ITEM_INDENTIFYS: "CALENDER_ITEM_INDENTIFYS",
  PERMISSION_JOIN_CALENDER: "PERMISSION_JOIN_CALENDER",
  CALENDAR_ALERT: "calendar_alert",
} as const;

/** A lesson, or an exam; times in Unix seconds. */
export class CalendarItem {
  course_chapter_id?: number;
  start_play?: number;
  end_play?: number;
  title?: string;
  course_title?: string;

  exam_id?: number;
  start_time?: number;
  end_time?: number;
  test_title?: string;
  exam_title?: string;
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

const titlePrefix = () => `【${NativeAction.getAppName()}】`;

/** A sync that starts while another one writes joins it, so that nothing is written twice. */
let writing: Promise<void> | undefined;

export const CalendarSyncHelper = {
  /** The app's calendar on the phone; empty while none is known. */
  calendarId: "" as string | null,
  /** Until the learner has once been asked for permission. */
  firstJoinCalender: true,

  init(): void {
    void CalendarSyncHelper.queryCalenderExist();
    void CalendarSyncHelper.queryFirstJoinCalendar();
  },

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

  /** The button that adds the calendar: asks for permission once, afterwards explains where to give it. */
  async tryCreateCalender(callback: Answer): Promise<void> {
    if (CalendarSyncHelper.firstJoinCalender) {
      const request = phoneCalendar.requestPermission();
      CalendarSyncHelper.savePermissionJoinCalender(SaveDataKey.PERMISSION_JOIN_CALENDER);
      const status = await request.catch(() => undefined);
      if (status === AUTHORIZED) await CalendarSyncHelper.createCalendar(callback);
      else if (status === undefined) showToast("系统日历授权失败");
      else callback(false);
    } else if (await isAuthorized()) {
      await CalendarSyncHelper.createCalendar(callback);
    } else {
      void showConfirm({
        title: "未获得授权使用日历",
        message: `请在【设置】-【隐私】-【日历】中，打开“ ${NativeAction.getAppName()} ”的开关`,
        cancelText: "取消",
        confirmText: "去设置",
        onConfirm: () => void Linking.openSettings(),
      });
    }
  },

  /** Calls back unless the calendar exists already: then it is synced. */
  async createCalendar(callback: Answer): Promise<void> {
    if (CalendarSyncHelper.isHasCalendar()) {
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
    if (id !== undefined) CalendarSyncHelper.saveCalenderIdentify(id);
    callback(id !== undefined);
  },

  async writeToCustomCalender(item: CalendarItem): Promise<void> {
    const { calendarId } = CalendarSyncHelper;
    if (!calendarId) return;
    const prefix = titlePrefix();
    await CalendarSyncHelper.saveEvent(prefix + (item.title || item.test_title || ""), {
      calendarId,
      startDate: (item.start_time || item.start_play || 0) * 1000,
      endDate: (item.end_time || item.end_play || 0) * 1000,
      notes: prefix + (item.course_title || item.exam_title || ""),
      url: getBaseH5Url(),
    });
  },

  async saveEvent(title: string, event: EventRecord): Promise<void> {
    const calendars = await phoneCalendar.findCalendars();
    if (calendars.length > 0) await phoneCalendar.saveEvent(title, event);
  },

  isHasCalendar: (): boolean => Boolean(CalendarSyncHelper.calendarId),

  /** The id as it is known now; what is stored is read again for the next call. */
  getCalendarId(): string {
    void CalendarSyncHelper.queryCalenderExist();
    return CalendarSyncHelper.calendarId ?? "";
  },

  saveCalenderIdentify(id: string): void {
    CalendarSyncHelper.calendarId = id;
    StorageHelper.save(SaveDataKey.CALENDER_INDENTIFY, id);
  },

  async queryCalenderExist(): Promise<void> {
    const id = await StorageHelper.get(SaveDataKey.CALENDER_INDENTIFY);
    CalendarSyncHelper.calendarId = id === null ? null : String(id);
  },

  saveCalenderItemIndentifys(items: CalendarItem[]): void {
    StorageHelper.save(SaveDataKey.CALENDER_ITEM_INDENTIFYS, items);
  },

  /** What the last sync found. */
  getCalenderItemIndentifys: async (): Promise<CalendarItem[]> =>
    listOf(CalendarItem, await StorageHelper.get(SaveDataKey.CALENDER_ITEM_INDENTIFYS)),

  savePermissionJoinCalender(marker: string): void {
    CalendarSyncHelper.firstJoinCalender = false;
    StorageHelper.save(SaveDataKey.PERMISSION_JOIN_CALENDER, marker);
  },

  async queryFirstJoinCalendar(): Promise<void> {
    const marker = await StorageHelper.get(SaveDataKey.PERMISSION_JOIN_CALENDER);
    if (marker === SaveDataKey.PERMISSION_JOIN_CALENDER)
      CalendarSyncHelper.firstJoinCalender = false;
  },

  async queryShowAddCalendar(callback: Answer): Promise<void> {
    callback(!(await isAuthorized()) || !CalendarSyncHelper.isHasCalendar());
  },

  async checkCanSaveCalendarData(callback: Answer): Promise<void> {
    callback((await isAuthorized()) && !CalendarSyncHelper.isHasCalendar());
  },

  clear(): void {
    StorageHelper.save(SaveDataKey.PERMISSION_JOIN_CALENDER, null);
    CalendarSyncHelper.saveCalenderIdentify("");
    CalendarSyncHelper.firstJoinCalender = true;
  },
};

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
  const reply = await CommonApi.getLiveLessonCalendar().catch(logFailure);
  if (!Array.isArray(reply)) return;
  const items = listOf(CalendarItem, reply);
  const known = await CalendarSyncHelper.getCalenderItemIndentifys();
  CalendarSyncHelper.saveCalenderItemIndentifys(items);
  for (const item of items) {
    if (known.some((other) => isSame(item, other))) continue;
    await CalendarSyncHelper.writeToCustomCalender(item).catch(logFailure);
  }
}

function logFailure(failure: unknown): undefined {
  console.warn("The phone's calendar", failure);
}
