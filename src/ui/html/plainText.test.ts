/*
 * Checks when a fragment is simple enough to be shown as bare text, where null means that it
 * isn't, and what a screen reader is given instead of markup.
 */
import { plainText, spokenText } from "./plainText";

test.each([
  ["<p>甲&nbsp;&lt;乙&amp;</p>", "甲\u00a0<乙&"],
  ["一 <br> 二<br />三", "一\n二\n三"],
  ["\n <p>\n\t第一行\n <br>　　第二行<br></p>\n", "第一行\n　　第二行"],
  ["第一行\n  第二行", "第一行\n  第二行"],
  ["<p>一</p><p>二</p>", null],
  ["<p>x<sup>2</sup></p>", null],
  ["&alpha; 与 &#946;", null],
  ['<p><img src="/1.png"></p>', null],
])("%s is %j", (html, text) => {
  expect(plainText(html)).toBe(text);
});

// As typed text, only the line break after the br tag is dropped; the double spaces remain.
test("the lines and spaces of a learner stay", () => {
  expect(plainText("<p>int a;<br />\n  a  = 1;</p>", true)).toBe("int a;\n  a  = 1;");
});

test.each([
  ['<p><span style="font-size:15px">一丝&nbsp;不苟</span></p>', "一丝 不苟"],
  ['<p>图<img src="/1.png"></p><p>&alpha; &lt; 1</p>', "图 图片 alpha < 1"],
])("%s is read as %j", (html, text) => {
  expect(spokenText(html)).toBe(text);
});

// Guards against patterns that search a long row again from each of its characters.
test("a long row of spaces or of broken tags takes no time", () => {
  const html = `一${" ".repeat(100_000)}二`;
  const started = performance.now();
  expect(plainText(html)).toBe(html);
  spokenText("<&".repeat(100_000));
  expect(performance.now() - started).toBeLessThan(500);
});
