import { Dimensions } from "react-native";
import { adapterSize, createStyle } from "./ScaledStyleSheet";

test.each([
  [280, 85],
  [320, 85],
  [375, 100],
  [450, 120],
  [640, 120],
  [768, 100],
])("in a browser window %p wide 100 points are %p", (width, size) => {
  const window = { width, height: 900, scale: 1, fontScale: 1 };
  const get = jest.spyOn(Dimensions, "get").mockReturnValue(window);
  expect([createStyle({ width: 100 }).width, adapterSize(100)]).toEqual([size, size]);
  get.mockRestore();
});
