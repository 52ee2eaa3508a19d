/*
 * Folds ids through toggleOption to check order, removal and the empty result.
 */
import { toggleOption } from "./OptionList";

test("ticked options stand in rising order", () => {
  const ticked = [5, 2, 9].reduce(toggleOption, "");
  expect(ticked).toBe("2,5,9");
  expect(toggleOption(ticked, 5)).toBe("2,9");
  expect(toggleOption("5", 5)).toBe("");
});
