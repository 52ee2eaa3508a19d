/*
 * Checks each form of `postTime` against a fixed evening, 20 May 2026 at 18:00; months count from
 * 0, so 4 is May.
 */
import "../../../shell/testApp";
import { postTime } from "./postTime";

const now = new Date(2026, 4, 20, 18, 0);

test.each([
  [[2026, 4, 20, 0, 0, 1], "今天 00:00"],
  [[2026, 4, 20, 0, 0, 0], "昨天00:00"],
  [[2026, 4, 19, 0, 0, 0], "05-19 00:00"],
  [[2025, 11, 31, 23, 5, 0], "2025-12-31 23:05"],
] as const)("%j reads %s", ([year, month, day, hour, minute, second], text) => {
  const at = new Date(year, month, day, hour, minute, second).getTime() / 1000;
  expect(postTime(at, now)).toBe(text);
});
