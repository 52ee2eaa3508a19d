import { ClassLiveStatus } from "../course/courseVocabulary";

/** Lessons that the school arranges out of lesson-hour packages. */

/** The state of such a lesson (`times_status`). */
export const ScheduleStatus: Record<number, string> = {
  1: "未开始",
  2: "上课中",
  3: "已结束",
  4: "已取消",
};

/** The school keeps lessons of classes apart: 2 stands for them, 1 for lessons alone or in a small group. */
export const arrangeKind = (type: number): 1 | 2 =>
  type === ClassLiveStatus.OTO_CLASS || type === ClassLiveStatus.OTD_CLASS ? 1 : 2;
