/*
 * Tables of inputs and expected results for the helpers that show, read, mask and shorten texts.
 * The comparisons are strict, so the number 0 and the text "0.00" count as different results.
 */
import { checkEmpty } from "./checkEmpty";
import { itn, type TextKey } from "./dictionary";
import { firstLetters } from "./firstLetters";
import { masked } from "./masked";
import { type PriceMode, toFen, toFixPrice } from "./price";

test.each<[number, PriceMode, string | number]>([
  [1234, 2, "12.34"],
  [1234, 1, "12.3"],
  [1234, 0, 12.34],
  [12.349, -1, "12.34"],
  [1.15, -1, "1.15"],
  [5, -1, "5.00"],
  [0, 2, 0],
  [Number.NaN, 2, 0],
])("shows the price %p in mode %p as %p", (price, mode, shown) => {
  expect(toFixPrice(price, mode)).toBe(shown);
});

// In floating point 4.35 * 100 is 434.99999999999994, so `toFen` has to round to get 435.
test.each([
  ["4.35", 435],
  ["1001.1", 100110],
  ["0", 0],
  ["", undefined],
  ["1.2.3", undefined],
  ["0.999", undefined],
  ["12.", undefined],
  ["-1", undefined],
  ["1e3", undefined],
])("the typed amount %p is %p fen", (typed, fen) => {
  expect(toFen(typed)).toBe(fen);
});

// With seven characters the tail starts at max(7, 7 - 4) = 7 and is empty.
test.each([
  ["13800000001", "138****0001"],
  ["11010119900101001X", "110****001X"],
  ["1234567", "123****"],
  ["", "****"],
])("the number %p is shown as %p", (number, shown) => {
  expect(masked(number)).toBe(shown);
});

test("fills the placeholders of a text", () => {
  // The dictionary has no such key, so `itn` uses the key itself as the text.
  const greeting = "{{name}}，还有{{number}}节课" as TextKey;
  expect(itn(greeting, { name: "小林", number: 0 })).toBe("小林，还有0节课");
  // `replace` would expand "$&" in a replacement string; `itn` passes a function, whose result is
  // inserted as it is.
  expect(itn(greeting, { name: "$&" })).toBe("$&，还有{{number}}节课");
});

/**
 * It has no fields, but its prototype isn't `Object.prototype`, so `checkEmpty` doesn't take it
 * for an empty record.
 */
class Bean {}

test.each([
  [null, true],
  ["", true],
  [[], true],
  [{}, true],
  [{ length: 0 }, true],
  [0, false],
  [false, false],
  [{ id: 0 }, false],
  [new Bean(), false],
])("checkEmpty of %p is %p", (value, isEmpty) => {
  expect(checkEmpty(value)).toBe(isEmpty);
});

test.each([
  ["阿依古丽·麦麦提尼亚孜", 3, "阿依古"],
  ["小👩‍👩‍👧👍🏽林", 3, "小👩‍👩‍👧👍🏽"],
  ["🇨🇳❤️é好", 3, "🇨🇳❤️é"],
  ["林", 3, "林"],
  ["", 3, ""],
])("%p begins, %d letters long, with %p", (text, count, beginning) => {
  expect(firstLetters(text, count)).toBe(beginning);
});
