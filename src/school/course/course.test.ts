/*
 * Pins down the labels and access rules of courses and lessons, mostly at the values where a rule
 * tips over. The beans are built from partial records, so fields that a case leaves out keep their
 * class defaults.
 */
import { plainToClass } from "../../core/beans";
import { CourseInfoBean } from "./CourseInfoBean";
import { getPersonNumber, getPlayTypeTitle, isClassGroundFace } from "./courseLabels";
import { PeriodBean } from "./outlineBeans";

// The number of ten-thousands is rounded to one decimal and a closing ".0" is dropped: 12345 gives
// 1.2, while 99999 rounds up to 10.0 and reads 10.
test.each([
  [0, "0人"],
  [9999, "9999人"],
  [10000, "1万人+"],
  [12345, "1.2万人+"],
  [99999, "10万人+"],
])("%d people read %s", (count, text) => {
  expect(getPersonNumber(count)).toBe(text);
});

test.each([
  ["live", 2, 2, "直播中"],
  ["live", 22, 4, "回放"],
  ["face-to-face", 7, 2, "开课中"],
  ["face-to-face", 7, 4, "已结束"],
  ["live without a state", 2, 0, ""],
  ["video", 5, 2, ""],
])("the badge of a %s lesson (%d, %d) reads %p", (_, kind, status, title) => {
  expect(getPlayTypeTitle(kind, status)).toBe(title);
});

// A class name is enough by itself, even for type 3, which is otherwise excluded.
test.each([
  [1, 2, "", true],
  [3, 2, "", false],
  [undefined, 2, "", false],
  [3, 2, "一班", true],
])("a calendar entry (%p, %p, %p) is held in a classroom: %p", (type, classType, name, is) => {
  expect(isClassGroundFace(type, classType, name)).toBe(is);
});

const course = (record: object) => plainToClass(CourseInfoBean, record);

// Only a negative number of days ends the access of a learner who joined. An empty string parses
// to NaN, which is not below 0, and a purchase without joining ignores the days.
test.each([
  [{ is_join_study: 1, valid_end_days: "-3" }, false],
  [{ is_join_study: 1, valid_end_days: "0" }, true],
  [{ is_join_study: 1, valid_end_days: "" }, true],
  [{ is_buy: 1, valid_end_days: "-3" }, true],
  [{ valid_end_days: "9" }, false],
])("a learner with %p may study: %p", (record, may) => {
  expect(course(record).isStudyEnable()).toBe(may);
});

test("a course without a limit of places never sells out", () => {
  expect(course({ store_num: 0, stock: 0 }).isHasStock()).toBe(true);
  expect(course({ store_num: 20, stock: 0 }).isHasStock()).toBe(false);
});

// Kind 16 joins all names, kind 5 takes the first and cuts it to ten characters. Teachers may come
// as records or as bare names.
test.each([
  [16, [{ teacher_name: "沈知夏" }, "林知远"], "沈知夏,林知远"],
  [5, [{ teacher_name: "沈知夏" }, "林知远"], "沈知夏"],
  [5, ["亚历山大·谢尔盖耶维奇"], "亚历山大·谢尔盖耶维"],
  [5, [], ""],
])("a lesson of kind %d by %p is taught by %s", (course_type, teachers, name) => {
  expect(plainToClass(PeriodBean, { course_type, teachers }).teacherName()).toBe(name);
});
