/*
 * Checks the scaling by the longer side, a small picture left as it is, and the least side of 40.
 */
import { singleSize } from "./singleSize";

test.each([
  [1000, 500, 216, 108],
  [300, 900, 96, 288],
  [100, 50, 100, 50],
  [2160, 10, 216, 40],
  [10, 2880, 40, 288],
])("a picture of %d × %d stands alone as %d × %d", (width, height, shownWidth, shownHeight) => {
  expect(singleSize({ width, height })).toEqual({ width: shownWidth, height: shownHeight });
});
