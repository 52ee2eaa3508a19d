/*
 * Checks the wording of a course's term for each way of setting it, and that the date holds when
 * the device's clock runs on another time zone.
 */
import { plainToClass } from "../../../core/beans";
import { CourseInfoBean } from "../../../school/course/CourseInfoBean";
import { headValidityText } from "./headValidityText";

/**
 * Months of `Date` count from 0, so 10 is November. The division turns milliseconds into the
 * seconds that the beans carry.
 */
const noon = (day: number) => new Date(2027, 10, day, 12).getTime() / 1000;

test.each([
  ["a public course", { course_type: 3, valid_type: 2, valid_time: noon(15) }, "长期有效"],
  ["a date", { valid_type: 2, valid_time: noon(15) }, "2027/11/15截止"],
  ["days", { valid_type: 3, valid_time: 365 }, "365天"],
  [
    "the learner's own end",
    { is_buy: 1, valid_type: 3, valid_time: 365, valid_end_time: noon(16) },
    "2027/11/16截止",
  ],
  [
    "a date without an own end",
    { is_buy: 1, valid_type: 2, valid_time: noon(15), valid_end_time: -1 },
    "2027/11/15截止",
  ],
  [
    "days without an own end",
    { is_buy: 1, valid_type: 3, valid_time: 365, valid_end_time: -1 },
    "365天",
  ],
])("the term of a course: %s", (_, course, text) => {
  expect(headValidityText(plainToClass(CourseInfoBean, course))).toBe(text);
});

test("a term ends with the school's day in Sydney, too", () => {
  // The offset is counted in minutes from local time to UTC, so -660 is a clock 11 hours ahead.
  jest.spyOn(Date.prototype, "getTimezoneOffset").mockReturnValue(-660);
  // This is 15:59:59 UTC, when Sydney already has 02:59:59 on the 16th. A date formatted in local
  // time would come out as 2027/11/16.
  const valid_time = Date.parse("2027-11-15T23:59:59+08:00") / 1000;
  const course = plainToClass(CourseInfoBean, { valid_type: 2, valid_time });
  expect(headValidityText(course)).toBe("2027/11/15截止");
});
