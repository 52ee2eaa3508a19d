/*
 * Holds pairs of HTML and the exact text it must turn into, spaces and order of attributes
 * included. The cases go through the two ways in: mendHtml for a pasted fragment, and mendPage for
 * a whole page, which first looks for a design and then picks the rules tag by tag. A mended
 * attribute is mostly written in front of the old one, which stays behind it without effect, so
 * many results show the same name twice.
 */
import { mendHtml, mendPage } from "./mendHtml";

/**
 * What follows the address in a mended film. The frame is built anew, not changed, so an onload or
 * a width of the old tag is gone, and src lands in front of these.
 */
const FILM = 'title="视频" sandbox="allow-scripts allow-same-origin" allowfullscreen';

// Changes apply in turn to one style: in min-height:100vh;height:80px the window's measure first
// becomes auto, then height:80px becomes fit-content with a min-height of 80px. The hyphen before
// height keeps min-height itself from matching. A width of 30px has only two digits and stays,
// while 677px is limited.
test.each([
  // WeChat's articles
  ['<img data-src="//a.test/1.png">', '<img src="//a.test/1.png" data-src="//a.test/1.png">'],
  ["<img src='data:x' data-src='1.png'>", "<img src=\"1.png\" src='data:x' data-src='1.png'>"],
  ["<img src=1.png data-src=2.png>", "<img src=1.png data-src=2.png>"],
  [
    '<img src="https://mmbiz.qpic.cn/1">',
    '<img referrerpolicy="no-referrer" src="https://mmbiz.qpic.cn/1">',
  ],
  // Wider or higher than a phone
  [
    '<p style="width:677px; white-space: nowrap">',
    '<p style="box-sizing: border-box !important; width: min(100%, 677px); white-space: normal">',
  ],
  ['<p style="border-left-width: 4px">', '<p style="border-left-width: 4px">'],
  ['<p style="width: 30px; padding: 0 9px">', '<p style="width: 30px; padding: 0 9px">'],
  ['<p style="text-indent:2em"><span><img>', '<p style="-:2em"><span><img>'],
  ['<td style="width:200px; word-break: normal">', '<td style="width:200px; -: normal">'],
  [
    '<div style="min-height:100vh;height:80px">',
    '<div style="min-height:auto;height: fit-content; min-height:80px">',
  ],
  ['<img height="24">', '<img style="height: auto; max-height: 24px; " height="24">'],
  ['<img height="100%">', '<img height="100%">'],
  ['<img style="height:24px">', '<img style="max-height:24px">'],
  ['<img style="width:40px;height:24px">', '<img style="width:40px;height:24px">'],
  // Links
  ['<a href="www.a.test/1">', '<a href="https://www.a.test/1" href="www.a.test/1">'],
  ['<a href="a.com">', '<a href="https://a.com" href="a.com">'],
  ['<a href="a.com.pdf">', '<a href="a.com.pdf">'],
  ['<a title="目录" href="#1">', '<a title="目录">'],
  // A false sign-in
  ['<FORM action="//a.test">密码<input type=password><button>', " 密码  "],
  // A page that was copied as a whole
  ['<style>p{height:9vh}</style><body style="width:9px">文字', " 文字"],
])("%s becomes %s", (html, mended) => {
  expect(mendHtml(html, "school.test")).toBe(mended);
});

