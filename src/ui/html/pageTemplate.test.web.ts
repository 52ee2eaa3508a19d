/*
 * Builds pages, runs their own script on a document made for the test, and checks what a tap does
 * and what the app is told. The messages of one page gather in a single list in the order of the
 * taps, so a test has to tap before it compares them.
 */
import { KEY, pageTemplate, sitePage } from "./pageTemplate";

/** Shows the page as a phone does. `tap` says whether the page itself acts on it, `told` is what the app hears. */
function show(page: string) {
  // The first script in the page is the one that handles taps. It stands in the head, apart from
  // the body, and both are cut out of the text.
  const [, script = "", body = ""] =
    /<script[^>]*>(.*?)<\/script>.*<body>(.*)<\/body>/s.exec(page) ?? [];
  // Each call has its own document, so the listeners of one page don't hear the taps of another.
  const view = document.implementation.createHTMLDocument();
  view.body.innerHTML = body;
  const told: object[] = [];
  // The key is random, so it is checked here and taken off, and the tests can compare the rest.
  const postMessage = (text: string) => {
    const { key, ...message } = JSON.parse(text);
    if (key === KEY) told.push(message);
  };
  // Never calls back, so no heights or places mix with the messages about taps.
  class ResizeObserver {
    observe() {}
  }
  const run = new Function("document", "window", "ResizeObserver", script);
  run(view, { ReactNativeWebView: { postMessage } }, ResizeObserver);
  // False means that the page called preventDefault. The event must bubble, since the script
  // listens on the document, and be cancelable, or the answer would be true even for a handled
  // link.
  const tap = (tag: string) =>
    view
      .querySelector(tag)
      ?.dispatchEvent(new MouseEvent("click", { bubbles: true, cancelable: true }));
  return { told, tap };
}

const SITE = { base: "https://school.test/", h5Address: "" };
const TEXT =
  '<img src="https://a.test/1.png"><a href="https://a.test/" title="讲义">讲义</a><p>文字</p>';

test("a phone opens the tapped link or picture beside the text", () => {
  const { told, tap } = show(pageTemplate(TEXT, SITE));
  expect([tap("a"), tap("img"), tap("p")]).toEqual([false, true, true]);
  expect(told).toEqual([
    { titleArr: ["讲义"], index: "0", hrefArr: ["https://a.test/"], type: "hrefClick" },
    { index: "0", imgArr: ["https://a.test/1.png"], type: "imgClick" },
  ]);
});

// In the drawing the tap hits the text inside the link, so the link is found from there upwards.
// Its xlink:href has become a plain href when the page was built.
test.each([
  ["in a drawing", '<svg><a xlink:href="https://a.test/1"><text>报名</text></a></svg>', "text"],
  ["in a picture's map", '<map><area href="https://a.test/1"></map>', "area"],
])("a link %s opens like any other", (_, html, tag) => {
  const text = show(pageTemplate(html, SITE));
  const page = show(sitePage(html, SITE));
  expect([text.tap(tag), page.tap(tag)]).toEqual([false, false]);
  expect(text.told).toMatchObject([{ titleArr: [""], hrefArr: ["https://a.test/1"] }]);
  expect(page.told).toEqual([{ type: "link", href: "https://a.test/1", title: "" }]);
});

test("an agreement's links lead on inside it", () => {
  const { told, tap } = show(pageTemplate(TEXT, { ...SITE, followsLinks: true }));
  expect([tap("a"), told]).toEqual([true, []]);
});

// The second address is decoded to 老师, which no id has, so the place is found by its name. Links
// to places send nothing.
test("a page leads to its own places, and the app hears of all other links", () => {
  const reached: string[] = [];
  Element.prototype.scrollIntoView = function (this: Element) {
    reached.push(this.textContent);
  };
  const html = `<a id="a" href="#price">1</a><a id="b" href="#%E8%80%81%E5%B8%88">2</a><a id="c" href="https://a.test/">3</a>
    <h2 id="price">价格</h2><h2><a name="老师">老师</a></h2>`;
  const { told, tap } = show(sitePage(html, SITE));
  expect(["#a", "#b", "#c"].map(tap)).toEqual([false, false, false]);
  expect(reached).toEqual(["价格", "老师"]);
  expect(told).toEqual([{ type: "link", href: "https://a.test/", title: "" }]);
});
