import { plainText } from "./plainText";

test.each([
  ["<p>甲&nbsp;&lt;乙&amp;</p>", "甲\u00a0<乙&"],
  ["一 <br> 二<br />三", "一\n二\n三"],
  ["<p> 一<BR/></p>", " 一\n"],
  ["<p>一</p><p>二</p>", null],
  ["<p>x<sup>2</sup></p>", null],
  ["&alpha; 与 &#946;", null],
  ['<p><img src="/1.png"></p>', null],
])("%s is %j", (html, text) => {
  expect(plainText(html)).toBe(text);
});

test("a long row of spaces takes no time", () => {
  const html = `一${" ".repeat(100_000)}二`;
  const started = performance.now();
  expect(plainText(html)).toBe(html);
  expect(performance.now() - started).toBeLessThan(500);
});
