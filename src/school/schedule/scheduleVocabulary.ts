import { ClassLiveStatus } from "../course/courseVocabulary";

/** Lessons that the school arranges out of lesson-hour packages. */

/** The state of such a lesson (`times_status`). */
export const TimesStatus = { TO_COME: 1, RUNNING: 2, OVER: 3, CANCELLED: 4 } as const;

export const ScheduleStatus: Record<number, string> = {
  [TimesStatus.TO_COME]: "未开始",
  [TimesStatus.RUNNING]: "上课中",
  [TimesStatus.OVER]: "已结束",
  [TimesStatus.CANCELLED]: "已取消",
};

/** The school keeps lessons of classes apart: 2 stands for them, 1 for lessons alone or in a small group. */
export const arrangeKind = (type: number): 1 | 2 =>
  type === ClassLiveStatus.OTO_CLASS || type === ClassLiveStatus.OTD_CLASS ? 1 : 2;
