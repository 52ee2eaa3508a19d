/*
 * Checks how `nextCode` tells typing, deleting and pasting apart.
 */
import { nextCode } from "./CodeBoxInput";

// In the fourth case "345678" is added to "12": six new digits are a whole code, so they replace
// the old one.
test.each([
  ["12", "123", "123"],
  ["123", "12", "12"],
  ["", "验证码 123 456", "123456"],
  ["12", "12345678", "345678"],
  ["123", "654321", "654321"],
  ["123456", "1234567", "123456"],
])("after %p an input of %p leaves %p", (before, text, code) => {
  expect(nextCode(before, text)).toBe(code);
});

test("after a wrong code the next digit begins a new one, and the delete key corrects the old one", () => {
  expect(nextCode("123456", "1234567", true)).toBe("7");
  expect(nextCode("123456", "12345", true)).toBe("12345");
});
