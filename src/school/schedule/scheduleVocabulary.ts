/** Lessons that the school arranges out of lesson-hour packages. */

/** The state of such a lesson (`times_status`). */
export const ScheduleStatus: Record<number, string> = {
  1: "未开始",
  2: "上课中",
  3: "已结束",
  4: "已取消",
};

/** With how many learners a lesson is held, or homework given. */
export const ScheduleType: Record<number, string> = { 1: "一对一", 2: "一对多", 3: "班课" };

/** The school keeps lessons of classes apart: 2 stands for them, 1 for lessons alone or in a small group. */
export const arrangeKind = (type: number): 1 | 2 => (type === 1 || type === 2 ? 1 : 2);
