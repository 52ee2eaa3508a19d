import { readCode, readIdNumber, readMobile } from "./typedNumber";

const NUMBER = "13800000001";

test.each([
  ["", "+86 138 0000 0001", NUMBER],
  ["", "0086-138-0000-0001", NUMBER],
  ["", "\u202a(+86)1380 000 0001\u202c\n", NUMBER],
  ["", "＋８６　１３８００００　０００１", NUMBER],
  ["+86 138 0000 000", "+86 138 0000 0001", NUMBER],
  ["13900000002", "8613800000001", NUMBER],
  // A full field takes no more keys, wherever the caret is.
  [NUMBER, "139800000001", NUMBER],
  [NUMBER, "1380000001", "1380000001"],
  // These aren't numbers of the country, and mustn't be cut until they look like one.
  ["", "+1 415 555 2671", "+1 415 555 2671"],
  ["", "1 (415) 555-2671", "1 (415) 555-2671"],
  ["", "0014155552671", "0014155552671"],
  ["", "138000000012", "138000000012"],
  ["", "010-12345678", "010-12345678"],
])("a field for a mobile number with %p shows %p as %p", (before, text, shown) => {
  expect(readMobile(text, before, 11)).toBe(shown);
});

test.each([
  ["", "验证码：123 456", "123456"],
  ["", "１２３４５６", "123456"],
  ["123456", "1293456", "123456"],
])("a field for a code with %p shows %p as %p", (before, text, shown) => {
  expect(readCode(text, before, 6)).toBe(shown);
});

test("an identity number may be pasted in groups", () => {
  expect(readIdNumber("110101 19900101 001X", "", 18)).toBe("11010119900101001X");
});