// An address needs a host that ends at a slash, a question mark, a hash or the end; the @ after
// a.test fails this, and the frame is left out. The host is compared in lower case, though the
// address keeps its capitals. In the last case the space left by the link tag keeps ifr and ame
// apart.
test.each([
  ['<iframe src="//a.test/1" onload="x()" width="677">', `<iframe src="https://a.test/1" ${FILM}>`],
  [
    '<iframe data-src="http://a.test?a=1&amp;b=2"',
    `<iframe src="https://a.test?a=1&amp;b=2" ${FILM}>`,
  ],
  // With both rights a page of the school's own site could lift its sandbox.
  [
    "<iframe src=https://School.test/1>",
    `<iframe src="https://School.test/1" ${FILM.replace(" allow-same-origin", "")}>`,
  ],
  [
    '<div style="padding:30% 45%; height:0"><iframe src="//a.test/1">',
    `<div style="-:30% 45%; -:0"><iframe src="https://a.test/1" ${FILM}>`,
  ],
  ['<iframe src="javascript:x()">', " "],
  ['<iframe srcdoc="<script>x()</script>">', ' <script>x()</script>">'],
  ['<iframe src="https://a.test@school.test">', " "],
  ["<ifr<link>ame src=//a.test>", "<ifr ame src=//a.test>"],
])("of %s remains %s", (html, mended) => {
  expect(mendHtml(html, "school.test")).toBe(mended);
});

// Without a host of its own the text gets no frame at all, whatever the address; the usual space
// remains.
test("what a learner writes shows no film", () => {
  expect(mendHtml('<iframe src="//a.test/1">', null)).toBe(" ");
});

/**
 * Taken out before the single tags are looked at, so even an element that the design names loses
 * it and keeps an empty style.
 */
const HIDDEN = 'style="visibility: hidden; opacity: 0"';

// A tag is left to the design if its id or one of its classes is named there, or if it has a
// measure like 50vh or 300%; 100% is not enough. Of the nested tables only the inner one gets a
// scrolling box, and its end must close that box while the outer end stays bare. The password
// field with type=checkbox in its title is read as a checkbox, and the type written first makes it
// one.
test.each([
  // What it names stays, and what is measured by the window.
  ['<div class="a hero" style="width:677px">', '<div class="a hero" style="width:677px">'],
  ['<div id="价格" style="height:90px">', '<div id="价格" style="height:90px">'],
  ['<div style="height:50vh">', '<div style="height:50vh">'],
  ['<div style="width:300%">', '<div style="width:300%">'],
  ['<img style="width:100%;height:200px">', '<img style="width:100%;height:200px">'],
  [
    '<table class="hero"><table></table></table>',
    '<table class="hero"><div style="overflow-x: auto;"><table></table></div></table>',
  ],
  // All else may be pasted.
  ['<p class="b" style="white-space: nowrap">', '<p class="b" style="white-space: normal">'],
  ['<img style="width: 900px; height: 400px">', '<img style="width: 900px; -: 400px">'],
  [`<div class="hero" ${HIDDEN}>`, '<div class="hero" style="">'],
  ['<img class="hero" data-src="1.png">', '<img src="1.png" class="hero" data-src="1.png">'],
  ['<a class="hero" href="a.com">', '<a href="https://a.com" class="hero" href="a.com">'],
  ['<a href="#价格">', '<a href="#价格">'],
  // Tabs open by the first, and the second would ask for a password.
  ['<input type=radio id="tab" checked>', '<input type="radio" type=radio id="tab" checked>'],
  [
    '<input title=" type=checkbox" type="password">',
    '<input type="checkbox" title=" type=checkbox" type="password">',
  ],
  ['<input type="password"><input>', "  "],
])("beside a design, %s becomes %s", (html, mended) => {
  // Names .hero and #价格, and has nothing that would be changed in a style, so it must come out in
  // front as it went in.
  const design = "<style>.hero, #价格 > p { color: red }</style>";
  expect(mendPage(design + html, "school.test")).toBe(design + mended);
});

// MsoNormal in the style rules it out as a design, so the page is mended like a fragment: the
// style vanishes and the body tag leaves the space.
test("what Word writes beside a text is no design", () => {
  const style = "<style><!-- p.MsoNormal { mso-style-qformat: yes } --></style>";
  expect(mendPage(`${style}<body lang=ZH-CN><p class=MsoNormal>`, "school.test")).toBe(
    " <p class=MsoNormal>",
  );
});
