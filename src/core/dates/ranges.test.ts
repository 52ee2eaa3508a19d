/*
 * Pins down the exact text, spaces included, of time ranges, countdowns and time limits. The first
 * table calls the formatters while the file loads, before a hook or a test body runs, so it sees
 * the real clock and zone. Tests that need another zone or year make their calls in the test body,
 * once the mock is in place.
 */
import { schoolHours } from "./format";
import {
  countDownTimeFormat,
  formatDateSec,
  getExamListTimeShowRule,
  getExamTimeRange,
  getTimeRange,
  practiseTime,
} from "./ranges";

/**
 * Text without a zone is read in the zone of the test process, so the hours expected below need
 * that zone to match Beijing's.
 */
const at = (text: string) => new Date(text).getTime() / 1000;
const morning = at("2019-05-01T09:00");
const later = at("2019-05-01T10:30");
const thirdDay = at("2019-05-03T10:30");
const nextYear = at("2020-01-02T08:00");

// A lesson within one day shows its year here because 2019 isn't the current one. The two spaces
// before 10:30 come from the separator and from the end pattern, which starts with a space itself.
test.each<[string, string, string]>([
  ["lesson, one day", getTimeRange(morning, later), "2019年05月01日 09:00 -  10:30"],
  ["lesson, some days", getTimeRange(morning, thirdDay), "05月01日 - 05月03日"],
  ["lesson, with times", getTimeRange(morning, thirdDay, true), "05月01日 09:00 - 05月03日 10:30"],
  ["lesson, over new year", getTimeRange(morning, nextYear), "2019年05月01日 - 2020年01月02日"],
  ["lesson, open end", getTimeRange(morning, 0), "2019年05月01日 09:00 ~ --"],
  ["lesson, no start", getTimeRange(0, later), ""],
  ["lesson, no length", getTimeRange(morning, morning), ""],
  ["exam, one day", getExamTimeRange(morning, later), "2019/05/01 09:00 -  10:30"],
  ["exam, some days", getExamTimeRange(morning, thirdDay), "2019/05/01 09:00 - 2019/05/03 10:30"],
  [
    "exam card",
    getExamListTimeShowRule(morning, thirdDay),
    "2019年05月01日09:00 - 2019年05月03日10:30",
  ],
  ["one day", formatDateSec(morning, later), "2019/05/01 09:00 - 10:30"],
  ["some days", formatDateSec(morning, thirdDay), "2019/05/01 09:00 - 2019/05/03 10:30"],
])("writes a range (%s)", (_, text, expected) => {
  expect(text).toBe(expected);
});

describe("in Los Angeles", () => {
  // 480 minutes behind UTC. Only this method is mocked; `at` still gives the same moments.
  beforeEach(() => jest.spyOn(Date.prototype, "getTimezoneOffset").mockReturnValue(480));
  afterEach(() => jest.restoreAllMocks());

  test("hours stay the school's and say so", () => {
    const early = at("2019-05-01T07:00");
    expect([
      getTimeRange(early, later),
      getTimeRange(early, 0),
      getTimeRange(early, thirdDay, true),
      getTimeRange(early, thirdDay),
      getExamTimeRange(early, later),
    ]).toEqual([
      "北京时间 2019年05月01日 07:00 -  10:30",
      "北京时间 2019年05月01日 07:00 ~ --",
      "北京时间 05月01日 07:00 - 05月03日 10:30",
      "05月01日 - 05月03日",
      "北京时间 2019/05/01 07:00 -  10:30",
    ]);
  });

  test.each([
    ["12-27 09:00 开考", "北京时间 12-27 09:00 开考"],
    ["第2节 9:00", "第2节 北京时间 9:00"],
    ["第一节", "第一节"],
    ["2019.05.01 (周三) 07:00", "北京时间 2019.05.01 (周三) 07:00"],
  ])("%p of the school reads %p", (text, shown) => {
    expect(schoolHours(text)).toBe(shown);
  });
});

test("leaves this year out of a lesson's time", () => {
  // With no server answer recorded, `schoolNow` falls back on the device's clock, which is what
  // this sets.
  jest.useFakeTimers({ now: new Date("2019-11-11T12:00") });
  expect(getTimeRange(morning, later)).toBe("05月01日 09:00 -  10:30");
  jest.useRealTimers();
});

// 125.9 leaves 5.9 seconds after two minutes, floored to 05. Anything under 0.01 gives the same
// zero text in both styles.
test.each([
  [3725, 1, "01 : 02 : 05"],
  [125.9, 1, "02 : 05"],
  [86400 + 3661, 1, "1天 01 : 01 : 01"],
  [125, 2, "0天 00小时 02分钟 05秒"],
  [0.005, 1, "00:00:00"],
  [-3, 2, "00:00:00"],
])("counts %d seconds down in style %d as %s", (left, style, text) => {
  expect(countDownTimeFormat(left, style)).toBe(text);
});

test.each([
  [0, "0分钟"],
  [59, "1分钟"],
  [60, "1分钟"],
  [61, "2分钟"],
])("a limit of %d seconds is %s", (seconds, text) => {
  expect(practiseTime(seconds)).toBe(text);
});
