/*
 * Fakes the window width and checks how style sizes scale with it. `createStyle` and `adapterSize`
 * have to agree.
 */
import { Dimensions } from "react-native";
import { column } from "./column";
import { adapterSize, createStyle } from "./ScaledStyleSheet";

const openAt = (width: number) => {
  const window = { width, height: 900, scale: 1, fontScale: 1 };
  return jest.spyOn(Dimensions, "get").mockReturnValue(window);
};

// 375 is the width at which sizes stay as written; 320 gives 100 × 320 / 375, about 85. Narrower
// windows stay at 85, and 640 gets no more than 450 does.
test.each([
  [280, 85],
  [320, 85],
  [375, 100],
  [450, 120],
  [640, 120],
  [768, 100],
])("in a browser window %p wide 100 points are %p", (width, size) => {
  const get = openAt(width);
  expect([createStyle({ width: 100 }).width, adapterSize(100)]).toEqual([size, size]);
  get.mockRestore();
});

test("on a phone that is turned a column is as wide in all styles", () => {
  const get = openAt(412);
  expect(createStyle(column)).toEqual(column);
  get.mockRestore();
});
