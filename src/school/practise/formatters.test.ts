/*
 * Checks the formatters on fixed inputs, mostly where rounding or a unit changes.
 */
import { convertSize, getUrlParams, hideCode, minToHour, scoreText, timeMeter } from "./formatters";

test("times and scores", () => {
  // Passed bare, `timeMeter` would take `map`'s index as its `form`.
  expect([0, 59, 3725, 36000].map((seconds) => timeMeter(seconds))).toEqual([
    "00:00:00",
    "00:00:59",
    "01:02:05",
    "10:00:00",
  ]);
  expect(timeMeter(3725, 2)).toBe("62分05秒");
  expect([2, 2.5, 2 / 3].map(scoreText)).toEqual(["2", "2.5", "0.67"]);
  expect([90, 120].map(minToHour)).toEqual(["1.50", "2"]);
});

test("sizes, hidden codes and queries", () => {
  // 104_858 just exceeds a tenth of a megabyte, 104857.6, so it turns to MB.
  const sizes = [100, 500, 12 * 1024, 104_858, 200 * 1024 ** 2];
  expect(sizes.map(convertSize)).toEqual(["100B", "0.49KB", "12KB", "0.10MB", "0.20GB"]);
  expect(hideCode("13800000001", 3, 4)).toBe("138****0001");
  expect(getUrlParams({ a: 1, b: { c: "x", d: { e: 2 } }, f: {} })).toBe(
    "a=1&b%5Bc%5D=x&b%5Bd%5D%5Be%5D=2",
  );
});
