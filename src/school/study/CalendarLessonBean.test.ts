/*
 * Feeds plain server-like objects through `plainToClass` and checks what the calendar derives from
 * them. Each table row sets just the fields that matter, and the bean's defaults fill in the rest.
 * State and tag, place, and the two titles are checked apart, as each follows its own branches on
 * `type`, `course_type` and `periods_type`.
 */
import { plainToClass } from "../../core/beans";
import { CalendarLessonBean } from "./CalendarLessonBean";

const read = (entry: object) => plainToClass(CalendarLessonBean, entry);

// Without an `arrange_id` the state is `live_status + 1`, so 1 becomes 2, "进行中"; the arranged row
// keeps its 1 and reads "未开始". State 4 is a playback for a live lesson, but over for one in a
// classroom.
test.each([
  [
    "a live lesson of a course",
    { periods_type: 2, course_type: 1, live_status: 1 },
    "进行中",
    false,
    "直播",
  ],
  ["a playback", { periods_type: 2, course_type: 1, live_status: 3 }, "回放", false, "直播"],
  [
    "without a playback",
    { periods_type: 2, course_type: 1, live_status: 4 },
    "已结束",
    true,
    "直播",
  ],
  [
    "in a classroom, over",
    { periods_type: 7, course_type: 1, live_status: 3 },
    "已结束",
    true,
    "面授",
  ],
  ["an arranged lesson", { type: 3, arrange_id: 8, live_status: 1 }, "未开始", false, "班"],
  ["a meeting", { course_type: 0, live_status: 2 }, "已结束", true, "班会"],
])("%s: state and kind", (_, entry, status, isOver, tag) => {
  const lesson = read(entry);
  expect([lesson.statusText, lesson.isOver, lesson.tag]).toEqual([status, isOver, tag]);
});

const room = { class_name: "A101" };
const street = {
  province_name: "浙江省",
  city_name: "杭州市",
  district_name: "",
  address: "文三路",
};

// A room is enough for type 1, even with `class_type` 1. Files in `notes` or a `course_type` of 0
// hide the place, whatever the address says.
test.each([
  [{ type: 1, class_type: 2, ...street }, "上课地址：浙江省杭州市文三路"],
  [{ type: 1, class_type: 1, ...room }, "上课教室：A101"],
  [{ type: 2, class_type: 2, ...room }, ""],
  [{ type: 3, class_type: 2, ...street }, ""],
  [{ class_type: 2, course_type: 1, ...room }, "上课教室：A101"],
  [{ class_type: 2, course_type: 0, ...room }, ""],
  [{ type: 1, class_type: 2, ...room, notes: [{ id: 1 }] }, ""],
])("%o is held at %p", (entry, place) => {
  expect(read(entry).place).toBe(place);
});

// Empty parts leave no stray space: with no `classify_name`, the subheading is the grade alone.
test("titles name what the learner knows the lesson by", () => {
  const titles = (entry: object) => [read(entry).heading, read(entry).subheading];
  const arranged = { type: 1, chapter_title: "第一课", sub_name: "试讲", grade_name: "小学语文" };
  const ofClass = { course_type: 2, title: "导数", course_title: "高数", class: { name: "三班" } };
  const billed = { course_type: 4, periods_type: 1, teacher_name: "林若溪", oto_desc: "答疑" };
  expect(titles(arranged)).toEqual(["第一课 试讲", "小学语文"]);
  expect(titles(ofClass)).toEqual(["导数", "三班  |  高数"]);
  expect(titles(billed)).toEqual(["林若溪", "答疑"]);
});
